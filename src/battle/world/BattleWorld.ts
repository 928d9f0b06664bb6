import { GAME_LEVEL_TYPE, GlobalEvent, QUEST_ACTIVE_ID, Stage, UNLOCKSYS_ID } from "../../core";
import {
	appEvents,
	Camera,
	component,
	director,
	type Found,
	globalEvents,
	type Node,
	services,
	type Vec2,
} from "../../engine";
import { HeroData } from "../../player";
import { battlefield, type EnemyEntity, HpMgr } from "../fighters";
import { neighbours } from "../neighbours";
import type { BuffCtrl, SkillCtrl } from "../skills";
import { battleSpeed } from "../speed";
import { BattleProp } from "./BattleProp";
import { battleModes } from "./battleModes";
import { Factory } from "./Factory";
import { Field } from "./Field";
import type { IBattleCtrl } from "./IBattleCtrl";
import type { SceneLayers } from "./SceneLayers";
import { Spawning } from "./Spawning";
import { BATTLE_FAILED_REASON, BATTLE_STATE, BATTLE_STATUS } from "./status";
import { Transitions } from "./Transitions";

declare global {
	/** The battlefield, for whoever must not import it. */
	var battleWorld: BattleWorld | undefined;
}

/** The battlefield with the mode that says what the fight is about, and the cover behind which all is rebuilt. */
@component("BattleWorld")
export class BattleWorld extends Field {
	declare static Instance: BattleWorld;

	// Set in the scene
	blackNode!: Node;
	skillCtrl!: SkillCtrl;

	uiCamera: Camera | null = null;

	buffCtrl!: Found<BuffCtrl>;
	battleProp!: Found<BattleProp>;
	scene: SceneLayers | null = null;

	battleCtrls = new Map<GAME_LEVEL_TYPE, IBattleCtrl>();
	currBattleCtrl!: Found<IBattleCtrl>;
	/** The number given last to a fighter or bullet. Nodes come back from their pools, numbers never do. */
	bornId = 1;

	protected readonly spawning = new Spawning(this);
	private transitions!: Transitions;
	private gameMode = GAME_LEVEL_TYPE.Normal;
	private isPaused = false;
	/** Whether it ran when the player looked at another app. */
	private ranBefore = true;

	get currGameModeType(): GAME_LEVEL_TYPE {
		return this.gameMode;
	}

	set currGameModeType(type: GAME_LEVEL_TYPE) {
		this.gameMode = type;
		globalEvents.emit(GlobalEvent.ChangeGameMode);
	}

	/** It follows from who stands on the field, so that no change of heroes or modes can leave it behind. */
	get battleStatus(): BATTLE_STATUS {
		if (this.transitions.isFilling) return BATTLE_STATUS.Load;
		if (!this.hero) return BATTLE_STATUS.None;
		const isLost = !this.hero.isAlive() && !this.currBattleCtrl.outlivesHero;
		return isLost ? BATTLE_STATUS.Failed : BATTLE_STATUS.Battle;
	}

	get isDecided(): boolean {
		const isOn = this.battleStatus === BATTLE_STATUS.Battle && this.currBattleCtrl.state === BATTLE_STATE.Battle;
		// Who has no HP left falls with his next tick only, and the other side might do so before.
		return !isOn || this.hero.hp === "0" || this.enemys.every(({ hp }) => hp === "0");
	}

	get isTimed(): boolean {
		return this.currBattleCtrl.isTimed;
	}

	get PauseStatus(): boolean {
		return this.isPaused;
	}

	// Life

