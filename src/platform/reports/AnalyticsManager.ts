import { neighbours } from "../neighbours";
import { type ReportEvent, ReportEventEnum } from "./ReportEventEnum";
import type { Properties } from "./Reporter";
import { ReporterBridge } from "./ReporterBridge";

type Events = typeof ReportEventEnum;
type FieldsOf<Event> = Event extends ReportEvent<infer Fields> ? Fields : never;
type Reports = {
	[Operation in keyof Events]: (params: Readonly<Record<FieldsOf<Events[Operation]>, unknown>>) => void;
};

const { reportLoadingStart, reportStartLogin, reportGetLocalDataError, reportSaveLocalDataError } = ReportEventEnum;
/** Reports of a game that isn't running yet: there is little to tell of it. */
const EARLY: readonly string[] = [reportLoadingStart, reportStartLogin];
const BARE: readonly string[] = [reportGetLocalDataError, reportSaveLocalDataError];

/** An operation for each event, as `ReportEventEnum` lists them. */
const EventReports = class {} as new () => Reports;
for (const [operation, event] of Object.entries(ReportEventEnum)) {
	Object.defineProperty(EventReports.prototype, operation, {
		value: (params: Properties) => report(event, params),
		configurable: true,
		writable: true,
	});
}

/** Where every feature reports what the player does, and what is true of them from now on. */
export class AnalyticsManager extends EventReports {
	private static readonly instance = new AnalyticsManager();
	static gameDataQuerier = { isNew: () => false };
	static version = "";
	static currNormalLevel = 1;
	/** When the current stretch of play began, in milliseconds of the game clock. */
	static gameTime = 0;

	static getInstance(): AnalyticsManager {
		return AnalyticsManager.instance;
	}
	static setGameDataQuerier(querier: { isNew(): boolean }): void {
		AnalyticsManager.gameDataQuerier = querier;
	}
	static setVersion(version: string): void {
		AnalyticsManager.version = version;
	}
	static setNormalLevelID(level: number): void {
		AnalyticsManager.currNormalLevel = level;
	}

	reportCommonProperties(): void {
		this.setOnceUserProperty({ InstallVersion: AnalyticsManager.version });
		this.setUserProperty({ GameVersion: AnalyticsManager.version });
	}
	setUserProperty(properties: Properties): void {
		ReporterBridge.setUserProperty(properties);
	}
	/** Only the first value counts. */
	setOnceUserProperty(properties: Properties): void {
		ReporterBridge.setOnceUserProperty(properties);
	}
	incUserProperty(properties: Properties): void {
		ReporterBridge.incUserProperty(properties);
	}
}

/** What happens all the time is told only when the debug panel asks for it. */
function isWanted(event: string): boolean {
	const { reportGetGold, reportLevelComplete } = neighbours.debug;
	if (event === ReportEventEnum.reportGoldGet) return reportGetGold;
	return event !== ReportEventEnum.reportWaveSuccess || reportLevelComplete;
}

function report(event: string, params: Properties): void {
	if (!ReporterBridge.sReporter || !isWanted(event)) return;
	ReporterBridge.reportEvent(event, { ...params, ...commonProperties(event) });
}

/** What goes with the event besides what its caller tells. */
function commonProperties(event: string): Properties {
	if (BARE.includes(event)) return {};
	const IsNew = AnalyticsManager.gameDataQuerier.isNew();
	return EARLY.includes(event) ? { IsNew } : { IsNew, ...neighbours.game.describe() };
}
