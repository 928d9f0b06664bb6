import { GAME_LEVEL_TYPE, GlobalEvent, MenuToggleType, MgrUi, Stage, Turns, UIPrefabs } from "../../core";
import { globalEvents, services, sleep } from "../../engine";
import { HeroData } from "../../player";
import { neighbours } from "../neighbours";
import type { BattleWorld } from "./BattleWorld";
import { Cover } from "./Cover";
import { Factory } from "./Factory";
import { insist } from "./insist";
import { BATTLE_STATE } from "./status";

/** Between the end of a rebuild and the moment when the player sees it. */
const SETTLING_TIME = 0.1;

/** Rebuilds the battlefield behind its cover: for another mode, another hero, or a new try. One rebuild at a time. */
export class Transitions {
	private readonly rebuilds = new Turns(() => void this.closeBlack());
	private readonly cover: Cover;
	private filling = 0;

	constructor(private readonly world: BattleWorld) {
		this.cover = new Cover(world.blackNode);
	}

	get isBusy(): boolean {
		return this.rebuilds.isBusy;
	}

	/** Nobody on the field counts yet: those who belong there are still to come. */
	get isFilling(): boolean {
		return this.filling > 0;
	}

	async rebuild(steps: () => Promise<void>): Promise<void> {
		try {
			const turn = this.rebuilds.run(steps);
			Stage.Instance?.waitFor(turn);
			await turn;
		} catch (error) {
			// The steps of a game that restarts break off where they are: nobody needs their field any more.
			if (!this.world.isValid) return;
			services.log.error("The battlefield could not be rebuilt:", error);
		}
	}

	load(load: () => Promise<unknown>): Promise<void> {
		return insist(this.world, load);
	}

	openBlack(): Promise<void> {
		return this.cover.fade(255);
	}

	/** The cover stays where it is while the next rebuild waits for its turn. */
	closeBlack(): Promise<void> {
		return this.rebuilds.isAwaited ? Promise.resolve() : this.cover.fade(0);
	}

	buildFirst(): Promise<void> {
		const { world } = this;
		this.cover.shut();
		return this.rebuild(async () => {
			await this.fill(async () => {
				await this.load(() => this.loadFighters());
				world.createHero(HeroData.Instance.battleId);
				await this.load(() => world.currBattleCtrl.loadRes());
				world.createGameScene();
				world.createEnemys();
				world.createPartners();
				world.worldCamera.target = world.hero.node;
				world.worldCamera.initOffset();
				world.buffCtrl.setRunning(true);
				world.skillCtrl.initSkills();
				world.skillCtrl.setRunning(true);
				neighbours.relics.activeRelics();
				neighbours.treasures.activeTreasures();
				world.currBattleCtrl.enter();
				world.hero.ai.startup();
			});
			void this.closeBlack();
			globalEvents.emit(GlobalEvent.WorldInitComplete);
			if (world.PauseStatus) world.pause(); // whoever came meanwhile, too
		});
	}

	enterMode(type: GAME_LEVEL_TYPE): Promise<void> {
		void MgrUi.Instance?.openViewAsync(UIPrefabs.BossLevelMask);
		globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Battle);
		return this.rebuild(async () => {
			await this.fill(async () => {
				await this.openBlack();
				await this.changeMode(type);
			});
			await this.uncover();
		});
	}

	exitMode(): Promise<void> {
		const { world } = this;
		const left = world.getBattleCtrl(world.currGameModeType); // the player may still be on his way there
		return this.rebuild(async () => {
			if (world.currBattleCtrl !== left) return; // a battle may end twice, won in its last second
			await this.fill(async () => {
				await this.openBlack();
				world.currGameModeType = GAME_LEVEL_TYPE.Normal;
				await this.changeMode(GAME_LEVEL_TYPE.Normal);
			});
			await this.uncover();
		});
	}

	restartLevel(): Promise<void> {
		const { world } = this;
		return this.rebuild(async () => {
			await this.fill(async () => {
				await this.openBlack();
				await this.load(() => world.currBattleCtrl.loadRes());
				world.clearLevel();
				world.createEnemys();
			});
			await sleep(world, SETTLING_TIME);
			void this.closeBlack();
		});
	}

	changeBattleHero(): Promise<void> {
		const { world } = this;
		return this.rebuild(async () => {
			const { battleId } = HeroData.Instance;
			if (world.hero.cfgId === battleId) return; // changed back before its turn came
			await this.openBlack();
			world.clear();
			world.pause();
			await this.load(() => Factory.Instance.loadHero(battleId));
			world.changeHero(battleId);
			world.lineUpPartners();
			world.reset();
			world.resume();
			world.hero.reborn();
			// A mode that has just finished a wave brings the next one itself.
			if (world.currBattleCtrl.state === BATTLE_STATE.Battle) world.createEnemys();
			await this.uncover();
		});
	}

	private async loadFighters(): Promise<void> {
		await Factory.Instance.loadHero(HeroData.Instance.battleId);
		const partners = this.world.partnerSlots.map((_, slot) => neighbours.partners.getEquipedId(slot));
		await Factory.Instance.loadPartners(partners);
	}

	/** Takes steps during which nobody's fall counts. */
	private async fill(steps: () => Promise<void>): Promise<void> {
		this.filling++;
		try {
			await steps();
		} finally {
			this.filling--;
		}
	}

	private async uncover(): Promise<void> {
		await sleep(this.world, SETTLING_TIME);
		await this.closeBlack();
	}

	private async changeMode(type: GAME_LEVEL_TYPE): Promise<void> {
		const { world } = this;
		world.clear();
		world.reset();
		world.currBattleCtrl.exit();
		const mode = world.getBattleCtrl(type)!;
		world.currBattleCtrl = mode;
		const { fillsFieldItself } = mode;
		mode.enter();
		if (type === GAME_LEVEL_TYPE.Normal) {
			if (world.PauseStatus) mode.pause();
			else mode.resume();
		}
		world.hero.reborn();
		await this.load(() => mode.loadRes());
		world.createGameScene();
		if (!fillsFieldItself) world.createEnemys();
		globalEvents.emit(GlobalEvent.SwitchGameMode);
	}
}
