import { type BATTLE_FAILED_REASON, BATTLE_STATE, Factory, IBattleCtrl } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import {
	ASSET_TYPE,
	AssetPool,
	BUNDLE_NAMES,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	LegionUpType,
	MEMBER_PREFAB_URL,
	MgrUi,
	NumberPlus,
	SpecialGuideEnum,
	Tools,
	UIPrefabs,
	UNLOCKSYS_ID,
} from "../../core";
import { component, globalEvents, type Node, type Vec2 } from "../../engine";
import { MgrAds, OpenUIType } from "../../platform";
import { HeroData, MgrUser } from "../../player";
import { crowdOf, EnemyCfg, LegionRushCfg } from "../../tables";
import { FightMusic } from "../FightMusic";
import { dungeon } from "../levels/dungeons";
import { MgrLevel } from "../levels/MgrLevel";
import { neighbours } from "../neighbours";
import { MgrLegionRush } from "./MgrLegionRush";
import type { ParadeRun } from "./ParadeRun";
import { drawParadeGifts, type ParadeGift } from "./paradeGifts";
import { UILegionRushLevelItem } from "./views/UILegionRushLevelItem";

const { LegionRush } = GAME_LEVEL_TYPE;
const SCENE = "scene104";
const CHEER_TIME = 1;
const { LegionAddHeroView, LegionSelectPropView, LegionPropDetailView } = UIPrefabs;
/** Where the player decides. */
const CHOICES = [LegionAddHeroView, LegionSelectPropView, LegionPropDetailView];

/** What the result of a parade shows. */
export interface LegionEndData {
	/** The wave that was reached, from 1. */
	readonly wave: number;
	readonly ringId: number;
	/** What a won parade has brought home besides; null for a lost one. */
	readonly gifts: readonly ParadeGift[] | null;
}

/**
 * The Long Parade: a squad without partners, and without a clock. Each wave begins when the player has chosen a boon, and
 * brings the enemies that come with it. When the captain falls, the next in line takes over.
 */
@component("BattleLegionRush")
export class BattleLegionRush extends IBattleCtrl {
	static Instance: BattleLegionRush;

	readonly gameLevelType = LegionRush;

	private readonly music = new FightMusic("Audios/bgm_fair");

	private get run(): ParadeRun {
		return MgrLegionRush.Instance.run;
	}

	get maxWave(): number {
		return this.run.maxWave;
	}

	/** From 0. */
	get currWave(): number {
		return this.run.wave;
	}

	get loadedMembers(): boolean {
		return this.run.isLinedUp;
	}

	// What the world asks

	override get outlivesHero(): boolean {
		return true;
	}

	override init(): void {
		BattleLegionRush.Instance = this;
	}

	override getSceneInfo(): string {
		return SCENE;
	}

	override enter(): void {
		this.state = BATTLE_STATE.Change;
		MgrLegionRush.Instance.begin();
		this.music.begin();
		globalEvents.emit(GlobalEvent.BattleStart);
	}

	/** Partners stay at home: the squad takes their places. No choice has to be waited for later on. */
	override async loadRes(): Promise<void> {
		this.delegate.clearPartners();
		const choices = CHOICES.map(({ url, viewComp }) => AssetPool.Instance.prepare(BUNDLE_NAMES.Game, url, viewComp));
		await Promise.all([Factory.Instance.loadScene(SCENE), ...choices]);
	}

	/** Nobody until the player has chosen. */
	override loadEnemyIds(): readonly number[] {
		return Tools.shuffle(this.troop);
	}

	override bornEnemy(entity: EnemyEntity, position: Vec2, bulletId: number): void {
		const { damage, hp } = EnemyCfg.Instance.get(entity.cfgId)!;
		const { multiAtk, multiAtkUP, multiHP, multiHPUP } = LegionRushCfg.Instance.get(this.run.difficulty)!;
		const grown = (first: number | string, growth: number) => NumberPlus.mul(first, growth ** this.run.wave);
		entity.born(
			position,
			NumberPlus.mul(hp, grown(multiHP, multiHPUP)),
			NumberPlus.mul(damage, grown(multiAtk, multiAtkUP)),
			bulletId,
		);
	}

	override onEnemyDead(): void {}

	/** Whatever has closed the last choice: as long as no wave is on, the next one is due. */
	override fixUpdate(dt: number): void {
		const { run } = this;
		run.cheer -= dt;
		if (run.isWaveOn || run.cheer > 0 || CHOICES.some(({ url }) => MgrUi.Instance.getView(url))) return;
		// He may have fallen with the last enemy: then somebody takes over, or it ends.
		if (this.delegate.hero.isAlive()) this.letChoose();
	}

	override exit(): void {
		closeChoices();
		if (this.run.ringId >= 0) this.popGameResult();
		this.delegate.resume();
		MgrLegionRush.Instance.exit();
		this.music.end();
		globalEvents.emit(GlobalEvent.BattleComplete);
		this.state = BATTLE_STATE.None;
		this.delegate.clearMembers();
		this.delegate.createPartners();
		if (this.delegate.hero.cfgId !== HeroData.Instance.battleId) this.delegate.resetToBattleHero();
	}

	// Choices

	/** The field rests meanwhile. */
	private letChoose(): void {
		const world = this.delegate;
		const view = this.openChoice();
		if (!view) return;
		world.pause();
		view.once("removed", () => world.resume(), this);
	}

