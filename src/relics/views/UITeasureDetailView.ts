/*
 * Runs the popup for one kind of treasure, in which a treasure is looked at, bought, raised, put
 * on or taken off. reuse stores the kind, and onEnable hands its ids to the toggles and checks one
 * of them. A toggle event goes through choose, which sets currTreasureId for refresh, both buttons
 * and the guide to read. Deals are left to MgrTeasure, while what is owned and worn is read from
 * TreasureData each time it is needed.
 */
import {
	COLOR_GRAY,
	COLOR_WHITE,
	GameConst,
	GlobalEvent,
	NumberPlus,
	PLUNDER_COINS,
	SpecialGuideEnum,
	TREASURE_TYPE_NAME,
	textOf,
	upToDate,
} from "../../core";
import {
	type Button,
	component,
	globalEvents,
	instantiate,
	type Label,
	type Layout,
	type Node,
	type Prefab,
} from "../../engine";
import { AnalyticsManager } from "../../platform";
import { neighbours, TreasureData, UserData } from "../../player";
import { TeasureCfg } from "../../tables";
import { type AddCoinLabel, countAsset, IUIItem, shortOf, shutButton } from "../../ui";
import { canAfford, MgrTeasure, type Price } from "../MgrTeasure";
import { UITeasureDetailToggle } from "./collectibles";
import { TeasureEffectItem, TeasureMaterialItem } from "./treasureRows";

/** The four treasures of a kind: what they cost, what they do, and which one is worn. */
@component("UITeasureDetailView")
export class UITeasureDetailView extends IUIItem {
	effectPrefab!: Prefab;
	materialPrefab!: Prefab;
	lvLabel!: Label;
	typeName!: Label;
	itemName!: Label;
	equipBtn!: Button;
	equipStatusLabel!: Label;
	/** Buys the treasure, or raises it. */
	enHanceBtn!: Button;
	enHanceLabel!: Label;
	/** What it does in battle. */
	effectLabel!: Label;
	effectLayout!: Layout;
	materialLabel!: Label;
	materialLayout!: Layout;
	materialNode!: Node;
	/** What the last level will make of the effects. */
	goalLabel!: Label;
	/** What is left of the three coins that treasures cost. */
	tokenLabel: AddCoinLabel[] = [];
	toggles: UITeasureDetailToggle[] = [];

	typeId = 1;
	currTreasureId = 0;

	/**
	 * Has to run before onEnable, which looks up the ids by this kind.
	 */
	override reuse(typeId: number): void {
		this.typeId = typeId;
	}

	override onLoad(): void {
		if (this.toggles.length === 0) this.toggles = this.getComponentsInChildren(UITeasureDetailToggle);
		// The id is read when the event comes, because onEnable hands the ids out later and
		// changes them for another kind.
		for (const item of this.toggles) item.node.on("toggle", () => this.choose(item.treasureId), this);
		for (const label of this.tokenLabel) label.setFormatFunc((amount) => NumberPlus.format(amount));
		this.enHanceBtn.node.on("click", this.enhance, this);
		this.equipBtn.node.on("click", this.equip, this);
		const { guide } = neighbours;
		guide.pointAt(SpecialGuideEnum.TouchTreasureItem, this.toggles[0]!.node);
		guide.pointAt(SpecialGuideEnum.TouchBuyTreasure, this.enHanceBtn.node, {
			isReady: () => MgrTeasure.Instance.buyEnable(this.currTreasureId),
		});
		guide.pointAt(SpecialGuideEnum.TouchTreasureEquip, this.equipBtn.node, {
			isReady: () => MgrTeasure.Instance.getIsUnlockTeasure(this.currTreasureId),
		});
	}

