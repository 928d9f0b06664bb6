import {
	ASSET_TYPE,
	assetItemChange,
	COLOR_GRAY,
	COLOR_WHITE,
	Language,
	NumberPlus,
	RELIC_TYPE_NAME,
	SpecialGuideEnum,
	textOf,
} from "../../core";
import { type Button, component, globalEvents, type Label } from "../../engine";
import { neighbours, RelicData, UserData } from "../../player";
import { PropCfg, RelicCfg, RelicLevelCfg } from "../../tables";
import { IUIItem, showPrice, shutButton } from "../../ui";
import { MgrRelic } from "../MgrRelic";
import { UIRelicDetailToggle } from "./collectibles";

const { Fork } = ASSET_TYPE;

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
	currRelicId = 0;
	private readonly idToToggles = new Map<number, UIRelicDetailToggle>();

	override reuse(typeId: number): void {
		this.typeId = typeId;
	}

	override onLoad(): void {
		if (this.toggles.length === 0) this.toggles = this.getComponentsInChildren(UIRelicDetailToggle);
		for (const item of this.toggles) item.node.on("toggle", () => this.choose(item.relicId), this);
		this.btnEnhance.node.on("click", this.enhance, this);
		this.btnEquip.node.on("click", this.equip, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchRelicEquipButton, this.btnEquip.node, {
			isReady: () => RelicData.Instance.getData(this.currRelicId) !== undefined,
		});
	}

	override onEnable(): void {
		this.titleLabel.string = Language.Instance.getLangByID(RELIC_TYPE_NAME(this.typeId));
		this.refreshToggles();
		const owned = RelicCfg.Instance.getTypeIds(this.typeId).filter((id) => RelicData.Instance.getData(id));
		this.currRelicId = this.wornId > 0 ? this.wornId : owned[0]!;
		this.idToToggles.get(this.currRelicId)!.toggle.isChecked = true;
		this.refresh();
		this.showForks();
		globalEvents.on(assetItemChange(Fork), this.showForks, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private get wornId(): number {
		return RelicData.Instance.getEquip(this.typeId);
	}

	private refreshToggles(): void {
		this.idToToggles.clear();
		for (const [index, relicId] of RelicCfg.Instance.getTypeIds(this.typeId).entries()) {
			const item = this.toggles[index]!;
			const isOwned = RelicData.Instance.getData(relicId) !== undefined;
			item.relicId = relicId;
			item.badge.ids = [relicId];
			item.setIcon(RelicCfg.Instance.get(relicId)!.icon);
			item.setEquipStatus(relicId === this.wornId);
			item.setOwned(isOwned);
			this.idToToggles.set(relicId, item);
			if (isOwned) neighbours.guide.pointAt(SpecialGuideEnum.TouchRelicItem, item.node);
		}
	}

	private choose(relicId: number): void {
		this.currRelicId = relicId;
		this.refresh();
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
		shutButton(this.btnEquip, "over", !isOwned || isWorn);
		this.showLevel();
	}

	/** All that grows with the level. */
	private showLevel(): void {
		const { maxLevel, desc, effectValue, owned } = RelicCfg.Instance.get(this.currRelicId)!;
		const relic = RelicData.Instance.getData(this.currRelicId);
		this.levelLabel.string = relic ? `LV ${relic.level}` : Language.Instance.getLangByID("item_unowned");
		this.levelLabel.node.color = relic ? COLOR_WHITE : COLOR_GRAY;
		this.descLabel.string = textOf(desc, { value: relic?.effectValue ?? effectValue });
		this.ownedValueLabel.string = `+${NumberPlus.format(relic?.propValue ?? owned)}%`;
		const isComplete = relic?.level === maxLevel;
		const { propValue } = RelicData.Instance.createData(this.currRelicId, maxLevel);
		this.goalLabel.string = isComplete
			? ""
			: textOf("relic_goal", { level: maxLevel, value: NumberPlus.format(propValue) });
		this.btnEnhance.node.active = !isComplete;
		shutButton(this.btnEnhance, "over", !relic);
		this.showPrice();
	}

	private showPrice(): void {
		const level = RelicData.Instance.getData(this.currRelicId)?.level ?? 1;
		if (level >= RelicCfg.Instance.get(this.currRelicId)!.maxLevel) return;
		const price = RelicLevelCfg.Instance.getCost(this.typeId, level);
		const isAffordable = NumberPlus.compare(UserData.Instance.getItem(Fork), price);
		this.priceLabel.string = NumberPlus.format(price);
		showPrice(this.btnEnhance, this.priceLabel, isAffordable);
	}

	private showForks(): void {
		this.forkCountLabel.string = NumberPlus.format(UserData.Instance.getItem(Fork));
		this.showPrice();
	}

	private enhance(): void {
		const relics = MgrRelic.Instance;
		if (relics.lvupEnable(this.currRelicId) && relics.lvup(this.currRelicId)) this.showLevel();
	}

	private equip(): void {
		const previous = this.wornId;
		if (!MgrRelic.Instance.equip(this.currRelicId)) return;
		this.idToToggles.get(previous)?.setEquipStatus(false);
		this.idToToggles.get(this.currRelicId)!.setEquipStatus(true);
		this.refresh();
	}
}
