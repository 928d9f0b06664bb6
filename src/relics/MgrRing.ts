import { ASSET_TYPE, fact, form, GlobalEvent, Kept, MAX_QUALITY, NumberPlus, PROP_TYPE, Tools, Utils } from "../core";
import { component, globalEvents, services } from "../engine";
import { AnalyticsManager } from "../platform";
import { AssetGetType, bonusesOf, MgrBag, NONE, type PropAddation, UserData } from "../player";
import { RingCfg, RingLevelCfg, RingQualityLevelCfg, type RingRow } from "../tables";
import { UIAssetReceiveView } from "../ui";
import { type RingInfoData, type RingPropInfo, ringBag } from "./ring";

/** The rings that heroes bring home from the Long Parade. One of them is worn: it strengthens the hero and one skill. */
@component("MgrRing")
export class MgrRing extends MgrBag<RingInfoData> {
	declare static Instance: MgrRing;

	protected override readonly bag = new Kept("ringDataKey", ringBag);
	protected override readonly worn = new Kept("ringEquipKey", form.number(NONE));
	protected override readonly selected = GlobalEvent.FreshRingInfoView;

	private chosen: readonly number[] = [];

	readonly multiple = 1000;
	readonly maxRingCount = 30;

	/** The rings that are chosen to be salvaged, in the order of the choice. */
	get chooseList(): readonly number[] {
		return fact("rings to salvage", () => this.chosen);
	}

	/** In the order in which they were made. */
	get ringData(): RingInfoData[] {
		return this.items;
	}

	override load(): void {
		super.load();
		this.reportWorn();
	}

	protected override idOf({ id }: RingInfoData): number {
		return id;
	}

	// The bag

	getRingData(ringId: number): RingInfoData | null {
		return this.find(ringId);
	}

	getAllRingData(): readonly RingInfoData[] {
		return this.ringData;
	}

	getLastRingData(): RingInfoData | null {
		return this.ringData.at(-1) ?? null;
	}

	getRingCfg(ringId: number): RingRow | undefined {
		return RingCfg.Instance.get(this.getRingData(ringId)?.originId ?? 0);
	}

	getRingCount(): number {
		return this.ringData.length;
	}

	getMaxRingCount(): number {
		return this.maxRingCount;
	}

	isRingFull(): boolean {
		return this.getRingCount() >= this.maxRingCount;
	}

	getRingChipCount(): string {
		return UserData.Instance.getItem(ASSET_TYPE.RingChip);
	}

	// How a ring is made

	/** Adds a ring. Callers see to it that there is room. */
	createRing({ quality, ringLevel }: Pick<RingInfoData, "quality" | "ringLevel">): RingInfoData {
		const originId = drawOrigin(quality);
		const ring: RingInfoData = {
			id: this.newIdOf(originId),
			originId,
			quality,
			ringLevel,
			strengthenLv: 0,
			propData: [],
			createTime: Tools.GetNowTime(),
		};
		this.ringData.push(ring);
		this.bag.save();
		return ring;
	}

	addRingProp(ringId: number, prop: RingPropInfo): void {
		const ring = this.getRingData(ringId);
		if (!ring) {
			services.log.error(`戒指不存在->${ringId}`);
			return;
		}
		ring.propData.push(prop);
		this.bag.save();
	}

	/** A better ring of another origin takes its place. Answers the new id, −1 if there is no such ring. */
	lvUpRingQuality(ringId: number, step = 1): number {
		const ring = this.getRingData(ringId);
		if (!ring) {
			services.log.error("升级品质错误");
			return NONE;
		}
		const quality = Math.min(ring.quality + step, MAX_QUALITY);
		const originId = drawOrigin(quality);
		const id = this.newIdOf(originId);
		const isWorn = ringId === this.curEquipId;
		Object.assign(ring, { id, originId, quality });
		this.bag.save();
		if (isWorn) {
			this.worn.value = id;
			this.reCalAddation();
		}
		return id;
	}

	// Wearing

	getEquipRingId(): number {
		return this.curEquipId;
	}

	equipRing(ringId: number): void {
		const previous = this.curEquipId;
		this.worn.value = ringId;
		this.setSelectId(ringId);
		for (const id of [previous, ringId]) globalEvents.emit(GlobalEvent.FreshRingView, id);
		globalEvents.emit(GlobalEvent.EquipRing);
		this.reportWorn();
		this.reCalAddation();
	}

	unEquipRing(): void {
		const previous = this.curEquipId;
		this.worn.value = NONE;
		globalEvents.emit(GlobalEvent.FreshRingView, previous);
		globalEvents.emit(GlobalEvent.EquipRing);
		this.reCalAddation();
		this.reportWorn();
	}

	/** "ring|origin", −1 for none. */
	getCurEquipString(): string {
		return `${this.curEquipId}|${this.getRingData(this.curEquipId)?.originId ?? NONE}`;
	}

	// What a ring is worth

	getAtkUp(ringId: number): number {
		return levelOf(this.getRingData(ringId)!).atkUP;
	}

	getHpUp(ringId: number): number {
		return levelOf(this.getRingData(ringId)!).hpUP;
	}

	override getPropList(ringId: number): PropAddation[] {
		const props = this.getRingData(ringId)!.propData.map(({ propId, value }) => [propId, value] as const);
		return bonusesOf([[PROP_TYPE.ATK, this.getAtkUp(ringId)], [PROP_TYPE.HP, this.getHpUp(ringId)], ...props]);
	}

