import { GuideConditionType } from "../../core";
import { UnlockCtrl } from "../../player";
import { QuestChain } from "../../quests";
import { guidePlaces } from "../places";

type Args = readonly (number | string)[];

/** What a step waits for. By itself it waits for nothing. */
export class GuideCondition {
	isSuccess(): boolean {
		return true;
	}
}

/** All these places can be seen. */
export class NodeVisible extends GuideCondition {
	constructor(private readonly places: Args) {
		super();
	}

	override isSuccess(): boolean {
		return this.places.every((place) => guidePlaces.find(Number(place))?.activeInHierarchy);
	}
}

/** The player has done these quests of the chain, or is beyond them. */
export class TaskCanFinish extends GuideCondition {
	constructor(private readonly quests: Args) {
		super();
	}

	override isSuccess(): boolean {
		const chain = QuestChain.Instance;
		return this.quests.map(Number).every((id) => id < chain.chainQuestId || chain.getReceiveEnable(id));
	}
}

export class UnlockSystem extends GuideCondition {
	constructor(private readonly system: number) {
		super();
	}

	override isSuccess(): boolean {
		return UnlockCtrl.Instance.isUnlock(this.system);
	}
}

export class GuideConditionFactroy {
	/** Null for a kind that doesn't exist: its step never starts. The kinds that no step uses always hold. */
	static create(type: number, args: Args): GuideCondition | null {
		switch (type) {
			case GuideConditionType.NODE_VISIBLE:
				return new NodeVisible(args);
			case GuideConditionType.Task_CAN_FINISH:
				return new TaskCanFinish(args);
			case GuideConditionType.UNLOCK_SYSTEM:
				return new UnlockSystem(Number.parseInt(String(args[0]), 10));
			default:
				return type in GuideConditionType ? new GuideCondition() : null;
		}
	}
}
