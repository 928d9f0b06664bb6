import { ASSET_TYPE, GameConst, GlobalEvent, Language, MgrBase } from "../../core";
import { component, globalEvents } from "../../engine";
import { AD_TYPE, MgrAds } from "../../platform";
import { AssetGetType, AssetUseType, TRAIT_SLOT_COUNT, TraitData, type TraitSlot, UserData } from "../../player";
import { TraitCfg, TraitCostCfg } from "../../tables";
import { Toast } from "../../ui";

/** From this grade on nobody wants to lose a trait by mistake: S and SS. */
const PRECIOUS_GRADE = 7;

/** Lets the player roll the traits anew that he doesn't keep. The slots themselves are `TraitData`. */
@component("MgrTrait")
export class MgrTrait extends MgrBase {
	declare static Instance: MgrTrait;

	override load(): void {
		TraitData.Instance.load();
	}

	override initLoadData(): void {
		TraitData.Instance.init();
	}

	getLockCnt(): number {
		return slots().filter(({ lock }) => lock).length;
	}

	getChangeEnable(): boolean {
		return this.getLockCnt() < TRAIT_SLOT_COUNT;
	}

	/** The price of a re-roll; 0 when there is nothing to roll. */
	getCost(): number {
		return this.getChangeEnable() ? TraitCostCfg.Instance.get(this.getLockCnt())!.cost : 0;
	}

	/** Keeps a trait through re-rolls, or lets it go. Answers whether it is kept; empty slots never are. */
	changeLockStatus(index: number): boolean {
		const slot = TraitData.Instance.getSlotData(index);
		if (slot.id < 0) return slot.lock;
		TraitData.Instance.toggleLock(index);
		globalEvents.emit(GlobalEvent.TraitSlotLockStatusChange);
		return slot.lock;
	}

	/** Whether a re-roll would take something away that hardly ever comes. */
	isPreciousAtRisk(): boolean {
		return slots().some(({ id, lock }) => !lock && (TraitCfg.Instance.get(id)?.quality ?? 0) >= PRECIOUS_GRADE);
	}

	/** Pays, and rolls every slot anew that isn't locked. Answers whether it did. */
	requestChange(): boolean {
		const cost = this.getCost();
		if (cost === 0) return false;
		if (!UserData.Instance.subItem(ASSET_TYPE.Tailt, cost, { type: AssetUseType.Mastery })) {
			Toast.tip(Language.Instance.getLangByID("Not enough Trait"));
			return false;
		}
		TraitData.Instance.change();
		return true;
	}

	/** Adds the points for a video that was seen. */
	payForVideo(): void {
		MgrAds.Instance.addTodayTimes(AD_TYPE.Tailt);
		UserData.Instance.addItem(ASSET_TYPE.Tailt, GameConst.TRAIT_AD_GET_NUMBER, { type: AssetGetType.Trait });
	}
}

function slots(): Readonly<TraitSlot>[] {
	return Array.from({ length: TRAIT_SLOT_COUNT }, (_, index) => TraitData.Instance.getSlotData(index));
}
