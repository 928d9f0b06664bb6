import { assets, Component, component, director, Label, type Log, Node, services } from "../engine";
import { startTestEngine, type TestEngine, type TestEngineOptions } from "../engine/testing";
import { AssetPool } from "./assets/AssetPool";
import { CacheMgr } from "./assets/CacheMgr";
import { AppConst } from "./const/AppConst";
import { LocalStorage } from "./save/LocalStorage";
import { Tools } from "./time/Tools";

/** Moves the game clock, as the running game's root does. */
@component("TestClock")
class TestClock extends Component {
	override lateUpdate(dt: number): void {
		Tools.runningTime += 1000 * dt;
	}
}

export interface TestGame extends TestEngine {
	/** The persistent node: managers are added here. */
	app: Node;
}

/** Tests load no pictures, sounds and figures, and few prefabs: that these are missing is no news. */
const USUAL = [
	/^Can't find spriteFrame/,
	/^The (frame|prefab) ".*" is not loaded/,
	/^There is no clip/,
	/^加载资源失败: (Audios|Spines|UI\/UIPrefabs)\//,
	/^The figure of hero/,
	/^The view ".*" cannot be opened: Error: 加载prefab/,
	/^ createObject pool is empty/,
];

function isNews(values: unknown[]): boolean {
	const line = values.join(" ");
	return !USUAL.some((usual) => usual.test(line));
}

/** Shows only what goes wrong. */
const troubles: Log = {
	debug() {},
	log() {},
	warn(...values) {
		if (isNews(values)) console.warn(...values);
	},
	error(...values) {
		if (isNews(values)) console.error(...values);
	},
};

/** A fresh engine with an empty save and a running game clock, for rules and managers of every feature. */
export async function startTestGame(options: TestEngineOptions = {}): Promise<TestGame> {
	for (const { name } of assets.bundles) CacheMgr.Instance.removeBundle(name);
	const engine = startTestEngine(options);
	services.log = troubles;
	AssetPool.Instance.pools.clear();
	AssetPool.Instance.prefabs.clear();
	Tools.serverTime = services.now();
	Tools.runningTime = 0;
	const app = new Node("App");
	director.addPersistRootNode(app);
	app.addComponent(TestClock);
	await app.addComponent(LocalStorage).initialize(AppConst.GAME_NAME);
	return { ...engine, app };
}

/** Collects what is logged instead of showing it, a line for each entry. */
export function captureLog(): string[] {
	const lines: string[] = [];
	const take = (...values: unknown[]) => void lines.push(values.join(" "));
	services.log = { debug: take, log: take, warn: take, error: take };
	return lines;
}

/** All words that a view shows, from top to bottom of its tree; texts stand there by their ids when no language is loaded. */
export function wordsOf(view: Node): string[] {
	const labels = view.getComponentsInChildren(Label).filter(({ node }) => node.activeInHierarchy && node.opacity > 0);
	return labels.map(({ string }) => string).filter(Boolean);
}
