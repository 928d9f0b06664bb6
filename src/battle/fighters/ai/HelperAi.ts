/*
 * Sends a summoned fighter through one fixed course: Idle places it 600 to the left of its
 * assistant and aims it, Move carries it on until a target ahead is within reach, Attack strikes
 * once, and Delay lets 0.5 s pass before it is killed. If it gets more than 1200 ahead of the
 * assistant, it leaves without a blow.
 */
import { Utils } from "../../../core";
import { component } from "../../../engine";
import { battlefield } from "../battlefield";
import type { Helper } from "../entities/Helper";
import { StateCustom } from "../fsm/StateCustom";
import { EntityDir } from "../views/IEntityView";
import { AI_STATE, IAi } from "./IAi";

/** The base of whoever a skill summons. */
export abstract class HelperAi extends IAi {
	declare entity: Helper;
	/** Attacks per summon. */
	fireCount = 0;
}

const START_DISTANCE = 600;
const FAREWELL = 0.5;
/** So far ahead of the hero there is nobody left to find. */
const FARTHEST = 1200;

/** Dashes in from behind the hero, strikes one enemy, and is gone. */
@component("helper23103Ai")
export class helper23103Ai extends HelperAi {
	private delay = 0;

	override onLoad(): void {
		super.onLoad();
		// The base creates the machine in its onLoad, so that call has to come first.
		this.fsm.addState(new StateCustom(this, AI_STATE.Delay, this.onEnterDelay, this.onUpdateDelay));
	}

	override dead(): void {
		this.fsm.setRunning(false);
	}

	protected override onEnterNone(): void {
		this.fsm.setRunning(false);
		this.moveEngine.setRunning(false);
	}

	protected override onEnterIdle(): void {
		this.stand();
		const { assistant } = this.entity;
		const band = battlefield.current?.spawnNode;
		// A band 100 high gives up to 30 either way around its middle; without a band the height
		// stays as it is.
		const spread = 0.3 * (band?.height ?? 0);
		this.node.setPosition(
			(assistant?.node.x ?? this.node.x) - START_DISTANCE,
			(band?.y ?? this.node.y) + Utils.randomRange(-spread, spread),
		);
		const [target] = battlefield.current?.getRandomTarget() ?? [];
		this.target = target;
		// The direction is measured from the start place, so the position has to be set before.
		if (target?.isAlive()) this.moveEngine.head(target.node.x - this.node.x, target.node.y - this.node.y);
		else this.moveEngine.head(1, 0);
	}

	protected override onUpdateIdle(): void {
		this.fsm.changeState(AI_STATE.Move);
	}

	protected override onEnterMove(): void {
		this.moveEngine.setRunning(true);
		this.entity.view.setDir(EntityDir.Right);
		this.entity.view.playMove();
	}

	protected override onUpdateMove(): void {
		const { node } = this;
		// Whoever stands lower is drawn in front: y -40 gives 40, y 10 gives -10.
		node.zIndex = -node.y;
		if (node.x - (this.entity.assistant?.node.x ?? 0) > FARTHEST) {
			this.leave();
			return;
		}
		if (!this.target?.isAlive()) this.target = battlefield.current?.getNearEnemys(node);
		const { target } = this;
		// A target already passed is not struck, even within reach.
		if (target && target.node.x > node.x && this.chackRange(target)) this.fsm.changeState(AI_STATE.Attack);
		else this.bounce();
	}

	protected override onExitMove(): void {
		this.moveEngine.setRunning(false);
	}

	protected override onEnterAttack(): void {
		this.entity.view.playIdle();
		// The single blow comes a full atkFre after arriving, not at once as with EnemyAI.
		this.atkRunningTime = this.atkFre;
	}

	protected override onUpdateAttack(dt: number): void {
		this.atkRunningTime -= dt;
		if (this.atkRunningTime > 0) return;
		if (this.target) this.entity.attack(this.target);
		this.entity.playHurtSound();
		this.fsm.changeState(AI_STATE.Delay);
	}

	private onEnterDelay(): void {
		this.delay = FAREWELL;
	}

	private onUpdateDelay(dt: number): void {
		this.delay -= dt;
		if (this.delay <= 0) this.leave();
	}

	private leave(): void {
		// Entering None stops machine and movement before kill runs.
		this.fsm.changeState(AI_STATE.None);
		this.entity.kill();
	}

	/** Stays within the band where enemies stand. */
	private bounce(): void {
		const band = battlefield.current?.spawnNode;
		const { moveEngine, node } = this;
		if (!band) return;
		const { x, y } = moveEngine.velocity;
		// Turns only while heading outward. Testing the place alone would flip the direction again
		// on the way back in.
		const isLeaving = y > 0 ? node.y > band.y + band.height / 2 : y < 0 && node.y < band.y - band.height / 2;
		if (isLeaving) moveEngine.head(x, -y);
	}
}
