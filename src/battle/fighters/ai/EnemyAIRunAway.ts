/*
 * Chooses a direction once, on entering Move, and keeps it: Move has no update here, so neither
 * distance nor the target's death turns it.
 */
import { component } from "../../../engine";
import { EntityDir } from "../views/IEntityView";
import { AI_STATE, IAi } from "./IAi";

/** Runs from its target until it falls. */
@component("EnemyAIRunAway")
export class EnemyAIRunAway extends IAi {
	protected override onEnterNone(): void {
		this.stand();
	}

	protected override onEnterIdle(): void {
		this.stand();
	}

	protected override onUpdateIdle(): void {
		this.fsm.changeState(AI_STATE.Move);
	}

	protected override onEnterMove(): void {
		const target = this.targetPos;
		// Without a target, or exactly level with it, it runs right.
		this.walk(target && target.x > this.node.x ? EntityDir.Left : EntityDir.Right);
	}

	protected override onExitMove(): void {
		this.stand();
	}
}