	override onLoad(): void {
		BattleWorld.Instance = this;
		globalThis.battleWorld = this;
		battlefield.current = this;
		if (Stage.Instance) Stage.Instance.fight = this;
		this.battleLayers = [...this.node.children];
		this.transitions = new Transitions(this);
		this.uiCamera = director.find("Canvas/Main Camera")?.getComponent(Camera) ?? null;
		this.buffCtrl = this.addComponent<BuffCtrl>("BuffCtrl")!;
		this.skillCtrl.fire.buffs = this.buffCtrl;
		this.battleProp = this.addComponent(BattleProp);
		const { x, y } = this.heroBornPace;
		this.heroBornPosition = { x, y };
		const offsetOf = (slot: Node): Vec2 => ({ x: slot.x - x, y: slot.y - y });
		this.partnerPosOffset = this.partnerSlots.map(offsetOf);
		this.memberPosOffset = this.memberSlots.map(offsetOf);
		this.currBattleCtrl = this.getBattleCtrl(GAME_LEVEL_TYPE.Normal)!;
		this.buffCtrl.setRunning(false);
		this.battleProp.init(this);
		this.skillCtrl.setRunning(false);
		globalEvents.on(GlobalEvent.PartnerEquipedChange, this.onPartnerChange, this);
		globalEvents.on(GlobalEvent.ChangeBattleHero, this.onChangeBattleHero, this);
		appEvents.on(GlobalEvent.GamePause, this.onGamePause, this);
		appEvents.on(GlobalEvent.GameResume, this.onGameResume, this);
	}

	override onEnable(): void {
		if (this.battleStatus === BATTLE_STATUS.None) void this.transitions.buildFirst();
	}

	override lateUpdate(dt: number): void {
		// Nobody's time runs while the field is being rebuilt.
		if (this.isPaused || this.transitions.isBusy) return;
		this.currBattleCtrl.fixUpdate(dt * battleSpeed.factor);
		if (this.hero.hasVanished) this.currBattleCtrl.levelFailed(BATTLE_FAILED_REASON.HeroDead);
	}

	override onDestroy(): void {
		if (globalThis.battleWorld !== this) return;
		globalThis.battleWorld = undefined;
		battlefield.current = null;
		if (Stage.Instance) Stage.Instance.fight = null;
	}

	pause(): void {
		for (const part of this.everything()) part.pause();
		this.isPaused = true;
	}

	resume(): void {
		for (const part of this.everything()) part.resume();
		this.isPaused = false;
	}

	// Modes

	/** Enters a dungeon from the campaign. */
	switchGameMode(type: GAME_LEVEL_TYPE): void {
		if (this.gameMode !== GAME_LEVEL_TYPE.Normal || type === this.gameMode || !this.getBattleCtrl(type)) return;
		this.currGameModeType = type;
		void this.enterBossLevel(type);
	}

	/** Whether the player may run away now. On the way in, the campaign's fight still goes on. */
	exitBossLevelEnable(): boolean {
		return this.gameMode !== GAME_LEVEL_TYPE.Normal && this.getBattleCtrl(this.gameMode)!.state === BATTLE_STATE.Battle;
	}

	getBattleCtrl(type: GAME_LEVEL_TYPE): IBattleCtrl | null {
		return this.battleCtrls.get(type) ?? this.createBattleCtrl(type);
	}

	createBattleCtrl(type: GAME_LEVEL_TYPE): IBattleCtrl | null {
		const kind = battleModes.get(type);
		if (!kind) {
			services.log.error(`[BattleWorld] createBattleCtrl error, gamelevelType type:${type}`);
			return null;
		}
		const mode = this.addComponent(kind);
		this.battleCtrls.set(type, mode);
		mode.delegate = this;
		mode.init();
		return mode;
	}

	enterBossLevel(type: GAME_LEVEL_TYPE): Promise<void> {
		return this.transitions.enterMode(type);
	}

	/** Back to the campaign, however the battle ended. */
	async exitBossLevel(): Promise<void> {
		if (this.gameMode !== GAME_LEVEL_TYPE.Normal) await this.transitions.exitMode();
	}

	/** Begins the mode's wave anew, after a defeat. The backdrop stays. */
	restartLevel(): Promise<void> {
		return this.transitions.restartLevel();
	}

	/**
	 * Rebuilds the field with nobody else at it: at once, or after those who are. The mode's time stands still meanwhile, and
	 * the cover opens at the end. Modes do all their own changes in here; never wait for one rebuild inside another.
	 */
	rebuild(steps: () => Promise<void>): Promise<void> {
		return this.transitions.rebuild(steps);
	}

