import { ENTITY_GROUP, GlobalEvent, SKILL_STATE, SKILL_TYPE } from "../../core";
import { Component, component, globalEvents, services } from "../../engine";
import { MgrUser } from "../../player";
import { SkillCfg } from "../../tables";
import { field } from "../fighters";
import { neighbours } from "../neighbours";
import { battleSpeed } from "../speed";
import type { SkillFire } from "./release/SkillFire";

/** A skill that the hero can use in this fight, and where in its cycle it is: ready, acting, cooling down. */
export interface SkillEntry {
	readonly id: number;
	status: SKILL_STATE;
	/** Seconds, before the player's bonus. */
	cdTime: number;
	/** How long it acts, in seconds. */
	duration: number;
	/** Seconds in its state, in the time of the battle. */
	runningTime: number;
}

/** What the row of skill buttons shows. It knows skills by their ids. */
export interface SkillSlots {
	updateCdProgress(skillId: number, left: number, total: number): void;
	updateDurationProgress(skillId: number, left: number, total: number): void;
	updateState(skillId: number, status: SKILL_STATE): void;
	/** The slot is empty. */
	clearState(slot: number): void;
	clear(): void;
}

const CHECK_PAUSE = 0.1;

/**
 * Decides when skills go off: those in the player's slots, the hero's own, and those that relics and treasures bring along.
 */
@component("SkillCtrl")
export class SkillCtrl extends Component {
	/** The buttons, once they are there. */
	slots: SkillSlots | null = null;
	fire!: SkillFire;

	/** The slots in their order, the hero's own skill, then what relics and treasures add. Nobody ever changes places. */
	skillStatus: (SkillEntry | null)[] = [];
	/** Where each slot's skill stands in the list. */
	slotSkillIdxs: number[] = [];
	heroSkillIdx = -1;
	/** The factor of all cool-downs. */
	cdAddation = 1;

	private _pause = false;
	private _running = true;

	override onEnable(): void {
		this.setCdAddiction();
		this.schedule(this.releaseNext, CHECK_PAUSE);
		globalEvents.on(GlobalEvent.SkillEquipedChange, this.onSlotChange, this);
		globalEvents.on(GlobalEvent.ChangeHeroSkill, this.onHeroSkillChange, this);
	}

	override onDisable(): void {
		this.unscheduleAll();
		globalEvents.targetOff(this);
	}

	override lateUpdate(dt: number): void {
		if (this._pause || !this._running) return;
		const passed = dt * battleSpeed.factor;
		this.skillStatus.forEach((entry, position) => {
			if (entry) this.advance(entry, position, passed);
		});
	}

	/** Everybody is ready. */
	initSkills(): void {
		const { equippedIds, heroSkillId } = neighbours.skills;
		this.skillStatus = [...equippedIds, heroSkillId].map((id) => (id >= 0 ? newEntry(id) : null));
		this.slotSkillIdxs = equippedIds.map((_, slot) => slot);
		this.heroSkillIdx = equippedIds.length;
	}

	setRunning(isRunning: boolean): void {
		this._running = isRunning;
	}

	pause(): void {
		this._pause = true;
		this.fire.pause();
	}

	resume(): void {
		this._pause = false;
		this.fire.resume();
	}

	setCdAddiction(): void {
		this.cdAddation = MgrUser.Instance.calcSkillCd();
	}

	getSkillData(position: number): SkillEntry | null {
		return this.skillStatus[position] ?? null;
	}

	/** The player's tap on a slot. */
	manualReleaseSkill(skillId: number): void {
		const position = this.slotSkillIdxs[neighbours.skills.getEquipedIdx(skillId)];
		const entry = position === undefined ? null : this.getSkillData(position);
		if (entry?.status === SKILL_STATE.Idle) this.releaseSkill(entry, position!);
	}

	// Skills of relics and treasures

	/** Adds a skill that is ready at once, at a place of its own or at the one it had before. Answers the place. */
	addCustomSkill(skillId: number, cdTime: number, position = -1): number {
		const place = position < 0 ? this.skillStatus.length : position;
		this.skillStatus[place] = { ...newEntry(skillId), cdTime };
		// Until its assets are there, it can't be released and stays ready.
		field()
			.loadSkills(skillId)
			.catch((error) => services.log.error(`Skill ${skillId} can't load:`, error));
		return place;
	}

	/** Changes its wait, also one that has begun. */
	updateCustomSkill(skillId: number, cdTime: number, position: number): void {
		const entry = this.getSkillData(position);
		if (entry?.id === skillId) entry.cdTime = cdTime;
	}

	removeCustomSkill(position: number): void {
		if (position > 0) this.skillStatus[position] = null;
	}

	// Cool-downs

