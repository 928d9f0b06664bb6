import { event } from "../../engine";

/** The three families of steps. */
export enum GuideType {
	/** The first minutes of a new player, in a fixed order. */
	MainLine = 0,
	/** The lessons of the features, each when the player first reaches it. */
	Special = 1,
	/** Ways back to a lesson that a restart has interrupted. */
	Precondition = 2,
}

/** What a step waits for. Lessons are only found by it: that of the mine by "UNLOCK_SYSTEM, 101". */
export enum GuideConditionType {
	NODE_VISIBLE = 0,
	Task_CAN_FINISH = 1,
	FIRST_DEAD = 2,
	UNLOCK_SYSTEM = 3,
	UNLOCK_CUSTOMS = 4,
	IS_EXIST_ONE_ACTIVE_PRODUCT = 5,
	IS_EXIST_ACTIVE_PRODUCT = 6,
	IS_EXIST_BLANK_COORDINATE = 7,
	IS_EXIST_ONE_ACTIVE_CREATOR_COORDINATE = 8,
	IS_PLAYER_CAN_LEVEL_UP = 9,
}

/** What completes a step. */
export enum GuideVerifactionType {
	CLICK_IN_REGIN = 0,
	DRAG_IN_REGIN = 1,
	POP_VIEW_OPEN = 2,
	NET_REQUEST_SUCCESS = 3,
}

/** How a step is done. */
export enum GuideCommandType {
	CLICK = 0,
	DRAG = 1,
}

/** What a step shows before or after itself. */
export enum GuideExtraType {
	/** Steps that lead back to where it is. */
	Steps = 0,
	/** Pages of a story. */
	Pages = 1,
}

/** Events on the guide's own bus. */
export const GuideVerifactionEvent = {
	CLICK_IN_REGIN: "CLICK_IN_REGIN", // the node that was tapped, its place's number
	DRAG_IN_REGIN: "DRAG_IN_REGIN",
} as const;

/** Events on the guide's own bus, but for the lessons' end, which all features hear. */
export const GuideEvent = {
	TASK_VERIFICTION_FAILED: "GUIDE_EVENT_TASK_VERIFICTION_FAILED",
	TASK_ACTIVE: "GUIDE_EVENT_TASK_ACTIVE", // the step
	TASK_DEACTIVE: "GUIDE_EVENT_TASK_DEACTIVE", // the step, or none
	STEP_SUCCESS: "GUIDE_EVENT_STEP_SUCCESS", // { Type, Stage, Step }
	END: "GUIDE_EVENT_END",
	COMPLETE_SPECIAL_GUIDE: event("COMPLETE_SPECIAL_GUIDE"),
	COMPLETE_NORMAL_GUIDE: "COMPLETE_NORMAL_GUIDE",
} as const;
