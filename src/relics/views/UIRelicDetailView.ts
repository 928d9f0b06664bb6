/*
 * Shows the relics of one kind behind a row of toggles, with the effect, level, price and buttons
 * of the picked one. The kind has to arrive through reuse() before onEnable deals the relic ids
 * out to the toggles and checks one of them. The toggle's event then leads through choose() to
 * refresh(), which draws the panel. Only the kind and the picked id are kept here; levels, the
 * worn relic and the forks are read afresh at each drawing, and changes go through MgrRelic.
 */
import {
	ASSET_TYPE,
	COLOR_GRAY,
	COLOR_WHITE,
	Language,
	NumberPlus,
	RELIC_TYPE_NAME,
	SpecialGuideEnum,
	textOf,
	upToDate,
} from "../../core";
import { type Button, component, type Label } from "../../engine";
import { neighbours, RelicData, UserData } from "../../player";
import { PropCfg, RelicCfg, RelicLevelCfg } from "../../tables";
import { IUIItem, showPrice, shutButton } from "../../ui";
import { MgrRelic } from "../MgrRelic";
import { UIRelicDetailToggle } from "./collectibles";

/** The four relics of a kind: what they do, and which one is worn. */
@component("UIRelicDetailView")
export class UIRelicDetailView extends IUIItem {
	titleLabel!: Label;
	forkCountLabel!: Label;
	levelLabel!: Label;
	nameLabel!: Label;
	descLabel!: Label;
	/** The attributes that it raises, and by how much. */
	ownedPropLabel!: Label;
	ownedValueLabel!: Label;
	/** What the last level will make of it. */
	goalLabel!: Label;
	/** Of the next level. */
	priceLabel!: Label;
	btnEnhance!: Button;
	btnEquip!: Button;
	equipStatusLabel!: Label;
	toggles: UIRelicDetailToggle[] = [];

	typeId = 1;
	/**
	 * Set by choose() alone; the buttons and every drawing method work on this id.
	 */
	currRelicId = 0;

	override reuse(typeId: number): void {
		this.typeId = typeId;
	}

	override onLoad(): void {
		if (this.toggles.length === 0) this.toggles = this.getComponentsInChildren(UIRelicDetailToggle);
		// The id is read when the event comes, not now: onEnable assigns the ids later, and
		// assigns others when the view is reused for another kind.
		for (const item of this.toggles) item.node.on("toggle", () => this.choose(item.relicId), this);
		this.btnEnhance.node.on("click", this.enhance, this);
		this.btnEquip.node.on("click", () => MgrRelic.Instance.equip(this.currRelicId), this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchRelicEquipButton, this.btnEquip.node, {
			isReady: () => RelicData.Instance.getData(this.currRelicId) !== undefined,
		});
	}

	override onEnable(): void {
		this.titleLabel.string = Language.Instance.getLangByID(RELIC_TYPE_NAME(this.typeId));
		const ids = RelicCfg.Instance.getTypeIds(this.typeId);
		for (const [index, relicId] of ids.entries()) {
			// Pairs by position, so there must be at least as many toggles as the kind has relics.
			const item = this.toggles[index]!;
			item.relicId = relicId;
			item.badge.ids = [relicId];
			item.setIcon(RelicCfg.Instance.get(relicId)!.icon);
		}
		// The worn relic comes first; with none worn, the first owned one in table order. If the
		// ids are 5, 6, 7, 8 and only 7 is owned but not worn, the index is 2. One of them has to
		// be owned or worn for the next line.
		const first = ids.findIndex((id) => (this.wornId > 0 ? id === this.wornId : RelicData.Instance.getData(id)));
		// Nothing but the toggle's event calls choose(), so the first relic is picked through its
		// toggle rather than by setting currRelicId.
		this.toggles[first]!.toggle.check();
		upToDate(this, this.refreshToggles);
	}

	private get wornId(): number {
		return RelicData.Instance.getEquip(this.typeId);
	}

	private refreshToggles(): void {
		for (const item of this.toggles) {
			const isOwned = RelicData.Instance.getData(item.relicId) !== undefined;
			item.setEquipStatus(item.relicId === this.wornId);
			item.setOwned(isOwned);
			if (isOwned) neighbours.guide.pointAt(SpecialGuideEnum.TouchRelicItem, item.node);
		}
	}

	private choose(relicId: number): void {
		this.currRelicId = relicId;
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const language = Language.Instance;
		const { icon, name, props } = RelicCfg.Instance.get(this.currRelicId)!;
		const isOwned = RelicData.Instance.getData(this.currRelicId) !== undefined;
		const isWorn = this.currRelicId === this.wornId;
		this.setIcon(icon);
		this.iconSprite!.node.color = isOwned ? COLOR_WHITE : COLOR_GRAY;
		this.nameLabel.string = language.getLangByID(name);
		this.ownedPropLabel.string = props.map((prop) => language.getLangByID(PropCfg.Instance.get(prop)!.name)).join("&");
		this.equipStatusLabel.string = language.getLangByID(isWorn ? "item_equiped" : "btn_equip");
		// Shut for a relic that is not owned and for the one already worn, so the button only ever
		// equips something new.
		shutButton(this.btnEquip, "over", !isOwned || isWorn);
		this.showLevel();
	}

	/** All that grows with the level. */
	private showLevel(): void {
		const { maxLevel, desc, effectValue, owned } = RelicCfg.Instance.get(this.currRelicId)!;
		const relic = RelicData.Instance.getData(this.currRelicId);
		this.levelLabel.string = relic ? `LV ${relic.level}` : Language.Instance.getLangByID("item_unowned");
		this.levelLabel.node.color = relic ? COLOR_WHITE : COLOR_GRAY;
		// An unowned relic has no values of its own, so the table's stand in for them, here and in
		// the line below.
		this.descLabel.string = textOf(desc, { value: relic?.effectValue ?? effectValue });
		this.ownedValueLabel.string = `+${NumberPlus.format(relic?.propValue ?? owned)}%`;
		// Without a relic this compares undefined with a number and is false, so an unowned relic
		// still shows its goal and a shut button.
		const isComplete = relic?.level === maxLevel;
		// Builds the data of this relic at its last level just to read the value, which works for
		// unowned relics too.
		const { propValue } = RelicData.Instance.createData(this.currRelicId, maxLevel);
		this.goalLabel.string = isComplete
			? ""
			: textOf("relic_goal", { level: maxLevel, value: NumberPlus.format(propValue) });
		this.btnEnhance.node.active = !isComplete;
		shutButton(this.btnEnhance, "over", !relic);
		this.showPrice();
	}

	private showPrice(): void {
		const forks = UserData.Instance.getItem(ASSET_TYPE.Fork);
		this.forkCountLabel.string = NumberPlus.format(forks);
		// An unowned relic is priced as if it were at level 1.
		const level = RelicData.Instance.getData(this.currRelicId)?.level ?? 1;
		// The last level has no next one to pay for. With a maxLevel of 10, level 9 still gets a
		// price and level 10 stops here; the old text does no harm, as showLevel() has hidden the
		// button.
		if (level >= RelicCfg.Instance.get(this.currRelicId)!.maxLevel) return;
		const price = RelicLevelCfg.Instance.getCost(this.typeId, level);
		this.priceLabel.string = NumberPlus.format(price);
		// The imported function, not this method.
		showPrice(this.btnEnhance, this.priceLabel, NumberPlus.compare(forks, price));
	}

	private enhance(): void {
		if (MgrRelic.Instance.lvupEnable(this.currRelicId)) MgrRelic.Instance.lvup(this.currRelicId);
	}
}
