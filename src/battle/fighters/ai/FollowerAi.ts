/*
 * Mirrors the leader through events on his node: setting follow subscribes, each enter event
 * switches this machine to the same state, and each change of his position puts this node at his
 * place plus followOffset. Targets are picked here, not taken from the leader, and the blows run
 * on a timer of their own.
 */
import { component } from "../../../engine";
import { battlefield } from "../battlefield";
import { EntityRef } from "../entities/EntityRef";
import type { IEntity } from "../entities/IEntity";
import { AI_EVENT, AI_STATE, IAi } from "./IAi";

/** Keeps its place beside the hero, walks when he walks and fights when he fights, each time whoever is nearest. */
export abstract class FollowerAi extends IAi {
	/** Its place in the formation, seen from the hero. */
	followOffset: { readonly x: number; readonly y: number } = { x: 0, y: 0 };

	private readonly leader = new EntityRef();
	/** Whom it listens to, even if that has become another fighter since. */
	private heard: IEntity | null = null;

	get follow(): IEntity | null {
		return this.leader.current;
	}

	set follow(leader: IEntity | null) {
		// Drops the listeners on the former leader first; otherwise two leaders would steer one
		// follower.
		this.heard?.node.targetOff(this);
		this.heard = leader;
		this.leader.current = leader;
		if (!leader) return;
		leader.node.on(AI_EVENT.EnterIdle, this.onLeaderIdle, this);
		leader.node.on(AI_EVENT.EnterMove, this.onLeaderMove, this);
		leader.node.on(AI_EVENT.EnterAttack, this.onLeaderAttack, this);
		leader.node.on("position-changed", this.keepPlace, this);
	}

	protected override onEnterIdle(): void {
		this.entity.view.playIdle();
		// The leader may have entered Attack before this one listened; asking him makes up for the
		// missed event.
		if (this.follow?.ai.attackEnable()) this.fsm.changeState(AI_STATE.Attack);
	}

	protected override onEnterMove(): void {
		this.entity.view.playMove();
	}

	protected override onExitMove(): void {
		this.entity.view.playIdle();
	}

	protected override onEnterAttack(): void {
		// The timer is not reset, so what is left of the last wait still has to pass before the
		// next blow.
		this.pickTarget();
	}

	protected override onUpdateAttack(dt: number): void {
		this.atkRunningTime -= dt;
		if (this.atkRunningTime > 0) return;
		this.atkRunningTime += this.atkFre;
		if (!this.target?.isAlive()) this.pickTarget();
		// Checked again because the pick may have found nobody. Reach is not tested: it strikes at
		// any distance.
		if (this.target?.isAlive()) this.entity.attack(this.target);
	}

	private pickTarget(): void {
		this.target = battlefield.current?.getNearEnemys(this.node);
	}

	private onLeaderIdle(): void {
		this.join(AI_STATE.Idle);
	}

	private onLeaderMove(): void {
		this.join(AI_STATE.Move);
	}

	private onLeaderAttack(): void {
		this.join(AI_STATE.Attack);
	}

	private join(state: AI_STATE): void {
		if (!this.fsm.isInState(state)) this.fsm.changeState(state);
	}

	private keepPlace(): void {
		const { heard, followOffset } = this;
		if (heard) this.node.setPosition(heard.node.x + followOffset.x, heard.node.y + followOffset.y);
	}
}

@component("HeroMemberAi")
export class HeroMemberAi extends FollowerAi {}

@component("PartnerAi")
export class PartnerAi extends FollowerAi {}
