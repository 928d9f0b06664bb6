import { form, GEAR_TYPE, GlobalEvent, Kept, NumberPlus, PROP_TYPE, QUEST_ACTIVE_ID } from "../core";
import { component, type EventName, globalEvents } from "../engine";
import { AnalyticsManager } from "../platform";
import { growthWith, PropAddation } from "../player";
import { GearCfg, type GearInfo, GearLevelCfg } from "../tables";
import type { Card, CatalogueEntry, Grant } from "./card";
import { type CardKind, MgrCards } from "./MgrCards";

const NOTHING = -1;
const changed = {
	[GEAR_TYPE.WEAPON]: GlobalEvent.EquipWeaponChange,
	[GEAR_TYPE.ARMOR]: GlobalEvent.EquipArmorChange,
};

/** Weapons, which raise the hero's attack, and armours, which raise his health. He wears one of each. */
@component("MgrGear")
export class MgrGear extends MgrCards {
	declare static Instance: MgrGear;

	protected override readonly kind: CardKind = {
		saveKey: "user_gear_owned",
		rows: GearCfg.Instance,
		levels: GearLevelCfg.Instance,
		mergeCount: "GEARMAXLEVEL_NUM",
		activity: QUEST_ACTIVE_ID.EnhanceGear,
		events: {
			levelUp: GlobalEvent.GearLevelUp,
			levelUpAll: GlobalEvent.GearLevelUpAll,
			merge: GlobalEvent.GearTrans,
			mergeAll: GlobalEvent.GearTransAll,
			owned: GlobalEvent.GearOwnedChange,
		},
		afterGrants: ["level-ups", "bonuses", "save", "owned"],
		afterMerges: ["bonuses", "level-ups", "owned"],
	};
	private readonly worn = new Kept(
		"user_gear_equiped",
		form.byId(form.idOf((id) => GearCfg.Instance.get(id) !== undefined, NOTHING)),
	);
	private readonly bonuses = {
		[GEAR_TYPE.WEAPON]: new PropAddation().setProp(PROP_TYPE.ATK),
		[GEAR_TYPE.ARMOR]: new PropAddation().setProp(PROP_TYPE.HP),
	};

	override initLoadData(): void {
		for (const type of [GEAR_TYPE.WEAPON, GEAR_TYPE.ARMOR]) {
			this.bonuses[type].active();
			this.calcAllGearProp(type);
		}
	}

	addGear(id: number, count = 1): void {
		this.grant(id, count);
	}

	addGears(grants: readonly Grant[]): void {
		this.grantAll(grants);
	}

	/** Every gear of a type, and what the player has of it. */
	getAllGears(type: GEAR_TYPE): CatalogueEntry<GearInfo>[] {
		return this.catalogue(GearCfg.Instance.getGears(type) ?? []);
	}

	// What the hero wears

	/** −1 for none. */
	get equipWeaponId(): number {
		return this.getCurrEquipId(GEAR_TYPE.WEAPON);
	}

	set equipWeaponId(id: number) {
		this.wear(GEAR_TYPE.WEAPON, id);
	}

	get equipArmorId(): number {
		return this.getCurrEquipId(GEAR_TYPE.ARMOR);
	}

	set equipArmorId(id: number) {
		this.wear(GEAR_TYPE.ARMOR, id);
	}

	getCurrEquipId(type: GEAR_TYPE): number {
		const id = this.worn.value.get(type) ?? NOTHING;
		return GearCfg.Instance.get(id) ? id : NOTHING;
	}

	equip(type: GEAR_TYPE, id: number): void {
		if (type in changed) this.wear(type, id);
	}

	/** "weapon|level,armour|level". */
	getCurEquipString(): string {
		const worn = [this.equipWeaponId, this.equipArmorId];
		return worn.map((id) => `${id}|${this.getData(id)?.level ?? 0}`).join(",");
	}

	// What it is worth

	/** Percent that wearing a gear at this level gives. */
	calcEquipedProp(id: number, level: number): string {
		const { equip, equipUP } = GearCfg.Instance.get(id)!;
		return NumberPlus.add(equip, NumberPlus.mul(equipUP, level - 1));
	}

	/** The gear of a type that is best to wear; null if the player has none. */
	getMaxOwnGear(type: GEAR_TYPE): number | null {
		return this.strongest(this.cards(type), (id, level) => this.calcEquipedProp(id, level));
	}

	calcAllGearProp(type: GEAR_TYPE): void {
		this.bonuses[type].value = this.bonusOf(this.cards(type), this.getCurrEquipId(type));
	}

	/** By what share the player would be stronger if he wore his best gear of a type. */
	getGrowthByBest(type: GEAR_TYPE): number {
		return growthWith([[this.bonuses[type], this.bonusOf(this.cards(type), this.getMaxOwnGear(type))]]);
	}

	/** The same if all his gear of that type rose. */
	getGrowth(type: GEAR_TYPE): number {
		return growthWith([[this.bonuses[type], this.bonusOf(this.grownCards(type), this.getCurrEquipId(type))]]);
	}

	/** Whether the player wears the best that he has. */
	isBestWorn(type: GEAR_TYPE): boolean {
		const best = this.getMaxOwnGear(type);
		return best === null || best === this.getCurrEquipId(type);
	}

	/** What owning these cards gives, and wearing one of them. */
	private bonusOf(cards: readonly Card[], wornId: number | null): string {
		const worn = cards.find(({ id }) => id === wornId);
		return NumberPlus.add(this.sumOwned(cards), worn ? this.calcEquipedProp(worn.id, worn.level) : "0");
	}

	protected override refreshBonuses(cards: readonly Card[]): void {
		for (const type of new Set(cards.map((card) => card.type!))) this.calcAllGearProp(type);
	}

	protected override cards(type?: GEAR_TYPE): Card[] {
		const all = super.cards();
		return type === undefined ? all : all.filter((card) => card.type === type);
	}

	protected override createCard(id: number, level: number, count: number, total: number): Card {
		return { type: GearCfg.Instance.get(id)?.type, ...super.createCard(id, level, count, total) };
	}

	protected override storedForm(card: Card): number[] {
		return [card.type!, ...super.storedForm(card)];
	}

	protected override tellOfAll(event: EventName, changes: readonly unknown[], type?: GEAR_TYPE): void {
		globalEvents.emit(event, type ?? null, changes);
	}

	private wear(type: GEAR_TYPE, id: number): void {
		const previous = this.getCurrEquipId(type);
		if (id === previous) return;
		this.worn.change((worn) => worn.set(type, id));
		this.calcAllGearProp(type);
		globalEvents.emit(changed[type], id, previous);
		AnalyticsManager.getInstance().setUserProperty({ WearEquip: this.getCurEquipString() });
	}
}
