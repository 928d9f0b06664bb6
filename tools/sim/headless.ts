import "../../src/app/game";
import { Mgrs } from "../../src/app/Mgrs";
import { startWholeGame } from "../../src/app/wholeGame";
import { BATTLE_STATUS, BattleWorld, Factory, HpMgr } from "../../src/battle";
import { battleWorldNode } from "../../src/battle/world/battleWorldNode";
import { AudioPlayer, GlobalEvent, LocalStorage, MgrUi, Tools, UIPrefabs } from "../../src/core";
import { useBuiltContent } from "../../src/core/builtContent";
import { startTestGame, type TestGame } from "../../src/core/testing";
import { appEvents, director, instantiate, Prefab, services } from "../../src/engine";
import { prefab } from "../../src/engine/prefab";
import { MailMgr } from "../../src/events";
import { MgrGuide } from "../../src/guide";
import { SdkBridge } from "../../src/platform";
import { loadChannelScripts } from "../../src/platform/channelScripts";

/** Everybody begins on a Monday after breakfast. */
const FIRST_START = new Date(2026, 2, 2, 8, 30).getTime();

export interface HeadlessGame extends TestGame {
	/** The player closes the game and comes back after so many minutes. */
	leaveFor(minutes: number): void;
}

/** Starts the game's managers and its battle, as the game itself does, without a page and a screen, over this save. */
export async function startHeadless(
	seed: number,
	save: Readonly<Record<string, unknown>> = {},
	now = FIRST_START,
): Promise<HeadlessGame> {
	const game = await startTestGame({ seed, now, toleratesErrors: true });
	LocalStorage.restore(save);
	AudioPlayer.Instance.setSoundSwitch(false);
	services.log = { ...services.log, debug() {}, log() {}, warn() {} };
	await useBuiltContent();
	await loadChannelScripts();
	SdkBridge.initSdk({});
	const managers = game.app.addComponent(Mgrs);
	managers.loadMgrs();
	await managers.load();
	managers.initialize();
	MailMgr.Instance.init();
	MgrGuide.Instance.skip();
	showOnlyTheBattle(MgrUi.Instance);
	await Promise.all([Factory.Instance.loadHpBar(), Factory.Instance.loadHpDamage(), Factory.Instance.loadHurtEffect()]);
	game.canvas.addChild(instantiate(new Prefab(prefab("Game", "battle", battleWorldNode()).root, "Game")));
	while (BattleWorld.Instance.battleStatus !== BATTLE_STATUS.Battle) await game.run(1 / 60);
	game.app.getComponent(LocalStorage)!.enabled = false; // nobody comes back to this save
	HpMgr.instance!.enabled = false; // nor reads the numbers above the fighters, a fifth of all work
	return { ...game, leaveFor: (minutes) => leave(game, minutes) };
}

/** The same with all its views and lessons, for those who play by touch. */
export async function startWithViews(seed: number): Promise<HeadlessGame> {
	const game = await startWholeGame({ seed, now: FIRST_START });
	while (director.sceneName !== "Game") await game.run(1);
	services.log = { ...services.log, debug() {}, log() {}, warn() {} };
	return { ...game, leaveFor: (minutes) => leave(game, minutes) };
}

function leave(game: TestGame, minutes: number): void {
	game.hide();
	const { now } = services;
	services.now = () => now() + minutes * 60_000;
	Tools.serverTime = services.now();
	Tools.runningTime = 0;
	game.show();
	appEvents.emit(GlobalEvent.GamePause);
	appEvents.emit(GlobalEvent.GameResume);
	MailMgr.Instance.checkMail();
}

/** Popups would lie there for ever, as nobody taps them away. The battle waits for the boss's own splash. */
function showOnlyTheBattle(ui: MgrUi): void {
	const open = ui.openViewAsync.bind(ui);
	ui.openView = () => null;
	ui.openViewAsync = async (entry, ...options) => (entry === UIPrefabs.BossBattleTip ? open(entry, ...options) : null);
}
