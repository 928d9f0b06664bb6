import {
	ASSET_TYPE,
	assetItemChange,
	GlobalEvent,
	Language,
	MgrUi,
	NumberPlus,
	SpecialGuideEnum,
	textOf,
	UIPrefabs,
} from "../../core";
import { type Button, component, globalEvents, type Label } from "../../engine";
import { neighbours, RELIC_TOTAL_COUNT, RelicData, UserData } from "../../player";
import { RelicCfg, RelicCostCfg } from "../../tables";
import { busyWhile, showPrice, Toast, UIBase } from "../../ui";
import { MgrRelic } from "../MgrRelic";
import { UIRelicTypeItem } from "./UIRelicTypeItem";

const { Fork } = ASSET_TYPE;

/** The house of relics: what is worn of each kind, and the fork that finds the next one. */
@component("UIRelicPageView")
export class UIRelicPageView extends UIBase {
	forkCountLabel!: Label;
	forkCostLabel!: Label;
	foundCntLabel!: Label;
	btnCollection!: Button;
	btnFindRelic!: Button;

	private readonly typeItems = new Map<number, UIRelicTypeItem>();

	override onLoad(): void {
		for (const [index, item] of this.getComponentsInChildren(UIRelicTypeItem).entries()) {
			item.typeId = index + 1;
			this.typeItems.set(item.typeId, item);
			item.node.on("click", () => openType(item.typeId), this);
		}
		this.btnCollection.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.RelicCollectionView), this);
		this.btnFindRelic.node.on("click", this.find, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchSearchRelicButton, this.btnFindRelic.node);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchRelicIcon, this.typeItems.get(1)!.node);
	}

	override onEnable(): void {
		this.showForks();
		this.showFound();
		for (const item of this.typeItems.values()) item.refresh();
		globalEvents.on(assetItemChange(Fork), this.showForks, this);
		globalEvents.on(GlobalEvent.RelicEquipedChange, this.refreshTypeOf, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private find(): void {
		const relicId = MgrRelic.Instance.findRelic();
		if (relicId < 0) return;
		this.refreshTypeOf(relicId);
		void busyWhile(this.btnFindRelic.node, MgrUi.Instance.openViewAsync(UIPrefabs.RelicFindResult, { data: relicId }));
		this.showFound();
	}

	private refreshTypeOf(relicId: number): void {
		this.typeItems.get(RelicCfg.Instance.getType(relicId))?.refresh();
	}

	/** Forks that come while the page is open may be enough for the next find. */
	private showForks(): void {
		this.forkCountLabel.string = NumberPlus.format(UserData.Instance.getItem(Fork));
		showPrice(this.btnFindRelic, this.forkCostLabel, MgrRelic.Instance.findEnable());
	}

	private showFound(): void {
		const found = RelicData.Instance.getRelicCount();
		const isComplete = found >= RELIC_TOTAL_COUNT;
		this.foundCntLabel.string = `${textOf("discovered_relic")}:${found}/${RELIC_TOTAL_COUNT}`;
		this.btnFindRelic.node.active = !isComplete;
		if (!isComplete) this.forkCostLabel.string = NumberPlus.format(RelicCostCfg.Instance.get(found)!.cost);
		this.showForks();
	}
}

function openType(type: number): void {
	if (MgrRelic.Instance.isUnlockType(type))
		void MgrUi.Instance.openViewAsync(UIPrefabs.RelicDetailView, { data: type });
	else Toast.tip(Language.Instance.getLangByID("You do not own this type of relic."));
}
