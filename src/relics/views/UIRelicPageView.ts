/*
 * Runs the house of relics: a tap on a room opens the details of its kind, and the button below
 * spends forks to find a relic. The rooms draw themselves; this view only numbers them and keeps
 * the counts and the price. MgrRelic decides whether a kind is open and which relic is found, and
 * the found id is passed on to the result view.
 */
import { ASSET_TYPE, Language, MgrUi, NumberPlus, SpecialGuideEnum, textOf, UIPrefabs, upToDate } from "../../core";
import { type Button, Component, component, type Label } from "../../engine";
import { neighbours, RELIC_TOTAL_COUNT, RelicData, UserData } from "../../player";
import { RelicCostCfg } from "../../tables";
import { busyWhile, showPrice, Toast } from "../../ui";
import { MgrRelic } from "../MgrRelic";
import { UIRelicTypeItem } from "./UIRelicTypeItem";

/** The house of relics: what is worn of each kind, and the fork that finds the next one. */
@component("UIRelicPageView")
export class UIRelicPageView extends Component {
	forkCountLabel!: Label;
	forkCostLabel!: Label;
	foundCntLabel!: Label;
	btnCollection!: Button;
	btnFindRelic!: Button;

	override onLoad(): void {
		const rooms = this.getComponentsInChildren(UIRelicTypeItem);
		// Kinds count from 1 and follow the order of the nodes, so the first room is kind 1.
		for (const [index, item] of rooms.entries()) {
			item.typeId = index + 1;
			item.node.on("click", () => openType(item.typeId), this);
		}
		this.btnCollection.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.RelicCollectionView), this);
		this.btnFindRelic.node.on("click", this.find, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchSearchRelicButton, this.btnFindRelic.node);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchRelicIcon, rooms[0]!.node);
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	private find(): void {
		const relicId = MgrRelic.Instance.findRelic();
		// A negative id means that no relic was found, so there is nothing to show.
		if (relicId < 0) return;
		// Holds the button busy until the result view has opened, so a second tap can't find
		// another relic meanwhile.
		void busyWhile(this.btnFindRelic.node, MgrUi.Instance.openViewAsync(UIPrefabs.RelicFindResult, { data: relicId }));
	}

	private refresh(): void {
		const found = RelicData.Instance.getRelicCount();
		const isComplete = found >= RELIC_TOTAL_COUNT;
		this.foundCntLabel.string = `${textOf("discovered_relic")}:${found}/${RELIC_TOTAL_COUNT}`;
		this.btnFindRelic.node.active = !isComplete;
		// The price depends on how many are found already: with 3 found, row 3 is read. When all
		// are found the button is hidden, and no row is looked up.
		if (!isComplete) this.forkCostLabel.string = NumberPlus.format(RelicCostCfg.Instance.get(found)!.cost);
		this.forkCountLabel.string = NumberPlus.format(UserData.Instance.getItem(ASSET_TYPE.Fork));
		showPrice(this.btnFindRelic, this.forkCostLabel, MgrRelic.Instance.findEnable());
	}
}

function openType(type: number): void {
	if (MgrRelic.Instance.isUnlockType(type))
		void MgrUi.Instance.openViewAsync(UIPrefabs.RelicDetailView, { data: type });
	else Toast.tip(Language.Instance.getLangByID("You do not own this type of relic."));
}
