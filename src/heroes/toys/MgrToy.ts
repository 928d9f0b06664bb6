import { ASSET_TYPE, form, GameConst, GlobalEvent, Kept, PROP_TYPE, SUMMON_TYPE } from "../../core";
import { component, globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { bonusesOf, HeroData, MgrBag, NONE, type PropAddation, UserData } from "../../player";
import { HeroCfg, ToyCfg, ToyLevelCfg, type ToyRow } from "../../tables";
import { neighbours } from "../neighbours";
import { getUnlockPropIndexByQuality, randomToyProps, type ToyInfoData, toyBag, toyProp } from "./toy";
import { toyOrders } from "./toyOrders";

const BEST_FIRST = 2;

/** The toys that the player has drawn. One of them is in the hero's hand: it strengthens him, and its own hero's skill. */
@component("MgrToy")
export class MgrToy extends MgrBag<ToyInfoData> {
	declare static Instance: MgrToy;

	protected override readonly bag = new Kept("toyDataKey", toyBag);
	protected override readonly worn = new Kept("toyEquipKey", form.number(NONE));
	protected override readonly selected = GlobalEvent.SelectToy;
	private readonly order = new Kept("toyOrderKey", form.number());

	/** In the order of the last sort. */
	get toyData(): ToyInfoData[] {
		return this.items;
	}

	get curOrderIndex(): number {
		return this.order.value;
	}

	get maxToyCount(): number {
		return GameConst.TOY_BAG_MAX;
	}

	protected override idOf({ toyId }: ToyInfoData): number {
		return toyId;
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ChangeBattleHero, this.reCalAddation, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	// The bag

	/** Makes a toy of each of these rows. Callers see to it that there is room. */
	addToys(ids: readonly number[]): void {
		const toys = ids.map((id) => this.createToyById(id));
		this.bag.save();
		for (const toy of toys) this.reportNew(toy);
		globalEvents.emit(
			GlobalEvent.FreshToyListView,
			toys.map(({ toyId }) => toyId),
		);
	}

	isCanSummonNewToys(count: number): boolean {
		return this.maxToyCount - this.getToyCount() >= count;
	}

	/** Makes a toy whose first attribute is given: for the debug panel. */
	createToyGM(id: number, propId: PROP_TYPE): void {
		this.createToyById(id, [propId, ...randomToyProps(2)]);
		this.bag.save();
	}

	getToyData(toyId: number): ToyInfoData | null {
		return this.find(toyId);
	}

	getAllToyData(): readonly ToyInfoData[] {
		return this.toyData;
	}

	getToyCount(): number {
		return this.toyData.length;
	}

	getMaxToyCount(): number {
		return this.maxToyCount;
	}

	/** The row of a toy, by the row's own id. */
	getToyCfg(id: number): ToyRow | undefined {
		return ToyCfg.Instance.get(id);
	}

	removeToyData(toyId: number): void {
		this.remove(toyId);
		if (toyId === this.selectId) this.setSelectId(NONE);
		if (toyId === this.worn.value) this.unEquipToy();
	}

	/** Raises a toy to the next quality. Its level and its attributes stay. Callers know that there is one. */
	mergeToy(toyId: number): void {
		const toy = this.getToyData(toyId)!;
		toy.id = ToyCfg.Instance.getNextQulityToyCfgId(toy.id);
		toy.quality++;
		this.bag.save();
		if (toyId === this.curEquipId) this.reCalAddation();
	}

	/** Uses up some toys to raise another one to the next quality. False when there are too few of them. */
	merge(toyId: number, materials: readonly number[]): boolean {
		const toy = this.getToyData(toyId);
		const needed = toy ? this.getToyCfg(toy.id)!.qualityUp : 0;
		if (!toy || needed === 0 || materials.length + 1 < needed) return false;
		const from = toy.id;
		const used = materials.map((id) => this.getToyData(id)!.id);
		this.mergeToy(toyId);
		for (const id of materials) this.removeToyData(id);
		AnalyticsManager.getInstance().reportToyMerge({
			Toy_Id: from,
			Hero_Id: this.getToyCfg(toy.id)!.heroId,
			Toy_Quality: toy.quality,
			Toy_Level: toy.toyLevel,
			ToyMaterial_Id: used.join(","),
			Toy_NextId: toy.id,
		});
		return true;
	}

	// What the page shows

	selectToy(toyId: number): void {
		this.setSelectId(toyId);
	}

	/** 0 by hero, 1 by level, 2 by quality. */
	getToyOrderIndex(): number {
		return this.curOrderIndex;
	}

	setToyOrderIndex(index: number): void {
		this.order.value = index;
		globalEvents.emit(GlobalEvent.FreshToyListView);
	}

	/** The bag itself, sorted as the player wants it. */
	getOrderToyData(): readonly ToyInfoData[] {
		return this.toyData.sort(toyOrders[this.curOrderIndex]);
	}

	/** The same with the best toys first. */
	getMergeOrderToyData(): readonly ToyInfoData[] {
		return this.toyData.sort(toyOrders[BEST_FIRST]);
	}

	// In the hero's hand

	getEquipToyId(): number {
		return this.curEquipId;
	}

	equipToy(toyId: number): void {
		this.worn.value = toyId;
		this.setSelectId(toyId);
		this.tellEquipped(toyId);
		this.reCalAddation();
	}

	unEquipToy(): void {
		const previous = this.worn.value;
		this.worn.value = NONE;
		this.tellEquipped(previous);
		this.reCalAddation();
	}

	// What a toy is worth

	/** Percent that the toy in hand adds to attack at a level. */
	getAtkUp(level: number): number {
		return ToyLevelCfg.Instance.get(level)!.atkUp;
	}

	getHpUp(level: number): number {
		return ToyLevelCfg.Instance.get(level)!.hpUp;
	}

	/** The skill that the toys of a hero strengthen. */
	getToySkillId(heroId: number): number {
		return HeroCfg.Instance.get(heroId)!.skillId;
	}

	/** The position of the last attribute that has come out, −1 for none. */
	getUnlockPropIndex(toyId: number): number {
		return getUnlockPropIndexByQuality(this.getToyData(toyId)!.quality);
	}

	override getPropList(toyId: number): PropAddation[] {
		const { id, toyLevel } = this.getToyData(toyId)!;
		const { skillUp } = this.getToyCfg(id)!;
		return bonusesOf([
			...(this.isOfLeader(id) ? [[PROP_TYPE.SkillHurtAdd, skillUp] as const] : []),
			[PROP_TYPE.ATK, this.getAtkUp(toyLevel)],
			[PROP_TYPE.HP, this.getHpUp(toyLevel)],
			...this.unlockedProps(toyId).map(({ propId, value }) => [propId, value] as const),
		]);
	}

	/** "attribute|value,…", after "skill|value" if the toy's hero leads. */
	getPropListString(toyId: number, all = true): string {
		const { id, propData } = this.getToyData(toyId)!;
		const { heroId, skillUp } = this.getToyCfg(id)!;
		const skill = this.isOfLeader(id) ? [`${this.getToySkillId(heroId)}|${skillUp}`] : [];
		const props = all ? propData : this.unlockedProps(toyId);
		return [...skill, ...props.map(({ propId, value }) => `${propId}|${value}`)].join(",");
	}

	// Strengthening

	getToyChipCount(): string {
		return UserData.Instance.getItem(ASSET_TYPE.ToyChip);
	}

	canStrengthen(toyId: number): boolean {
		const { id, toyLevel } = this.getToyData(toyId)!;
		return toyLevel < this.getToyCfg(id)!.maxStrengLevel;
	}

	/** Chips to the next level. */
	getCostCount(toyId: number): number {
		return ToyLevelCfg.Instance.get(this.getToyData(toyId)!.toyLevel)!.costNum;
	}

	/** How far the chips at hand reach, and how many that takes. */
	getMaxLvCostCount(toyId: number): { level: number; count: number } {
		const { id, toyLevel } = this.getToyData(toyId)!;
		return ToyLevelCfg.Instance.getMaxLvCostData(toyLevel, this.getToyCfg(id)!.maxStrengLevel);
	}

	strengthenToy(toyId: number): void {
		if (!this.canStrengthen(toyId)) return;
		this.raise(toyId, this.getToyData(toyId)!.toyLevel + 1, this.getCostCount(toyId));
	}

	maxStrengthenToy(toyId: number): void {
		const { level, count } = this.getMaxLvCostCount(toyId);
		if (count > 0) this.raise(toyId, level, count);
	}

	/** Does nothing when chips are short. */
	private raise(toyId: number, level: number, chips: number): void {
		if (!UserData.Instance.subItem(ASSET_TYPE.ToyChip, chips)) return;
		const toy = this.getToyData(toyId)!;
		toy.toyLevel = level;
		for (const prop of toy.propData) prop.value = toyProp(prop.propId, level).value;
		this.bag.save();
		this.setSelectId(this.selectId);
		globalEvents.emit(GlobalEvent.FreshToyView, toyId);
		if (toyId === this.curEquipId) this.reCalAddation();
		this.reportStronger(toy, chips);
	}

	private createToyById(id: number, props = randomToyProps()): ToyInfoData {
		const toy: ToyInfoData = {
			toyId: Math.max(0, ...this.toyData.map(({ toyId }) => toyId)) + 1,
			id,
			propData: props.map((propId) => toyProp(propId, 1)),
			toyLevel: 1,
			quality: this.getToyCfg(id)!.quality,
		};
		this.toyData.push(toy);
		return toy;
	}

	private isOfLeader(id: number): boolean {
		return this.getToyCfg(id)!.heroId === HeroData.Instance.battleId;
	}

	private unlockedProps(toyId: number) {
		return this.getToyData(toyId)!.propData.slice(0, this.getUnlockPropIndex(toyId) + 1);
	}

	private tellEquipped(toyId: number): void {
		globalEvents.emit(GlobalEvent.FreshToyView, toyId);
		globalEvents.emit(GlobalEvent.EquipToyChange);
	}

	private reportNew({ toyId, id, quality }: ToyInfoData): void {
		AnalyticsManager.getInstance().reportGetToy({
			ToySummon_Level: neighbours.summon.getLvData(SUMMON_TYPE.Toy)?.level,
			Toy_Id: id,
			Toy_Prop: this.getPropListString(toyId),
			Toy_UnlockProp: this.getPropListString(toyId, false),
			Toy_Quality: quality,
		});
	}

	private reportStronger({ id, quality, toyLevel }: ToyInfoData, chips: number): void {
		AnalyticsManager.getInstance().reportToyStrong({
			Toy_Id: id,
			Hero_Id: this.getToyCfg(id)!.heroId,
			Toy_Quality: quality,
			Toy_Level: toyLevel,
			ToyChip_Num: chips,
			ToyChip_Count: Number(this.getToyChipCount()),
		});
	}
}
