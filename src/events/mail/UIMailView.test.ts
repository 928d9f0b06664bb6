/*
 * Plays the letter box with taps on its prefabs, over a small table of letters, and reads the
 * outcome from buttons, heights and diamonds. `start` sets `game` and `view`, which the helpers
 * below read, so it comes first in each test. `game.run` lets time pass, so that views can open
 * and letters can catch up with `MailMgr` before they are looked at.
 */
import { afterEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import type { Node } from "../../engine";
import { MgrLevel } from "../../modes";
import { VideoStatus } from "../../platform";
import { UserData } from "../../player";
import { endVideosWith } from "../../store/testing";
import { bundlesOf } from "../../ui/testing";
import { startTestEvents } from "../testing";
import { MailMgr, MailReceiveType, MailTimeType } from "./MailMgr";
import prefabs from "./mail.prefab";
import { MAIL_HEIGHT } from "./UIMailView";

const { Diamond, Fork } = ASSET_TYPE;
/**
 * The number also decides the contents: letter 1 holds 100 diamonds, a later one 2 forks besides.
 * Unless `more` says otherwise, level 1 is enough for it to come.
 */
const letter = (id: number, more: object = {}) => ({
	id,
	title: `letter ${id}`,
	desc: "",
	asset: [Diamond, Fork].slice(0, id),
	count: [100, 2],
	times: -1,
	receiveType: MailReceiveType.Level,
	receive: 1,
	timeType: MailTimeType.NotLimit,
	time: "",
	...more,
});

let game: TestGame;
let view: Node;
const items = () => view.getChildByPath("panel/letters/view/content")!.children;
const footOf = () => ["delete", "openAll"].map((name) => view.getChildByPath(`panel/${name}`)!.active);
/**
 * An empty list means that the letter no longer waits, since `refresh` hides both buttons then.
 */
const shown = (node: Node) => ["open", "video"].filter((name) => node.getChildByName(name)!.active);

async function start(mailbox: Record<number, ReturnType<typeof letter>>, opened: number[] = []): Promise<void> {
	game = await startTestEvents([], { bundles: bundlesOf(prefabs), tables: { mailbox } });
	game.app.addComponent(MgrUi);
	// Has to stand before `init`, which compares the level with `receive` at once.
	MgrLevel.Instance = { currNormalLevel: 1 } as MgrLevel;
	MailMgr.Instance.init();
	// Opened before the view exists, because the box reads its list once, on loading.
	for (const id of opened) MailMgr.Instance.open(id);
	view = (await MgrUi.Instance.openViewAsync(UIPrefabs.MailView))!;
	await game.run(0.5);
}
afterEach(() => vi.restoreAllMocks());

it("says when there is no letter, in a small window without buttons", async () => {
	await start({});
	expect([view.getChildByPath("panel/empty")!.active, items(), footOf()]).toEqual([true, [], [false, false]]);
	expect(view.getChildByName("panel")!.height).toBeLessThan(MAIL_HEIGHT);
});

it("opens letters in the list, unfolded, and for a video", async () => {
	await start({ 1: letter(1), 2: letter(2), 3: letter(3, { ad: true }) });
	expect(items().map(shown)).toEqual([["open"], ["open"], ["video"]]);
	game.tap(items()[0]!.getChildByName("open")!);
	expect([UserData.Instance.diams, MgrUi.Instance.getView(UIPrefabs.MailInfoView.url)]).toEqual(["100", null]);

	game.tap(items()[1]!.getChildByName("title")!);
	await game.run(0.5);
	const sheet = MgrUi.Instance.getView(UIPrefabs.MailInfoView.url)!.getChildByName("panel")!;
	expect(sheet.getChildByPath("tray/presents")!.children).toHaveLength(2);
	const height = sheet.height;
	// Opening hides the button, so the tray sinks from 138 to 36 and the panel needs 102 less.
	game.tap(sheet.getChildByName("open")!);
	await game.run(0.1);
	expect([UserData.Instance.diams, shown(sheet), sheet.height < height]).toEqual(["200", [], true]);
	MgrUi.Instance.closeView(UIPrefabs.MailInfoView.url);

	endVideosWith(VideoStatus.Success);
	game.tap(items()[2]!.getChildByName("video")!);
	await game.run(0.1);
	expect([UserData.Instance.diams, items().map(shown)]).toEqual(["300", [[], [], []]]);
});

it("shows the first letter that waits, below all opened ones", async () => {
	const ids = Array.from({ length: 12 }, (_, index) => index + 1);
	await start(Object.fromEntries(ids.map((id) => [id, letter(id)])), ids.slice(0, -1));
	const box = view.getChildByPath("panel/letters")!;
	// How far the last letter lies above the lower edge of the visible part. That is 960 − 204 =
	// 756 high, less than five steps of 156, so the twelfth letter is out of sight unless the box
	// scrolls.
	const above = box.convertToNodeSpaceAR(items().at(-1)!.convertToWorldSpaceAR()).y + box.height / 2;
	expect([shown(items().at(-1)!), above > 0]).toEqual([["open"], true]);
});

it("throws away what waits, with the presents in it", async () => {
	await start({ 1: letter(1), 2: letter(2) }, [1]);
	game.tap(view.getChildByPath("panel/delete")!);
	await game.run(0.1);
	// The discarded letter keeps its place in the list, without a button; the 100 diamonds come
	// from letter 1.
	expect([items().map(shown), MailMgr.Instance.isEmpty(), UserData.Instance.diams]).toEqual([[[], []], true, "100"]);
});

it("shows what becomes of its letters, also when it is opened again", async () => {
	await start({ 1: letter(1), 2: letter(2) });
	MgrUi.Instance.closeView(view);
	view = (await MgrUi.Instance.openViewAsync(UIPrefabs.MailView))!;
	await game.run(0.5);
	// The letters follow this only because `MailItem.onEnable` starts their refreshing again.
	game.tap(view.getChildByPath("panel/openAll")!);
	await game.run(0.1);
	expect(items().map(shown)).toEqual([[], []]);
});