	/** "attribute|value,…" of what the ring has won on the way. */
	getPropListString(ringId: number): string {
		const props = this.getRingData(ringId)?.propData ?? [];
		return props.map(({ propId, value }) => `${propId}|${value}`).join(",");
	}

	/** Percent that the worn ring adds to a skill. */
	getSkillAddtion(skillId: number): string {
		const ring = this.getRingData(this.curEquipId);
		const row = ring && RingCfg.Instance.get(ring.originId);
		if (row?.skillID !== skillId) return "0";
		return NumberPlus.add(row.skillUP, NumberPlus.mul(row.skillUPLevel, ring!.ringLevel));
	}

	// Strengthening

	canStrengthen(ringId: number): boolean {
		const { quality, strengthenLv } = this.getRingData(ringId)!;
		return strengthenLv < RingQualityLevelCfg.Instance.getMaxLevel(quality);
	}

	/** Chips to the next strengthen level. */
	getCostCount(ringId: number): number {
		return strengthOf(this.getRingData(ringId)!).costNum;
	}

	/** Chips that the ring leaves behind. */
	getBreakCount(ringId: number): number {
		return Math.max(0, strengthOf(this.getRingData(ringId)!).breakNum);
	}

	/** Does nothing when the ring is as strong as it can be, or chips are short. */
	strengthenRing(ringId: number): void {
		const ring = this.getRingData(ringId)!;
		const cost = this.getCostCount(ringId);
		if (!this.canStrengthen(ringId) || !UserData.Instance.subItem(ASSET_TYPE.RingChip, cost)) return;
		ring.strengthenLv++;
		this.setSelectId(this.selectId);
		this.bag.save();
		globalEvents.emit(GlobalEvent.FreshRingView, ringId);
		this.reCalAddation();
		AnalyticsManager.getInstance().reportRingStreng(reportOf(ring, cost));
	}

	// Salvage

	/** Turns a ring that isn't worn into chips. */
	breakDownRing(ringId: number, showPopup = true): void {
		const ring = this.getRingData(ringId)!;
		const chips = this.getBreakCount(ringId);
		UserData.Instance.addItem(ASSET_TYPE.RingChip, chips, { type: AssetGetType.Ring });
		this.remove(ringId);
		globalEvents.emit(GlobalEvent.RemoveRing, ringId);
		this.setSelectId(this.curEquipId);
		if (showPopup) showChips(chips);
		AnalyticsManager.getInstance().reportRingBreak(reportOf(ring, chips));
	}

	/** The same with all chosen rings at once. */
	breakSelectRing(): void {
		const chips = this.getChooseRingChipCount();
		for (const ringId of [...this.chosen].reverse()) this.breakDownRing(ringId, false);
		this.clearSelect();
		globalEvents.emit(GlobalEvent.UpdateSelectView);
		showChips(chips);
	}

	selectRing(ringId: number, isChosen: boolean): void {
		if (!isChosen) this.chosen = this.chosen.filter((id) => id !== ringId);
		else if (!this.isChosen(ringId)) this.chosen = [...this.chosen, ringId];
		globalEvents.emit(GlobalEvent.SelectRing, ringId, isChosen);
	}

	isChosen(ringId: number): boolean {
		return this.chooseList.includes(ringId);
	}

	selectAllRing(isChosen: boolean): void {
		for (const id of this.getCanBreakList()) this.selectRing(id, isChosen);
	}

	clearSelect(): void {
		this.chosen = [];
	}

	/** All but the worn one. */
	getCanBreakList(): number[] {
		return this.ringData.map(({ id }) => id).filter((id) => id !== this.curEquipId);
	}

	getBreakChooseCount(): number {
		return this.chooseList.length;
	}

	getChooseRingCount(): number {
		return this.chooseList.length;
	}

	/** Chips that the chosen rings will leave behind. */
	getChooseRingChipCount(): number {
		return this.chooseList.reduce((sum, id) => sum + this.getBreakCount(id), 0);
	}

	/** The next free id of an origin. */
	private newIdOf(originId: number): number {
		const taken = this.ringData.filter((ring) => ring.originId === originId).map(({ id }) => id);
		return Math.max(originId * this.multiple, ...taken) + 1;
	}

	private reportWorn(): void {
		AnalyticsManager.getInstance().setUserProperty({ WearRing: this.getCurEquipString() });
	}
}

function drawOrigin(quality: number): number {
	return Utils.getElementByWeight(RingCfg.Instance.getCfgsByQuality(quality), ({ rate }) => rate)!.id;
}

/** A ring above the last level of a table counts as one of that level. */
function levelOf({ quality, ringLevel, strengthenLv }: RingInfoData) {
	const level = Math.min(ringLevel + strengthenLv, RingLevelCfg.Instance.getMaxLevel(quality));
	return RingLevelCfg.Instance.get(quality, level)!;
}

function strengthOf({ quality, strengthenLv }: RingInfoData) {
	const level = Math.min(strengthenLv, RingQualityLevelCfg.Instance.getMaxLevel(quality));
	return RingQualityLevelCfg.Instance.get(quality, level)!;
}

function reportOf({ id, quality, ringLevel, strengthenLv }: RingInfoData, chips: number) {
	return {
		Ring_Id: id,
		Ring_Quality: quality,
		Ring_Level: ringLevel,
		Ring_StrengLevel: strengthenLv,
		RingChip_Num: chips,
		RingChip_Count: Math.trunc(Number(UserData.Instance.getItem(ASSET_TYPE.RingChip))),
	};
}

function showChips(count: number): void {
	void UIAssetReceiveView.open([{ id: ASSET_TYPE.RingChip, count }], AssetGetType.Ring);
}