	/** Makes every card that cools down ready. */
	resetSkillCd(): void {
		for (const entry of this.coolingCards()) {
			this.slots?.updateCdProgress(entry.id, 0, 1);
			this.changeState(entry, SKILL_STATE.Idle);
		}
	}

	/** Takes seconds off the wait of the first so many cards that cool down. */
	subSkillCdWithCount(count: number, seconds: number): void {
		for (const entry of this.coolingCards().slice(0, count)) {
			entry.runningTime += seconds;
			this.slots?.updateCdProgress(entry.id, 0, 1);
			if (entry.runningTime >= entry.cdTime) this.changeState(entry, SKILL_STATE.Idle);
		}
	}

	/** The field is cleared: all is ready again. */
	clear(): void {
		for (const entry of this.skillStatus) {
			if (!entry) continue;
			entry.runningTime = 0;
			entry.status = SKILL_STATE.Idle;
		}
		this.slots?.clear();
		this.fire.clear();
	}

	private advance(entry: SkillEntry, position: number, passed: number): void {
		if (entry.status === SKILL_STATE.Idle) return;
		entry.runningTime += passed;
		const isActing = entry.status === SKILL_STATE.Duration;
		const total = isActing ? entry.duration : entry.cdTime * this.cdAddation;
		const left = total - entry.runningTime;
		if (left <= 0) this.changeState(entry, isActing ? SKILL_STATE.Cd : SKILL_STATE.Idle, position);
		else if (!this.isInSlot(position)) return;
		else if (isActing) this.slots?.updateDurationProgress(entry.id, left, total);
		else this.slots?.updateCdProgress(entry.id, left, total);
	}

	/** Releases the first skill that can go off by itself. */
	private releaseNext(): void {
		if (this._pause || !this._running) return;
		const { hero } = field();
		if (!hero?.ai.attackEnable() || !field().getScreenTargets(ENTITY_GROUP.Enemy).length) return;
		this.skillStatus.some(
			(entry, position) => entry && this.goesOffByItself(entry, position) && this.releaseSkill(entry, position),
		);
	}

	private goesOffByItself({ id, status }: SkillEntry, position: number): boolean {
		if (status !== SKILL_STATE.Idle || id <= 0) return false;
		return neighbours.skills.auto || !this.isInSlot(position) || SkillCfg.Instance.get(id)?.type === SKILL_TYPE.Hero;
	}

	/** Answers whether it could be released. */
	private releaseSkill(entry: SkillEntry, position: number): boolean {
		if (!this.fire.fire(entry)) return false;
		this.changeState(entry, SKILL_STATE.Duration, position);
		globalEvents.emit(GlobalEvent.ReleaseSkill, entry.id, position);
		return true;
	}

	private changeState(entry: SkillEntry, status: SKILL_STATE, position = this.skillStatus.indexOf(entry)): void {
		entry.status = status;
		entry.runningTime = 0;
		if (this.isInSlot(position)) this.slots?.updateState(entry.id, status);
	}

	private isInSlot(position: number): boolean {
		return this.slotSkillIdxs.includes(position);
	}

	private coolingCards(): SkillEntry[] {
		const cards = this.slotSkillIdxs.map((position) => this.getSkillData(position));
		return cards.filter((entry) => entry?.status === SKILL_STATE.Cd) as SkillEntry[];
	}

	/** A newly equipped card has its whole wait ahead. */
	private async onSlotChange(slot: number): Promise<void> {
		const position = this.slotSkillIdxs[slot];
		if (position === undefined) return;
		this.skillStatus[position] = null;
		const id = neighbours.skills.getEquipedId(slot);
		if (id < 0) {
			this.slots?.clearState(slot);
			return;
		}
		await field().load(() => field().loadSkills(id));
		if (neighbours.skills.getEquipedId(slot) !== id) return; // changed again meanwhile
		const entry = { ...newEntry(id), status: SKILL_STATE.Cd };
		this.skillStatus[position] = entry;
		this.slots?.updateState(id, entry.status);
	}

	/** The skill of a hero who takes over is ready. */
	private async onHeroSkillChange(id: number | undefined): Promise<void> {
		if (this.heroSkillIdx < 0) return; // the fight hasn't begun
		this.skillStatus[this.heroSkillIdx] = null;
		if (id === undefined || id < 0) return;
		await field().load(() => field().loadSkills(id));
		if (neighbours.skills.heroSkillId === id) this.skillStatus[this.heroSkillIdx] = newEntry(id);
	}
}

function newEntry(id: number): SkillEntry {
	const { cd = 0, duration = 0 } = SkillCfg.Instance.get(id) ?? {};
	return { id, status: SKILL_STATE.Idle, cdTime: cd, duration, runningTime: 0 };
}
