import { COLLECTION_TYPE, GlobalEvent, type LevelChange, MgrBase } from "../core";
import { component, globalEvents } from "../engine";
import { CollectionData } from "../player";
import { CollectionCfg } from "../tables";
import type { MgrCards } from "./MgrCards";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";

const { Gear, Skill, Partner } = COLLECTION_TYPE;

/** Sets of cards that belong together. A set may be raised as high as its lowest card, and makes the hero stronger. */
@component("MgrCollection")
export class MgrCollection extends MgrBase {
	declare static Instance: MgrCollection;

	override load(): void {
		CollectionData.Instance.load();
		const { GearLevelUp, SkillLevelUp, PartnerLevelUp } = GlobalEvent;
		const { GearLevelUpAll, SkillLevelUpAll, PartnerLevelUpAll } = GlobalEvent;
		for (const [event, type] of [
			[GearLevelUp, Gear],
			[SkillLevelUp, Skill],
			[PartnerLevelUp, Partner],
		] as const) {
			globalEvents.on(event, (change: LevelChange) => this.follow(type, [change]), this);
		}
		globalEvents.on(
			GearLevelUpAll,
			(_type: unknown, changes: readonly LevelChange[]) => this.follow(Gear, changes),
			this,
		);
		globalEvents.on(SkillLevelUpAll, (changes: readonly LevelChange[]) => this.follow(Skill, changes), this);
		globalEvents.on(PartnerLevelUpAll, (changes: readonly LevelChange[]) => this.follow(Partner, changes), this);
	}

	override initLoadData(): void {
		for (const { id } of Object.values(CollectionCfg.Instance.cfg)) this.measure(id);
		CollectionData.Instance.init();
		CollectionData.Instance.activeProps();
	}

	override onDestroy(): void {
		super.onDestroy();
		globalEvents.targetOff(this);
	}

	/** The level of a card, 0 for one that isn't owned. */
	getSymbolLv(type: COLLECTION_TYPE, id: number): number {
		return managerOf(type).getData(id)?.level ?? 0;
	}

	/** How high a set of these cards may be raised. */
	calcUnlockLv(type: COLLECTION_TYPE, ids: readonly number[]): number {
		return Math.min(...ids.map((id) => this.getSymbolLv(type, id)));
	}

	/** Raises a collection as far as its cards allow. False when there is nothing to raise. */
	lvup(id: number): boolean {
		const hasRisen = CollectionData.Instance.lvup(id);
		if (hasRisen) globalEvents.emit(GlobalEvent.CollectionLvup, id);
		return hasRisen;
	}

	private follow(type: COLLECTION_TYPE, changes: readonly LevelChange[]): void {
		const touched = new Set(changes.flatMap(({ id }) => CollectionCfg.Instance.getSymbolCollections(type, id)));
		for (const id of touched) this.measure(id);
		globalEvents.emit(GlobalEvent.CollectionUnlock, [...touched]);
	}

	private measure(id: number): void {
		const { type, ids } = CollectionCfg.Instance.get(id)!;
		CollectionData.Instance.unlock(id, this.calcUnlockLv(type, ids));
	}
}

function managerOf(type: COLLECTION_TYPE): MgrCards {
	return { [Gear]: MgrGear, [Skill]: MgrSkill, [Partner]: MgrPartner }[type].Instance;
}
