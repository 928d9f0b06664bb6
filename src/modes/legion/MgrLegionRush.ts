import {
	GAME_LEVEL_TYPE,
	GlobalEvent,
	LegionHeroRingAddType,
	LegionUpType,
	MAX_QUALITY,
	MgrBase,
	QUEST_ACTIVE_ID,
	Utils,
} from "../../core";
import { component, globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { HeroData, PropAddation, sumOfProps, UserData } from "../../player";
import { LegionHeroCfg, type LegionOffer, LegionRandCfg, LegionWaveCfg } from "../../tables";
import { MgrLevel } from "../levels/MgrLevel";
import { neighbours, type ParadeRing } from "../neighbours";
import { type LegionChoice, NO_RING, ParadeRun } from "./ParadeRun";

const { LegionRush } = GAME_LEVEL_TYPE;
const FIRST_QUALITY = 2;

/** The boons on offer before a wave. */
export interface LegionDraw {
	readonly ids: readonly number[];
	/** 2 for a wave of strong enemies. */
	readonly waveType: number;
}

/**
 * What a parade has come to so far: the boon of the wave, the ring it makes, and what its boons add to the player until
 * it ends. Only the ring outlives it, and the save knows of nothing else.
 */
@component("MgrLegionRush")
export class MgrLegionRush extends MgrBase {
	declare static Instance: MgrLegionRush;

	private current = new ParadeRun();

	/** The parade that is on its way, or a blank one. */
	get run(): ParadeRun {
		return this.current;
	}

	override load(): void {}
	override initLoadData(): void {}

	/** A parade sets off. */
	begin(): void {
		this.current = new ParadeRun(MgrLevel.Instance.getCurDifficulty(LegionRush), LegionWaveCfg.Instance.getWavesNum());
	}

	/** Forgets the parade. Its ring is in the bag already. */
	exit(): void {
		this.disableAllAddation();
		this.current = new ParadeRun();
	}

	// The choice of the wave

	/** Draws the boons for a wave, counted from 1, but never the excluded one. */
	getRandomProps(wave: number, excludedId: number): LegionDraw {
		const { waveType, propNum } = LegionWaveCfg.Instance.get(wave)!;
		const boons = LegionRandCfg.Instance;
		const isPolished = this.getRing()?.quality === MAX_QUALITY;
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
		return this.run.choice;
	}

	setCurWaveData(choice: LegionChoice | null): void {
		this.run.choice = choice;
	}

	/** Videos that were watched for other boons before this wave. */
	getAdsCount(): number {
		return this.run.videos;
	}

	addAdsCount(count: number): void {
		this.run.videos += count;
	}

	clearAdsCount(): void {
		this.run.videos = 0;
	}

	// The ring of the parade

	/** −1 until a boon has made one. */
	getCurRingId(): number {
		return this.run.ringId;
	}

	setCurRingId(ringId: number): void {
		this.run.ringId = ringId;
	}

	getRing(): ParadeRing | null {
		return neighbours.rings.getRingData(this.run.ringId);
	}

	/** Lets a boon take effect. The first one makes the ring, and only now the parade costs its key. */
	makeRing(offer: LegionOffer, heroNum: number): void {
		if (this.run.ringId === NO_RING) this.createRing(heroNum);
		const { rings } = neighbours;
		if (offer.propId === 0) {
			this.run.ringId = rings.lvUpRingQuality(this.run.ringId);
			// Now it stands for the ring it has made, so that the next draw may offer the same boon again.
			offer.id = this.run.ringId;
		} else if (offer.upType === LegionUpType.Ring) {
			rings.addRingProp(this.run.ringId, { propId: offer.propId, value: offer.upNumValue });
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
			this.run.bonuses.push({ upType, addation });
		}
		addation.value = String(Math.trunc(Number(addation.value)) + upNumValue);
		addation.active();
	}

	getAddation(propId: number): PropAddation | null {
		return this.run.bonuses.find(({ addation }) => addation.prop === propId)?.addation ?? null;
	}

	getAddationByType(type: LegionUpType): PropAddation[] {
		return this.run.bonuses.filter(({ upType }) => upType === type).map(({ addation }) => addation);
	}

	/**
	 * What the parade has won for the ring or for the squad, by attribute. The player has one sum of both, so the squad's
	 * share is what isn't set in the ring.
	 */
	giftsFor(type: LegionUpType): Map<number, number> {
		const inRing = sumOfProps(this.getRing()?.propData ?? []);
		if (type === LegionUpType.Ring) return inRing;
		const shares = this.run.bonuses.map(({ addation }): [number, number] => {
			return [addation.prop, Number(addation.value) - (inRing.get(addation.prop) ?? 0)];
		});
		return new Map(shares.filter(([, share]) => share > 0));
	}

	disableAllAddation(): void {
		for (const { addation } of this.run.bonuses) addation.disable();
		this.run.bonuses = [];
	}

	// Reports

	reportRushChoseProp(): void {
		const { id, propId, upNumValue, upType, isPowerEnemy } = this.run.choice!.waveData;
		AnalyticsManager.getInstance().reportLegionRush_Choose({
			LegionRush_Level: MgrLevel.Instance.getCurDifficulty(LegionRush),
			LegionRush_Num: HeroData.Instance.battleMembers.length + 1,
			LegionRush_Wave: this.run.wave + 1,
			LegionRand_Id: id,
			LegionRush_PropId: propId,
			LegionRush_UpNum: upNumValue,
			LegionRush_UpType: upType,
			LegionRush_IsBoss: isPowerEnemy,
		});
	}

	reportRushGetRing(): void {
		const ring = this.getRing()!;
		const { difficulty, wave } = this.run;
		AnalyticsManager.getInstance().reportLegionRush_GetRing({
			LegionRush_Level: difficulty,
			LegionRush_Wave: wave + 1,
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
		this.run.ringId = id;
		UserData.Instance.subItem(levels.getBossLevelKey(LegionRush), 1);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ClearLegionRush, difficulty);
	}
}

/** The quality of the ring that a squad of this size makes. */
export function firstRingQuality(heroNum: number): number {
	return FIRST_QUALITY + LegionHeroCfg.Instance.getTotalAddValue(heroNum, LegionHeroRingAddType.AddQuality);
}
