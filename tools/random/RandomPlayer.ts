import { commands, unlockAllSystems } from "../../src/app/debug/commands";
import { startWholeGame } from "../../src/app/wholeGame";
import { GlobalEvent, ITEM_TYPE, MgrUi } from "../../src/core";
import type { TestGame } from "../../src/core/testing";
import {
	director,
	globalEvents,
	loop,
	MemoryStorage,
	type Node,
	services,
	storage,
	touch,
	type Vec2,
	view,
} from "../../src/engine";
import { seededRandom } from "../../src/engine/testing";
import { middleOnScreen } from "../../src/engine/touch/hit-test";
import { UserData } from "../../src/player";
import { AssetCfg } from "../../src/tables";
import { CalmPlayer } from "./CalmPlayer";
import { guidedPlace, isReachable, listenersIn, randomPoint } from "./fingers";
import { makeMoodyHost } from "./host";
import { slowDown } from "./line";
import type { PageEnd, PageStart } from "./pages";
import { Watch } from "./Watch";

const FINGER = 7;
const THUMB = 8;
const FRAME = 1 / 30;
/** How often the game ends right behind a tap: with a lesson between two steps, and with a view on its way. */
const ENDS = { lesson: 0.04, view: 0.006 };
/** Commands of the debug panel. */
const GIFTS = ["unlockAllHeroBtn", "unlockAllGearBtn", "unlockAllSkillBtn", "unlockAllPartnerBtn", "addAllPropBtn"];
const PLENTY = 100_000;

/** Taps, drags and holds whatever the screen offers, without any sense, and watches the game meanwhile. */
export class RandomPlayer {
	private readonly watch: Watch;
	private readonly steps: string[] = [];
	readonly random: () => number;
	private readonly touched = new Map<string, number>();
	private readonly stored: Map<string, string>;
	private game!: TestGame;
	/** Seconds of play. */
	private played = 0;
	private isPageDead = false;
	/** For how long an ad still covers the game. */
	private adSeconds = 0;

	constructor(private readonly page: PageStart) {
		this.random = seededRandom(page.seed);
		this.stored = new Map(page.stored);
		this.watch = new Watch(page.known);
	}

	/** Plays until the page dies, the time is over or something is wrong. */
	async play(): Promise<PageEnd> {
		const { now, seed, left, isGift } = this.page;
		const VxSdk = makeMoodyHost(this.random, (seconds, end) => {
			this.tell(`an ad begins and will be ${end}`);
			this.adSeconds = seconds;
		});
		Object.assign(globalThis, { VxSdk });
		this.game = await startWholeGame({ now, seed }, () => {
			storage.backend = new MemoryStorage(this.stored);
			this.watch.listen();
		});
		slowDown(this.random);
		if (isGift) await this.enrich();
		const calm = new CalmPlayer(this);
		let untilCalm = 0;
		while (this.played < left && !this.isPageDead && !this.watch.faults.length) {
			if (untilCalm-- > 0) await this.act();
			else {
				this.tell("calms down");
				touch.end(THUMB);
				const obstacle = await calm.lookAround();
				if (obstacle) this.watch.note(obstacle);
				untilCalm = 20 + this.random() * 100;
			}
		}
		const { steps, watch } = this;
		return { now: services.now(), stored: [...this.stored], left: left - this.played, steps, faults: watch.faults };
	}

	private async enrich(): Promise<void> {
		if (this.random() < 0.5) unlockAllSystems(); // else they open one after another, and soon
		for (const give of GIFTS) commands[give]!.run({ id: "", count: "" });
		for (const [id, { type }] of Object.entries(AssetCfg.Instance.getAll())) {
			if (type === ITEM_TYPE.Asset) UserData.Instance.addItem(Number(id), PLENTY);
		}
		await this.wait(1);
	}

	private async act(): Promise<void> {
		if (this.random() < (touch.isHeld ? 0.4 : 0.03)) this.moveThumb();
		if (await this.followGuide()) return;
		const chance = this.random();
		if (chance < 0.65) await this.tapSomething();
		else if (chance < 0.75) await this.hurry();
		else if (chance < 0.8) await this.tapBlindly();
		else if (chance < 0.88) await this.drag();
		else if (chance < 0.93) await this.hold();
		else if (chance < 0.97) await this.wait(this.random() * 20, "waits");
		else if (chance < 0.985) this.resize();
		else if (chance < 0.995) await this.lookAway();
		else if (chance < 0.998) this.reload();
		else await this.restart();
	}

	private async tapSomething(): Promise<void> {
		const node = this.choose();
		if (!node) return this.wait(0.5);
		this.tell(`taps ${node.path}`);
		await this.tap(middleOnScreen(node));
		if (await this.endsGame(ENDS.view)) return;
		await this.wait(this.random() < 0.2 ? FRAME : this.random() * 1.5);
	}

	/** Quick fingers tap on in one place, whatever has appeared there meanwhile. */
	private async hurry(): Promise<void> {
		const node = this.choose();
		if (!node) return;
		const place = middleOnScreen(node);
		const taps = 2 + Math.floor(this.random() * 4);
		this.tell(`quickly taps ${node.path} ${taps} times`);
		for (let i = 0; i < taps; i++) {
			await this.tap(place);
			await this.wait(this.random() * 0.2);
		}
	}

