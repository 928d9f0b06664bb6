/*
 * Follows a report from an operation of `AnalyticsManager` through `ReporterBridge` to the service
 * behind it. Most of the state is static or shared: the reporter, the neighbours and the querier
 * for new players. `beforeEach` therefore sets all of it again and puts a listener in the
 * reporter's place, which notes names and parameters in `heard`. The last test drops the listener
 * and lets `init` build the reporter of the web portal's channel.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { captureLog } from "../../core/testing";
import { ChannelManager, ChannelType } from "../ChannelManager";
import { channelScripts, loadChannelScripts } from "../channelScripts";
import { neighbours } from "../neighbours";
import { AnalyticsManager } from "./AnalyticsManager";
import { TestReporter } from "./Reporter";
import { ReporterBridge } from "./ReporterBridge";

const analytics = AnalyticsManager.getInstance();
let heard: [string, object][];

beforeEach(() => {
	heard = [];
	// Setting the field directly goes round `init`, so no channel is asked. The own `reportEvent`
	// hides the silent one of the class, and the other methods still do nothing.
	ReporterBridge.sReporter = Object.assign(new TestReporter(), {
		reportEvent: (name: string, params: object) => heard.push([name, params]),
	});
	neighbours.game = { describe: () => ({ Level_ID: 7 }) };
	neighbours.debug = { reportGetGold: false, reportLevelComplete: false };
	// The default querier says false, so `IsNew: true` in the expectations shows that this one was
	// asked.
	AnalyticsManager.setGameDataQuerier({ isNew: () => true });
});

it("tells with every event where the player stands, but for those from before the game runs", () => {
	analytics.reportLoadingStart({ FirstBegin: true });
	analytics.reportGuideStart({ Guide_ID: 3 });
	analytics.reportGetLocalDataError({ reason: "unreadable" });
	// The three events stand for three cases: an early one gets `IsNew` alone, an ordinary one
	// also gets what the game describes, here level 7, and a storage error goes out with nothing
	// added.
	expect(heard).toEqual([
		["Loading_Start", { FirstBegin: true, IsNew: true }],
		["Guide_Start", { Guide_ID: 3, IsNew: true, Level_ID: 7 }],
		["Get_Local_Error", { reason: "unreadable" }],
	]);
});

it("keeps what comes too often to itself until the debug panel asks", () => {
	const earn = () => analytics.reportGoldGet({ GetGoldNum: "5", GetType: "Idle" });
	earn();
	// The switches are read anew at each report, so replacing the object works at once: the first
	// `earn` is dropped, the second is heard, which makes one.
	neighbours.debug = { reportGetGold: true, reportLevelComplete: false };
	earn();
	expect(heard).toHaveLength(1);
});

it("loses reports from before there is a service, and nothing else", () => {
	ReporterBridge.sReporter = null;
	expect(() => analytics.reportGuideStart({ Guide_ID: 3 })).not.toThrow();
	expect(() => analytics.setUserProperty({ Gem: 3 })).not.toThrow();
});

it("sends events to the web portal", async () => {
	const portal = { eventLog: vi.fn() };
	vi.spyOn(ChannelManager, "getChannelType").mockReturnValue(ChannelType.Dummy);
	// The channel's scripts must be loaded before `channelScripts()` is used, here for the wrapper
	// and later in `init` for the reporter's class.
	await loadChannelScripts();
	const wrapper = channelScripts().getWrapper(ChannelType.Dummy) as unknown as { getQuarrowGaming(): object };
	vi.spyOn(wrapper, "getQuarrowGaming").mockReturnValue(portal);
	captureLog();
	// `init` keeps a reporter that is already there, so the listener from `beforeEach` has to go
	// first.
	ReporterBridge.sReporter = null;
	ReporterBridge.init();
	analytics.reportGuideFinish({ Guide_ID: 3 });
	const event = { name: "Guide_Finish", props: { Guide_ID: 3, IsNew: true, Level_ID: 7 } };
	// The portal's event may carry more fields than these two, but its `props` must match in full.
	expect(portal.eventLog).toHaveBeenCalledExactlyOnceWith(expect.objectContaining(event));
	vi.restoreAllMocks();
});
