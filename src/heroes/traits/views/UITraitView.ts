/*
 * Runs the trait page: the points, the price of a roll, the roll itself and a video that pays
 * points. onLoad wires the buttons, while onEnable hands refreshPoints to upToDate; it paints
 * points, price and video button together from current data. A tap on the roll button leads to
 * change, through a question first if a precious trait is at risk, and the result list is told to
 * reveal if MgrTrait accepts the request.
 */
import { ASSET_TYPE, GameConst, Language, MgrUi, SpecialGuideEnum, UIPrefabs, upToDate } from "../../../core";
import { type Button, Component, component, type Label } from "../../../engine";
import { AD_TYPE, VideoType } from "../../../platform";
import { neighbours, UserData } from "../../../player";
import { Alert, showPrice, shutButton } from "../../../ui";
import { type DailyOffer, offerDaily, showVideosLeft } from "../../views/videosLeft";
import { MgrTrait } from "../MgrTrait";
import type { UITraitKindLevelList } from "./UITraitKindLevelList";
import type { UITraitResultList } from "./UITraitResultList";

const pointVideo: DailyOffer = {
	ad: VideoType.AdTrait,
	counter: AD_TYPE.Tailt,
	// Functions, so that the constants are read when asked for and not when this module loads.
	limit: () => GameConst.TRAIT_AD_NUMBER,
	worth: () => GameConst.TRAIT_AD_GET_NUMBER,
	pay: () => MgrTrait.Instance.payForVideo(),
};

/** Five random traits, to be rolled anew until the player likes them. */
@component("UITraitView")
export class UITraitView extends Component {
	traitCountLabel!: Label;
	resultList!: UITraitResultList;
	kindList!: UITraitKindLevelList;
	costLabel!: Label;
	btnEffect!: Button;
	btnRule!: Button;
	btnChange!: Button;
	btnTailtAd!: Button;

	override onLoad(): void {
		this.btnChange.node.on("click", this.onClickChange, this);
		this.btnEffect.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.TraitSetEffectView), this);
		this.btnRule.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.TraitRuleView), this);
		offerDaily(this.btnTailtAd, pointVideo);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchChangButton, this.btnChange.node);
	}

	override onEnable(): void {
		upToDate(this, this.refreshPoints);
	}

	private get points(): number {
		// Whole points: the stored amount is cut towards zero, so 12.7 gives 12.
		return Math.trunc(Number(UserData.Instance.getItem(ASSET_TYPE.Tailt)));
	}

	private refreshPoints(): void {
		this.traitCountLabel.string = String(this.points);
		this.refreshCost();
		this.btnTailtAd.node.active = this.points <= GameConst.TRAIT_MIN_NUMBER_AD;
		showVideosLeft(this.btnTailtAd, pointVideo);
	}

	private refreshCost(): void {
		const cost = MgrTrait.Instance.getCost();
		this.costLabel.string = String(cost);
		// The price is 0 when all slots are kept and nothing is left to roll; the button is then
		// shut.
		shutButton(this.btnChange, "locked", cost === 0);
		showPrice(this.btnChange, this.costLabel, this.points >= cost);
	}

	private onClickChange(): void {
		if (!MgrTrait.Instance.isPreciousAtRisk()) {
			this.change();
			return;
		}
		const question = Alert.open(Language.Instance.getLangByID("trait change tips"));
		// Refusing has no callback, so nothing is rolled and nothing is spent.
		question.cancel();
		question.confirm(() => this.change());
	}

	private change(): void {
		if (MgrTrait.Instance.requestChange()) this.resultList.reveal();
	}
}
