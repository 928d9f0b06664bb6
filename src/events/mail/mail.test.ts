/*
 * Checks when letters come, pay and go, by starting the game again and again at chosen times.
 * `start` sets clock, save and progress and then has `MailMgr` read them; `restart` moves the
 * clock on and carries over nothing but the saved mail. `post` is one object throughout, and
 * `init` gives it the new save each time.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { ASSET_TYPE, LocalStorage, MgrRed, RED_DOT, Tools } from "../../core";
import type { TestGame } from "../../core/testing";
import { MgrLevel } from "../../modes";
import { UserData } from "../../player";
import { hear } from "../../player/testing";
import { QuestChain } from "../../quests";
import "../counts";
import { startTestEvents } from "../testing";
import { MailMgr, MailReceiveType, MailState, MailTimeType } from "./MailMgr";

const { Diamond, Fork } = ASSET_TYPE;
const { UnShow, Show, Received, OutDate, Delete } = MailState;
/**
 * Months count from 0, so this is 8 June 2024, at 23:00. An hour is left of the day, and
 * `restart(0.02)`, some 29 minutes, stays within it.
 */
const SATURDAY = new Date(2024, 5, 8, 23).getTime();
const DAY = 24 * 3600 * 1000;

const letter = (id: number, more: object = {}) => ({
	id,
	title: "",
	desc: "",
	asset: [Diamond, Fork],
	count: [100, 2],
	times: -1,
	receiveType: MailReceiveType.Level,
	receive: 10,
	timeType: MailTimeType.NotLimit,
	time: "",
	...more,
});
/**
 * At level 10 and quest 20005, letter 1 is due, but 2 lacks a level and 3 waits until the chain is
 * past its quest. Letters 4 and 5 are due by the day as well.
 */
const mailbox = {
	1: letter(1),
	2: letter(2, { receive: 11 }),
	3: letter(3, { receiveType: MailReceiveType.Quest, receive: 20005 }),
	4: letter(4, { timeType: MailTimeType.Week, time: "6", ad: true }),
	5: letter(5, { timeType: MailTimeType.Date, time: "2024-5-8" }),
};

let game: TestGame;
const post = MailMgr.Instance;

/** The post as it stands at the next start of the game. */
async function start(now = SATURDAY, save: Readonly<Record<string, unknown>> = {}): Promise<void> {
	game = await startTestEvents([], { now, save, tables: { mailbox } });
	// Level and quest must be set before `init`, which checks all letters at once.
	MgrLevel.Instance = { currNormalLevel: 10 } as MgrLevel;
	QuestChain.Instance.chainQuestId = 20005;
	post.init();
}
const restart = (days: number) =>
	start(Tools.GetNowTime() + days * DAY, { mailData: LocalStorage.getItem("mailData") });
/**
 * By position, not number: `states()[3]` is letter 4, the weekly one.
 */
const states = () => [1, 2, 3, 4, 5].map((id) => post.getMailData(id)!.state);

beforeEach(() => start());

describe("a letter", () => {
	it("comes when the player is far enough, on its day", async () => {
		expect(states()).toEqual([Show, UnShow, UnShow, Show, Show]);
		expect(JSON.parse(LocalStorage.getItem("mailData", ""))[1]).toEqual({
			id: 1,
			outDateTime: 0,
			receiveTimes: 0,
			state: Show,
		});
		QuestChain.Instance.chainQuestId = 20006;
		post.checkMailByReceiveType(MailReceiveType.Quest);
		expect(states()[2]).toBe(Show);
	});

	it("is whole again when a damaged save has lost its number", async () => {
		// The number comes back from the key. `show` needs it to look up how long the letter
		// waits.
		await start(SATURDAY, { mailData: JSON.stringify({ 4: { receiveTimes: 0, state: UnShow } }) });
		post.open(4);
		expect([post.getMailData(4), UserData.Instance.diams]).toMatchObject([{ id: 4, state: Received }, "100"]);
	});

	it("of a weekday comes again after a clock that was ahead", async () => {
		// A letter comes again only when its time has run out. If the first start left these 400
		// days as they are, it would still count as received a week later.
		const opened = { id: 4, outDateTime: SATURDAY + 400 * DAY, receiveTimes: 1, state: Received };
		await start(SATURDAY, { mailData: JSON.stringify({ 4: opened }) });
		await restart(7);
		expect(states()[3]).toBe(Show);
	});

	it("of a weekday pays once a week, however often the game starts", async () => {
		post.receiveAllMail();
		await restart(0.02);
		expect(states()).toEqual([Received, UnShow, UnShow, Received, Received]);
		// Now it is the next Saturday, about 21:05: the weekly letter returns, while the one for a
		// single date does not.
		await restart(6.9);
		expect(states()).toEqual([Received, UnShow, UnShow, Show, Received]);
		await restart(6);
		expect(states()[3]).toBe(OutDate);
	});

	it("of a weekday that was never opened goes before the next one comes", async () => {
		// A check moves a letter one step at most: this one only takes it away, though it is
		// Saturday, and the next one brings it back.
		await restart(7);
		expect(states()[3]).toBe(OutDate);
		await restart(0.02);
		expect(states()[3]).toBe(Show);
	});

	it("pays what is in it, once, whoever asks first", () => {
		const refreshed = hear("fresh-mail");
		post.open(4);
		post.receiveAllMail();
		post.open(4);
		expect([UserData.Instance.diams, UserData.Instance.getItem(Fork)]).toEqual(["300", "6"]);
		// The second `open(4)` finds nothing waiting, so three letters pay 3 × 100 diamonds and 3
		// × 2 forks. The other two follow in order of their numbers.
		expect(refreshed.map(([, id]) => id)).toEqual([4, 1, 5]);
	});

	it("that nobody knows any more is not shown", async () => {
		// The table has no letter 99, so loading drops the record.
		const gone = { id: 99, outDateTime: 0, receiveTimes: 0, state: Show };
		await start(SATURDAY, { mailData: JSON.stringify({ 99: gone }) });
		expect(post.getShowMail().map(({ id }) => id)).toEqual([1, 4, 5]);
	});
});

it("what is thrown away never comes back, what was opened stays", async () => {
	post.open(1);
	// No check leads out of `Delete`, whereas letter 1, which has no time limit, stays received.
	post.deleteAllMail();
	await restart(7);
	expect(states()).toEqual([Received, UnShow, UnShow, Delete, Delete]);
	expect([post.isEmpty(), post.getShowMail()]).toMatchObject([true, [{ id: 1 }]]);
});

it("the badge goes out with the last waiting letter", () => {
	const badges = game.app.addComponent(MgrRed);
	badges.load();
	const lit = () => badges.getNode(RED_DOT.Mail)!.getResult();
	expect(lit()).toBe(1);
	// Each opened letter is saved before the badge is counted again, so the last one finds the box
	// empty.
	post.receiveAllMail();
	expect(lit()).toBe(0);
});