	/** First the squad, then a gift for each wave; and before it, what the last one has done for the ring. */
	private openChoice(): Node | null {
		const { run } = this;
		const { news } = run;
		run.news = null;
		if (news) return MgrUi.Instance.openView(LegionPropDetailView, { data: { ...news, upType: LegionUpType.Ring } });
		if (!run.isLinedUp) return MgrUi.Instance.openView(LegionAddHeroView);
		return MgrUi.Instance.openView(LegionSelectPropView, { data: { wave: run.wave + 1 } });
	}

	// Waves

	/** Sends the troop of the chosen boon. Nothing comes of it when the player leaves meanwhile. */
	async enterBattle(): Promise<void> {
		const { run, delegate: world } = this;
		if (!run.choice || run.isWaveOn) return;
		run.isWaveOn = true;
		closeChoices();
		MgrAds.Instance.showBanner(OpenUIType.Rush);
		await world.rebuild(async () => {
			if (run !== this.run) return;
			void world.openBlack();
			world.pause();
			if (!run.isLinedUp) {
				run.isLinedUp = true;
				await this.createMembers();
			}
			await this.createMonsters();
			this.state = BATTLE_STATE.Battle;
			void world.closeBlack();
			world.resume();
		});
	}

	async createMembers(): Promise<void> {
		const { battleMembers } = HeroData.Instance;
		await this.delegate.load(() => Factory.Instance.loadMember(MEMBER_PREFAB_URL, battleMembers));
		this.delegate.createMembers();
	}

	async createMonsters(): Promise<void> {
		await this.delegate.load(() => this.loadEnemys());
		this.delegate.createEnemys();
	}

	async loadEnemys(): Promise<void> {
		await Factory.Instance.loadEnemys(this.troop);
	}

	override waveComplete(): void {
		const { run } = this;
		if (!run.isWaveOn) return;
		run.isWaveOn = false;
		this.state = BATTLE_STATE.Change;
		if (!run.isLastWave) {
			this.nextWave();
			return;
		}
		this.earnRingGift();
		this.payGifts();
		globalEvents.emit(GlobalEvent.BattleComplete);
		MgrLevel.Instance.completeBossLevel(LegionRush);
		void this.delegate.exitBossLevel();
	}

	private nextWave(): void {
		this.run.wave++;
		this.run.cheer = CHEER_TIME;
		MgrLegionRush.Instance.clearAdsCount();
		this.delegate.skillCtrl.clear();
		this.earnRingGift();
	}

	/** A boon for the ring has been earned with the wave that came with it. */
	private earnRingGift(): void {
		const choice = this.run.choice!;
		const { waveData, heroNum = 0 } = choice;
		if (waveData.upType !== LegionUpType.Ring) return;
		MgrLegionRush.Instance.makeRing(waveData, heroNum);
		this.run.news = choice;
	}

	// The end

	/** The captain has fallen: the parade goes on as long as somebody can lead it. */
	override levelFailed(reason: BATTLE_FAILED_REASON): void {
		const [next] = this.delegate.getMembers();
		if (next) {
			this.delegate.changeMemberToLeader(next.index);
			return;
		}
		this.state = BATTLE_STATE.Change;
		this.tellDefeat();
		this.onLevelFailed(reason);
	}

	override onLevelFailed(_reason: BATTLE_FAILED_REASON): void {
		void this.delegate.exitBossLevel();
	}

	/** Whoever has seen the last wave has won, and gets cards as well. He has them at once, as he may close the game. */
	private payGifts(): void {
		const { run } = this;
		if (!run.isLastWave || run.gifts) return;
		run.gifts = drawParadeGifts(run.difficulty);
		for (const { id, num } of run.gifts) MgrUser.Instance.addAsset(id, num);
	}

	/** Shows how far the parade came, and what it has brought. */
	popGameResult(): void {
		const { run } = this;
		MgrLegionRush.Instance.reportRushGetRing();
		this.payGifts();
		const data: LegionEndData = { wave: run.wave + 1, ringId: run.ringId, gifts: run.gifts };
		void MgrUi.Instance.openViewAsync(UIPrefabs.LegionEndView, { data });
	}

	/** The enemies of the chosen boon. */
	private get troop(): number[] {
		return crowdOf(this.run.choice?.waveData.enemy ?? []);
	}
}

function closeChoices(): void {
	for (const { url } of CHOICES) MgrUi.Instance.closeView(url);
}

export const parade = dungeon({
	fight: BattleLegionRush,
	place: "parade",
	texts: { title: "legion_Rush", text: "legion_Rush_desc", leaving: "legion_leave_hint" },
	entrance: {
		opens: UNLOCKSYS_ID.HeroRush,
		lesson: SpecialGuideEnum.TouchLegionRushButton,
		picture: "ring_matchring",
		item: UILegionRushLevelItem,
	},
	key: ASSET_TYPE.HeroLegion,
	dailyKeys: () => GameConst.LEGION_KEY_NUM,
	dailyVideos: () => GameConst.LEGION_AD_REPLENISHED_COUNT,
	highestDifficulty: () => LegionRushCfg.Instance.getMax(),
	describeReward() {
		const ring = neighbours.rings.getLastRingData();
		return ring ? `${ring.originId}|${ring.id}` : "";
	},
});
