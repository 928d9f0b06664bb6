import { AppConst, GlobalEvent, LocalStorage, SUMMON_TYPE, TimeUtil, Tools } from "../core";
import { appEvents, services } from "../engine";
import { AnalyticsManager } from "../platform/reports/AnalyticsManager";
import { ReporterBridge } from "../platform/reports/ReporterBridge";
import { noteBeginning } from "../player/records/beginning";
import type { MgrSummon } from "../store";
import { Mgrs } from "./Mgrs";

let isFirstBegin = false;

/** Whether this is the player's first run of the game. */
export function isNewPlayer(): boolean {
	return isFirstBegin;
}

export function CheckIsFirstBegin(): void {
	isFirstBegin = LocalStorage.getItem("firstBegin", true);
	if (isFirstBegin) LocalStorage.setItem("firstBegin", false);
}

/** Sets up the reports and tells about this start of the game. */
export function initAnalytics(): void {
	ReporterBridge.init();
	AnalyticsManager.setGameDataQuerier({ isNew: () => TimeUtil.isSameUtcDate(noteBeginning()) });
	AnalyticsManager.setVersion(AppConst.VERSION);
	const analytics = AnalyticsManager.getInstance();
	analytics.reportCommonProperties();
	analytics.setOnceUserProperty({ LogOnTime: TimeUtil.getNowTime() });
	analytics.setUserProperty({ OpenNum: getOpenNum() });
}

/** Counts this start of the game. */
function getOpenNum(): number {
	const openNum = LocalStorage.getItem("openNum", 0) + 1;
	LocalStorage.setItem("openNum", openNum);
	return openNum;
}

/** Counts the days on which the game was played. */
export function reportNewDay(): void {
	if (!TimeUtil.isSameUtcDate(LocalStorage.getItem("loginDay", 0))) {
		LocalStorage.setItem("playDays", LocalStorage.getItem("playDays", 0) + 1);
		AnalyticsManager.getInstance().incUserProperty({ playDays: 1 });
	}
	LocalStorage.setItem("loginDay", Tools.GetNowTime());
}

/** Reports the start, and from then on how long the player stays each time. The listeners end with `owner`. */
export function reportStartBegin(owner: object): void {
	const analytics = AnalyticsManager.getInstance();
	const firstBegin = { FirstBegin: isFirstBegin };
	analytics.reportLoadingStart(firstBegin);
	analytics.reportStartLogin(firstBegin);
	const beginStretch = (): void => {
		AnalyticsManager.gameTime = Tools.GetNowTime();
	};
	beginStretch();
	appEvents.on(GlobalEvent.GameResume, beginStretch, owner);
	appEvents.on(
		"hide",
		() => {
			analytics.reportLevelGame({
				Summon_Gear: summonCount(SUMMON_TYPE.Gear),
				Summon_Skill: summonCount(SUMMON_TYPE.Skill),
				Summon_Partner: summonCount(SUMMON_TYPE.Partner),
				Duration: (Tools.GetNowTime() - AnalyticsManager.gameTime) / 1000,
			});
			beginStretch();
		},
		owner,
	);
}

function summonCount(type: SUMMON_TYPE): number {
	if (!Mgrs.Instance?.isLoaded) return 0;
	return Mgrs.Instance.mgr<MgrSummon>("MgrSummon")?.getLvData(type)?.total ?? 0;
}

/** Tells how long the player has waited since the engine began to run; once, for a game that starts again was played meanwhile. */
export function reportLoadingTime(): void {
	const startTime = globalThis.fb?.startTime;
	if (!startTime) return;
	globalThis.fb = {};
	const duration = services.now() - startTime;
	services.log.log("enter use time:", duration);
	AnalyticsManager.getInstance().reportLoadingFinish({ Loading_Duration: duration, FirstBegin: isFirstBegin });
}