	/** Now and then even this player does as he is told. */
	private async followGuide(): Promise<boolean> {
		const place = this.random() < 0.3 ? guidedPlace() : null;
		if (!place) return false;
		this.tell(`does as the guide says: ${place.path}`);
		await this.tap(middleOnScreen(place));
		if (!(await this.endsGame(ENDS.lesson))) await this.wait(1);
		return true;
	}

	private async endsGame(chance: number): Promise<boolean> {
		if (this.random() >= chance) return false;
		await this.wait(FRAME);
		if (this.random() < 0.5) this.reload();
		else await this.restart();
		return true;
	}

	/** Rather something that was seldom touched. */
	private choose(): Node | null {
		const listeners = listenersIn(director.scene!);
		const reachable: Node[] = [];
		for (let i = 0; i < 30 && reachable.length < 4 && listeners.length; i++) {
			const [node] = listeners.splice(Math.floor(this.random() * listeners.length), 1);
			if (isReachable(node)) reachable.push(node);
		}
		const timesOf = (node: Node) => this.touched.get(node.path) ?? 0;
		const [chosen = null] = reachable.sort((a, b) => timesOf(a) - timesOf(b));
		if (chosen) this.touched.set(chosen.path, timesOf(chosen) + 1);
		return chosen;
	}

	private async tapBlindly(): Promise<void> {
		const place = randomPoint(this.random);
		this.tell(`taps at ${Math.round(place.x)}, ${Math.round(place.y)}`);
		await this.tap(place);
		await this.wait(this.random());
	}

	private async drag(): Promise<void> {
		const from = randomPoint(this.random);
		const to = randomPoint(this.random);
		this.tell(`drags from ${[from.x, from.y, to.x, to.y].map(Math.round)}`);
		touch.begin(FINGER, from.x, from.y);
		const moves = 1 + Math.floor(this.random() ** 2 * 40);
		for (let i = 1; i <= moves; i++) {
			await this.wait(FRAME);
			touch.move(FINGER, from.x + ((to.x - from.x) * i) / moves, from.y + ((to.y - from.y) * i) / moves);
		}
		touch.end(FINGER);
		await this.wait(this.random());
	}

	private async hold(): Promise<void> {
		const node = this.choose();
		if (!node) return;
		const seconds = this.random() * 3;
		this.tell(`holds ${node.path} for ${seconds.toFixed(1)} s`);
		const { x, y } = middleOnScreen(node);
		touch.begin(FINGER, x, y);
		await this.wait(seconds);
		touch.end(FINGER);
	}

	/** The other hand rests on the screen for a while: few places hear two fingers. */
	private moveThumb(): void {
		const { x, y } = randomPoint(this.random);
		this.tell(touch.isHeld ? "lifts the thumb" : `rests a thumb at ${Math.round(x)}, ${Math.round(y)}`);
		if (touch.isHeld) touch.end(THUMB);
		else touch.begin(THUMB, x, y);
	}

	/** The window is drawn, or the phone unfolded: from a tablet's shape to the longest phone's. */
	private resize(): void {
		const { width } = view.designSize;
		const height = Math.round(width * (4 / 3 + this.random()));
		this.tell(`makes the screen ${height} high`);
		view.resize({ width, height });
	}

	/** The page is hidden for a moment, or for a night. */
	private async lookAway(): Promise<void> {
		const minutes = this.random() < 0.6 ? this.random() * 2 : this.random() * 24 * 60;
		this.tell(`looks away for ${minutes.toFixed(1)} minutes`);
		touch.cancelAll();
		this.game.hide();
		await loop.run(minutes * 60, (minutes * 60) / 20);
		this.game.show();
		await this.wait(FRAME);
	}

	/** The page dies without a word. */
	private reload(): void {
		this.tell("loads the page again");
		this.isPageDead = true;
	}

	private async restart(): Promise<void> {
		this.tell("starts the game again from within");
		globalEvents.emit(GlobalEvent.Restart);
		await this.wait(8);
	}

	/** Takes a tenth of a second, at times half a one, and now and then until a view that is on its way has come. */
	async tap({ x, y }: Vec2): Promise<void> {
		touch.begin(FINGER, x, y);
		await this.wait(0.03 + 0.5 * this.random() ** 3);
		const frames = this.random() < 0.4 ? 100 : 0;
		for (let i = 0; i < frames && MgrUi.Instance?.isComing; i++) await this.wait(FRAME);
		touch.move(FINGER, x + 3, y - 2); // no finger lifts exactly where it came down
		touch.end(FINGER);
	}

	async wait(seconds: number, news?: string): Promise<void> {
		if (news) this.tell(`${news} ${seconds.toFixed(1)} s`);
		const frames = Math.max(1, Math.round(seconds / FRAME));
		await this.game.run(frames * FRAME, FRAME);
		this.played += frames * FRAME;
		this.watch.watchFight(frames * FRAME);
		if (this.adSeconds === 0) return;
		const { adSeconds } = this;
		this.adSeconds = 0;
		await this.wait(adSeconds);
	}

	tell(step: string): void {
		const time = `${Math.floor(this.played / 60)}:${(this.played % 60).toFixed(1).padStart(4, "0")}`;
		this.steps.push(`${time} ${step}`);
	}
}
