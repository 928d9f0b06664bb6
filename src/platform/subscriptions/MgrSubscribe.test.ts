import { beforeEach, describe, expect, it, vi } from "vitest";
import { Language, LocalStorage, Tools } from "../../core";
import { captureLog, startTestGame, type TestGame } from "../../core/testing";
import { MgrObtain } from "../../player";
import { ChannelManager, ChannelType } from "../ChannelManager";
import { channelScripts, loadChannelScripts } from "../channelScripts";
import { neighbours } from "../neighbours";
import { AnalyticsManager } from "../reports/AnalyticsManager";
import { MgrSubscribe } from "./MgrSubscribe";

vi.mock("../../../settings.json", async (original) => {
	const settings = await original<typeof import("../../../settings.json")>();
	const messages = { shopRefreshed: "shop", idleStoreFull: "idle", keysRefilled: "keys", newVersion: "version" };
	return { ...settings, wechat: { ...settings.wechat, messages } };
});

const HOUR = 3600_000;
const NOW = new Date(2024, 2, 5, 7, 59).getTime();
const manager = MgrSubscribe.scrMgr;

let game: TestGame;
/** What the player answers to a template; "accept" if nothing is said. */
let choices: Record<string, string>;
let asked: string[][];
let sent: { template: string; fields: Record<string, { value: string }>; delay: number }[];

/** Hours until the player may be asked about a template again. */
const rest = (template: string) => (Number(manager.getSubscribeTime(template)) - Tools.GetNowTime()) / HOUR;

beforeEach(async () => {
	game = await startTestGame({ now: NOW });
	captureLog();
	await loadChannelScripts();
	const { WxAdManager, QmSdk } = channelScripts();
	vi.spyOn(ChannelManager, "getChannelType").mockReturnValue(ChannelType.WECHAT);
	[choices, asked, sent] = [{}, [], []];
	vi.spyOn(WxAdManager.getInstance(), "getSubscribePermissions").mockImplementation(async (templates, onAnswer) => {
		asked.push([...templates]);
		const answers = templates.map((template) => [template, choices[template] ?? "accept"]);
		const answer = { errMsg: "requestSubscribeMessage:ok", ...Object.fromEntries(answers) };
		onAnswer(answer);
		return answer;
	});
	vi.spyOn(QmSdk.instance, "sendSubscribeMsg").mockImplementation(async (template, fields, delay) => {
		sent.push({ template, fields: fields as never, delay });
		return { msg: "ok" };
	});
	vi.spyOn(QmSdk.instance, "updateUserVersion").mockRejectedValue("");
	neighbours.shop = { dailyOpenMoment: NOW - 23 * HOUR };
	neighbours.levels = { currNormalLevel: 1, lastAutoReplenished: NOW - 30 * HOUR };
	neighbours.guide = { isInGuide: () => false };
	const obtain = game.app.addComponent(MgrObtain);
	vi.spyOn(obtain, "getCollectTime").mockReturnValue(11 * 3600);
	vi.spyOn(obtain, "getCollectSpeed").mockReturnValue("10");
	vi.spyOn(obtain, "getIdleInfo").mockReturnValue({ coins: "400", items: {} });
	manager.init();
});

it("asks once, and then writes at every visit until the permission ends", async () => {
	const report = vi.spyOn(AnalyticsManager.getInstance(), "reportSubscribePromission");
	await manager.checkShopSubscribe();
	expect([asked, sent.map(({ delay }) => delay), rest("shop")]).toEqual([[["shop"]], [HOUR], 24]);
	expect(report).toHaveBeenCalledExactlyOnceWith({ Push_Type: "ShopRefresh" });
	manager.init(); // the next start
	await manager.checkShopSubscribe();
	expect([asked.length, sent.length]).toEqual([1, 2]);
	Tools.serverTime += 25 * HOUR;
	await manager.checkShopSubscribe();
	expect(asked.length).toBe(2);
});

it("asks nobody again for two days who has refused, and leaves it to the platform what reaches him meanwhile", async () => {
	choices.idle = "reject";
	await manager.checkHangUpSubscribe();
	expect([asked.length, sent.length, rest("idle")]).toEqual([1, 0, 48]);
	await manager.checkHangUpSubscribe();
	expect([asked.length, sent.length]).toEqual([1, 1]);
});

it("asks about keys and versions at once, and of versions for a month at a time", async () => {
	await manager.checkEctypeAndVersion();
	expect(asked).toEqual([["keys", "version"]]);
	expect(sent).toMatchObject([{ template: "keys", delay: 0, fields: { character_string1: { value: "2/2" } } }]);
	expect([rest("keys"), rest("version")]).toEqual([24, 30 * 24]);
	await manager.checkEctypeAndVersion();
	expect(asked).toHaveLength(1);
});

it("writes anew about the idle store on every level, while it fills and may be told", async () => {
	manager.repostHangUpMsg();
	expect(sent).toHaveLength(0);
	await manager.checkHangUpSubscribe();
	manager.repostHangUpMsg();
	expect(sent.map(({ delay }) => delay)).toEqual([HOUR, HOUR]);
	const amount = "金币：1A"; // 1000 when the store is full
	expect(sent[1].fields).toMatchObject({ thing1: { value: amount }, time3: { value: "12:00" } });
	vi.spyOn(MgrObtain.Instance, "getCollectTime").mockReturnValue(12 * 3600);
	manager.repostHangUpMsg();
	expect(sent).toHaveLength(2);
});

it.each([
	{ time: "7:59", minutes: 0, opening: "2024-3-5 08:00", days: "2024-3-5 08:00~2024-3-6 08:00" },
	{ time: "8:00", minutes: 1, opening: "2024-3-6 08:00", days: "2024-3-6 08:00~2024-3-7 08:00" },
])("at $time the shop opens next on $opening", async ({ minutes, opening, days }) => {
	Tools.serverTime += minutes * 60_000;
	await manager.checkShopSubscribe();
	expect([sent[0].fields.time3.value, sent[0].fields.time4.value]).toEqual([opening, days]);
});

it("says it in the player's language if that is short enough for the platform", async () => {
	const say = vi.spyOn(Language.Instance, "getLangByID");
	for (const length of [20, 21]) {
		say.mockReturnValue("x".repeat(length));
		await manager.checkShopSubscribe();
	}
	expect(sent.map(({ fields }) => fields.thing1.value)).toEqual(["x".repeat(20), "免费钻石冷却完毕，快上线领取吧！"]);
});

describe("nobody is asked", () => {
	const visitAll = async () => {
		await manager.checkShopSubscribe();
		await manager.checkHangUpSubscribe();
		await manager.checkEctypeAndVersion();
		manager.repostHangUpMsg();
		manager.repostVersionMsg();
		return asked.length + sent.length;
	};

	it("on other channels", async () => {
		vi.spyOn(ChannelManager, "getChannelType").mockReturnValue(ChannelType.FACEBOOK);
		expect(await visitAll()).toBe(0);
	});

	it("during a lesson", async () => {
		neighbours.guide = { isInGuide: () => true };
		expect(await visitAll()).toBe(0);
	});
});

it.each(["{", "null", "3"])("starts anew from a record that reads %j", async (stored) => {
	LocalStorage.setItem("subscribeData", stored);
	manager.init();
	await manager.checkShopSubscribe();
	expect(asked).toHaveLength(1);
});