	override onEnable(): void {
		// Ids and toggles are matched by position, so a kind with more ids than there are toggles
		// throws in the loop.
		const ids = TeasureCfg.Instance.getTypeIds(this.typeId)!;
		for (const [index, treasureId] of ids.entries()) {
			const item = this.toggles[index]!;
			item.treasureId = treasureId;
			item.badge.ids = [treasureId];
			item.setIcon(TeasureCfg.Instance.get(treasureId)!.icon);
		}
		// indexOf gives -1 when none of the kind is worn, and Math.max turns that into the first
		// toggle. With ids 5, 6, 7, 8 and 7 worn, the index is 2. The toggles must have their ids
		// by now, since the toggle handler reads them.
		this.toggles[Math.max(0, ids.indexOf(this.wornId))]!.toggle.check();
		upToDate(this, this.refreshToggles);
		for (const [index, coin] of PLUNDER_COINS.entries()) countAsset(this.tokenLabel[index]!, coin, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private get wornId(): number {
		return TreasureData.Instance.getEquip(this.typeId);
	}

	private refreshToggles(): void {
		for (const item of this.toggles) {
			item.setEquipState(item.treasureId === this.wornId);
			item.setOwned(TreasureData.Instance.getData(item.treasureId) !== undefined);
		}
	}

	private choose(treasureId: number): void {
		this.currTreasureId = treasureId;
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const { icon, name, desc, effectValue, ownedAtk, ownedHp, maxLevel } = TeasureCfg.Instance.get(
			this.currTreasureId,
		)!;
		const treasure = TreasureData.Instance.getData(this.currTreasureId);
		const color = treasure ? COLOR_WHITE : COLOR_GRAY;
		this.typeName.string = textOf(TREASURE_TYPE_NAME(this.typeId));
		this.itemName.string = textOf(name);
		this.setIcon(icon);
		this.iconSprite!.node.color = color;
		this.lvLabel.string = treasure ? `LV ${treasure.level}` : textOf("item_unowned");
		this.lvLabel.node.color = color;
		// What isn't owned shows the values of the table. An owned value of 0 is kept by ??, where
		// || would replace it.
		this.effectLabel.string = textOf(desc, { value: treasure?.effectValue ?? effectValue });
		this.showEffects([
			["desc_ATK", treasure?.propValueAtk ?? ownedAtk],
			["desc_HP", treasure?.propValueHp ?? ownedHp],
		]);
		// An unowned treasure counts as level 0. With a maxLevel of 10, level 9 still shows goal
		// and price, and level 10 hides them.
		const isComplete = (treasure?.level ?? 0) >= maxLevel;
		this.goalLabel.string = isComplete
			? ""
			: textOf("treasure_goal", { level: maxLevel, times: GameConst.TREASURE_TIMES });
		// Set before showPrice, which reads this flag to tell whether there is a price to show.
		this.materialNode.active = !isComplete;
		this.showPrice();
		this.enHanceBtn.node.active = !isComplete;
		this.enHanceLabel.string = textOf(treasure ? "title_enhance" : "treasure_buy");
		this.materialLabel.string = textOf(treasure ? "intensify_material" : "treasure_material");
		this.equipBtn.node.active = treasure !== undefined;
		this.equipStatusLabel.string = textOf(this.currTreasureId === this.wornId ? "btn_remove" : "btn_equip");
	}

	private showEffects(effects: readonly (readonly [text: string, value: string | number])[]): void {
		const rows = rowsFor(this.effectLayout, this.effectPrefab, effects.length);
		for (const [index, [textId, value]] of effects.entries()) {
			// The bar marks where the value begins, so that label and value can be shown apart:
			// "ATK +" with a value of 50 becomes "ATK +|50" and splits into "ATK +" and "50". The
			// text needs to hold the value and no bar of its own.
			const [before, after] = textOf(textId, { value: `|${value}` }).split("|");
			rows[index]!.getComponent(TeasureEffectItem)!.showItem(before!, after!);
		}
	}

	private showPrice(): void {
		if (!this.materialNode.active) return; // complete
		const price = MgrTeasure.Instance.getPrice(this.currTreasureId);
		const missing = price.find(([item, amount]) => !canAfford(item, amount));
		// Called with false too, when everything can be paid. Otherwise only the first item that
		// falls short is named.
		shutButton(this.enHanceBtn, "dear", !!missing, missing && shortOf(missing[0]));
		const rows = rowsFor(this.materialLayout, this.materialPrefab, price.length);
		for (const [index, [item, amount]] of price.entries()) {
			rows[index]!.getComponent(TeasureMaterialItem)!.showItem(item, amount);
		}
	}

	private enhance(): void {
		const treasures = MgrTeasure.Instance;
		const { currTreasureId } = this;
		// Price and ownership are read before the deal, because afterwards a treasure just bought
		// would count as owned and be reported as raised.
		const price = treasures.getPrice(currTreasureId);
		const isOwned = treasures.getIsUnlockTeasure(currTreasureId);
		const isDone = isOwned ? treasures.lvUp(currTreasureId) : treasures.buyTreasure(currTreasureId);
		if (!isDone) return;
		this.enHanceBtn.isOnce = !isOwned; // who has just bought it doesn't raise it with a second quick tap
		const reports = AnalyticsManager.getInstance();
		if (isOwned) {
			const { level } = TreasureData.Instance.getData(currTreasureId)!;
			reports.reportUpTreasure({ ...this.reportOf(price), Precious_Level: level });
		} else {
			const count = TreasureData.Instance.getTreasureCount();
			reports.reportBuyTreasure({ ...this.reportOf(price), Precious_FInd_Num: count });
		}
	}

	private equip(): void {
		const { currTreasureId } = this;
		if (currTreasureId === this.wornId) MgrTeasure.Instance.unEquip(currTreasureId);
		else MgrTeasure.Instance.equip(currTreasureId);
		globalEvents.emit(GlobalEvent.TreasureEquip);
	}

	/**
	 * Writes pairs joined by commas: a price of 500 of item 3 and 20 of item 4 becomes
	 * "3|500,4|20". The coins held are read at the call, which enhance makes after the deal.
	 */
	private reportOf(price: Price) {
		return {
			Precious_ID: this.currTreasureId,
			Precious_Type: String(this.typeId),
			PreciousCoin_Cost: price.map(([item, amount]) => `${item}|${NumberPlus.decode(amount)}`).join(","),
			PreciousCoin_Num: PLUNDER_COINS.map((coin) => `${coin}|${UserData.Instance.getItem(coin)}`).join(","),
		};
	}
}

/** As many rows as there are entries; others are hidden until they are wanted again. */
function rowsFor({ node }: Layout, prefab: Prefab, count: number): readonly Node[] {
	// Rows are added but not removed: with 3 children and a count of 2, the third is hidden. The
	// result can therefore be longer than count, and callers index it by their own entries.
	while (node.children.length < count) node.addChild(instantiate(prefab));
	for (const [index, row] of node.children.entries()) row.active = index < count;
	return node.children;
}
