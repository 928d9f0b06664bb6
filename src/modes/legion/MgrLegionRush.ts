import {
	GAME_LEVEL_TYPE,
	GlobalEvent,
	LegionHeroRingAddType,
	LegionUpType,
	MgrBase,
	QUEST_ACTIVE_ID,
	Utils,
} from "../../core";
import { component, globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { HeroData, PropAddation, UserData } from "../../player";
import { LegionHeroCfg, type LegionOffer, LegionRandCfg, LegionWaveCfg } from "../../tables";
import { MgrLevel } from "../levels/MgrLevel";
import { neighbours, type ParadeRing } from "../neighbours";

const { LegionRush } = GAME_LEVEL_TYPE;
const NO_RING = -1;
const FIRST_QUALITY = 2;
const HIGHEST_QUALITY = 7;

/** The boon that was chosen for a wave. */
export interface LegionChoice {
	readonly waveData: LegionOffer;
	/** Captain and members; only the first choice of a parade knows it. */
	readonly heroNum?: number;
}

/** The boons on offer before a wave. */
export interface LegionDraw {
	readonly ids: readonly number[];
	/** 2 for a wave of strong enemies. */
	readonly waveType: number;
}

interface Bonus {
	readonly upType: LegionUpType;
	readonly addation: PropAddation;
}

/**
 * What a parade has come to so far: the boon of the wave, the ring it makes, and what its boons add to the player until
 * it ends. Only the ring outlives it, and the save knows of nothing else.
 */
@component("MgrLegionRush")
export class MgrLegionRush extends MgrBase {
	declare static Instance: MgrLegionRush;

	private curWaveData: LegionChoice | null = null;
	private curRingId = NO_RING;
	private addations: Bonus[] = [];
	private refreshAdCount = 0;

	override load(): void {}
	override initLoadData(): void {}

	// The choice of the wave

	/** Draws the boons for a wave, counted from 1, but never the excluded one. */
	getRandomProps(wave: number, excludedId: number): LegionDraw {
		const { waveType, propNum } = LegionWaveCfg.Instance.get(wave)!;
		const boons = LegionRandCfg.Instance;
		const isPolished = this.getRing()?.quality === HIGHEST_QUALITY;
		const ids = isPolished ? boons.getDataWithOutAddLevelProp() : Object.keys(boons.cfg);
		const candidates = ids.map(Number).filter((id) => id !== excludedId);
		const drawn = Array.from({ length: Math.min(propNum, candidates.length) }, () => {
			const id = Utils.getElementByWeight(candidates, (id) => boons.get(id)!.propWeight)!;
			candidates.splice(candidates.indexOf(id), 1);
			return id;
		});
		return { ids: drawn, waveType };
	}

	getCurWaveData(): LegionChoice | null {
		return this.curWaveData;
	}

	setCurWaveData(choice: LegionChoice | null): void {
		this.curWaveData = choice;
	}

	/** Videos that were watched for other boons before this wave. */
	getAdsCount(): number {
		return this.refreshAdCount;
	}

	addAdsCount(count: number): void {
		this.refreshAdCount += count;
	}

	clearAdsCount(): void {
		this.refreshAdCount = 0;
	}

	// The ring of the parade

	/** −1 until a boon has made one. */
	getCurRingId(): number {
		return this.curRingId;
	}

	setCurRingId(ringId: number): void {
		this.curRingId = ringId;
	}

	getRing(): ParadeRing | null {
		return neighbours.rings.getRingData(this.curRingId);
	}

	/** Lets a boon take effect. The first one makes the ring, and only now the parade costs its key. */
	makeRing(offer: LegionOffer, heroNum: number): void {
		if (this.curRingId === NO_RING) this.createRing(heroNum);
		const { rings } = neighbours;
		if (offer.propId === 0) {
			this.curRingId = rings.lvUpRingQuality(this.curRingId);
			// Now it stands for the ring it has made, so that the next draw may offer the same boon again.
			offer.id = this.curRingId;
		} else if (offer.upType === LegionUpType.Ring) {
			rings.addRingProp(this.curRingId, { propId: offer.propId, value: offer.upNumValue });
		}
		this.setAddation(offer);
	}

	// What boons add to the player

	/** Adds a boon's attribute until the parade ends. */
	setAddation(offer: LegionOffer | null): void {
		if (!offer?.propId) return;
		const { propId, upType, upNumValue } = offer;
		let addation = this.getAddation(propId);
		if (!addation) {
			addation = new PropAddation().setProp(propId);
			this.addations.push({ upType, addation });
		}
		addation.value = String(Math.trunc(Number(addation.value)) + upNumValue);
		addation.active();
	}

	getAddation(propId: number): PropAddation | null {
		return this.addations.find(({ addation }) => addation.prop === propId)?.addation ?? null;
	}

	getAddationByType(type: LegionUpType): PropAddation[] {
		return this.addations.filter(({ upType }) => upType === type).map(({ addation }) => addation);
	}

	disableAllAddation(): void {
		for (const { addation } of this.addations) addation.disable();
		this.addations = [];
	}

	/** Forgets the parade. Its ring is in the bag already. */
	exit(): void {
		this.curWaveData = null;
		this.clearAdsCount();
		this.curRingId = NO_RING;
		this.disableAllAddation();
	}

	// Reports

	reportRushChoseProp(wave: number): void {
		const { id, propId, upNumValue, upType, isPowerEnemy } = this.curWaveData!.waveData;
		AnalyticsManager.getInstance().reportLegionRush_Choose({
			LegionRush_Level: MgrLevel.Instance.getCurDifficulty(LegionRush),
			LegionRush_Num: HeroData.Instance.battleMembers.length + 1,
			LegionRush_Wave: wave,
			LegionRand_Id: id,
			LegionRush_PropId: propId,
			LegionRush_UpNum: upNumValue,
			LegionRush_UpType: upType,
			LegionRush_IsBoss: isPowerEnemy,
		});
	}

	/** `difficulty` is the one that was played: winning may have raised it. */
	reportRushGetRing(wave: number, difficulty: number): void {
		const ring = this.getRing()!;
		AnalyticsManager.getInstance().reportLegionRush_GetRing({
			LegionRush_Level: difficulty,
			LegionRush_Wave: wave,
			LegionRush_Prop: neighbours.rings.getPropListString(ring.id),
			LegionRush_RingLevel: ring.ringLevel,
			LegionRush_Quality: ring.quality,
		});
	}

	private createRing(heroNum: number): void {
		const levels = MgrLevel.Instance;
		const difficulty = levels.getCurDifficulty(LegionRush);
		const { id } = neighbours.rings.createRing({
			ringLevel: difficulty + LegionHeroCfg.Instance.getTotalAddValue(heroNum, LegionHeroRingAddType.AddLevel),
			quality: firstRingQuality(heroNum),
		});
		this.curRingId = id;
		UserData.Instance.subItem(levels.getBossLevelKey(LegionRush), 1);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ClearLegionRush, difficulty);
	}
}

/** The quality of the ring that a squad of this size makes. */
export function firstRingQuality(heroNum: number): number {
	return FIRST_QUALITY + LegionHeroCfg.Instance.getTotalAddValue(heroNum, LegionHeroRingAddType.AddQuality);
}