	/** Loads what the field can't do without: tries again as long as that fails, and asks the player before. */
	load(load: () => Promise<unknown>): Promise<void> {
		return this.transitions.load(load);
	}

	loadSkills(ids: number | readonly number[]): Promise<unknown> {
		return Factory.Instance.loadSkills(ids);
	}

	// Steps of a rebuild

	/** Takes everybody off the field but the hero and those who stand beside him. */
	clear(): void {
		this.spawning.clear();
		HpMgr.clear();
		this.skillCtrl.clear();
		this.buffCtrl.clear();
	}

	/** Puts the hero at the beginning, and the camera and the backdrop with him. */
	reset(): void {
		this.stopCamera();
		this.scene?.clear();
		this.hero.node.x = 0;
		this.hero.reset();
		this.resetCamera();
		this.startCamera();
		this.scene?.setCamera(this.worldCamera.camera);
		this.scene?.reset();
	}

	clearLevel(): void {
		this.clear();
		this.reset();
		this.hero.reborn();
	}

	stopCamera(): void {
		this.worldCamera.stopMove();
		this.worldCamera.unregisterEvent();
	}

	resetCamera(): void {
		this.worldCamera.reset();
	}

	startCamera(): void {
		this.worldCamera.registerEvent();
	}

	openBlack(): Promise<void> {
		return this.transitions.openBlack();
	}

	closeBlack(): Promise<void> {
		return this.transitions.closeBlack();
	}

	/** Puts the backdrop of the current mode behind the field. */
	createGameScene(): void {
		if (this.scene) Factory.Instance.recycle(this.scene);
		this.scene = Factory.Instance.createScene(this.currBattleCtrl.getSceneInfo());
		if (!this.scene) return;
		this.getLayer(0).addChild(this.scene.node);
		this.scene.node.siblingIndex = 0;
		this.scene.setCamera(this.worldCamera.camera);
		this.scene.reset();
	}

	// The leader

	changeHero(heroId: number, position?: Vec2): void {
		this.spawning.removeHero();
		this.createHero(heroId, position);
		this.worldCamera.target = this.hero.node;
		this.hero.reborn();
	}

	/** A squad member takes over where the leader fell. */
	changeMemberToLeader(slot: number): void {
		const heroId = HeroData.Instance.battleMembers[slot]!;
		const former = this.hero;
		const { x, y } = former.node;
		this.removeMember(slot);
		this.pause();
		this.changeHero(heroId, { x, y });
		HeroData.Instance.changeHeroSkill(heroId);
		this.spawning.rally();
		globalEvents.emit(GlobalEvent.ChangeMemberToLeader, former);
		this.resume();
	}

	/** Gives the fight back to the battle hero after a squad member has led it. */
	resetToBattleHero(): void {
		const { battleId } = HeroData.Instance;
		this.pause();
		this.changeHero(battleId);
		HeroData.Instance.changeHeroSkill(battleId);
		this.lineUpPartners();
		this.reset();
		this.resume();
	}

	// What becomes of them

	onEnemyDead(enemy: EnemyEntity): void {
		if (this.battleStatus !== BATTLE_STATUS.Battle) return;
		if (this.isWaveOver) this.currBattleCtrl.waveComplete();
		this.currBattleCtrl.onEnemyDead(enemy);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.DefeatEnemy);
	}

	private onPartnerChange(slot: number): void {
		void this.changePartner(slot, neighbours.partners.getEquipedId(slot));
	}

	private onChangeBattleHero(): void {
		void this.transitions.changeBattleHero();
	}

	private onGamePause(): void {
		this.ranBefore = !this.isPaused;
		this.pause();
	}

	private onGameResume(): void {
		if (this.ranBefore) this.resume();
		globalEvents.emit(GlobalEvent.UnlockBless, UNLOCKSYS_ID.Bless);
	}

	/** In the order in which they stop and go on. */
	private everything(): { pause(): void; resume(): void }[] {
		const fighters = [this.hero, ...this.helpers, ...this.enemys, ...this.partners, ...this.members, ...this.bullets];
		return [...fighters.filter((fighter) => !!fighter), this.buffCtrl, this.skillCtrl, this.currBattleCtrl];
	}
}
