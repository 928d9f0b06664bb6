import { AppConst, form, GlobalEvent, Kept, SUMMON_TYPE, TimeUtil, Tools } from "../core";
import { appEvents, services } from "../engine";
import { AnalyticsManager } from "../platform/reports/AnalyticsManager";
import { ReporterBridge } from "../platform/reports/ReporterBridge";
import { noteBeginning } from "../player/records/beginning";
import type { MgrSummon } from "../store";
import { Mgrs } from "./Mgrs";

const firstBegin = new Kept("firstBegin", form.flag(true));
const starts = new Kept("openNum", form.number());
const lastLogin = new Kept("loginDay", form.number());
const playDays = new Kept("playDays", form.number());

let isFirstBegin = false;

/** Whether this is the player's first run of the game. */
export function isNewPlayer(): boolean {
	return isFirstBegin;
}

export function CheckIsFirstBegin(): void {
	isFirstBegin = firstBegin.value;
	if (isFirstBegin) firstBegin.value = false;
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
	return ++starts.value;
}

/** Counts the days on which the game was played. */
export function reportNewDay(): void {
	if (!TimeUtil.isSameUtcDate(lastLogin.value)) {
		playDays.value++;
		AnalyticsManager.getInstance().incUserProperty({ playDays: 1 });
	}
	lastLogin.value = Tools.GetNowTime();
}

/** Reports the start, and from then on how long the player stays each time. The listeners end with `owner`. */
export function reportStartBegin(owner: object): void {
	const analytics = AnalyticsManager.getInstance();
	const start = { FirstBegin: isFirstBegin };
	analytics.reportLoadingStart(start);
	analytics.reportStartLogin(start);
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

/** Tells at each entry into the game how long ago the engine began to run. The launch scene has no save yet, which reports need. */
export function reportLoadingTime(): void {
	const startTime = globalThis.fb?.startTime;
	if (!startTime || !Mgrs.Instance?.isLoaded) return;
	const duration = services.now() - startTime;
	services.log.log("enter use time:", duration);
	AnalyticsManager.getInstance().reportLoadingFinish({ Loading_Duration: duration, FirstBegin: isFirstBegin });
}
