export type Properties = Readonly<Record<string, unknown>>;

/** An analytics service. Events happen once; a property is true of the player until it is set again. */
export interface Reporter {
	init(): void;
	reportEvent(name: string, params: Properties): void;
	/** From here on the service measures how long it takes until the event. */
	beginTimeEvent(name: string): void;
	setUserProperty(properties: Properties): void;
	/** Only the first value counts. */
	setOnceUserProperty(properties: Properties): void;
	/** Adds to numbers. */
	incUserProperty(properties: Properties): void;
}

/** Tells several services at once. */
export class AggregatedReporter implements Reporter {
	reporters: readonly Reporter[] = [];

	setReporters(reporters: readonly Reporter[]): void {
		this.reporters = reporters;
	}

	init(): void {
		for (const reporter of this.reporters) reporter.init();
	}
	reportEvent(name: string, params: Properties): void {
		for (const reporter of this.reporters) reporter.reportEvent(name, params);
	}
	beginTimeEvent(name: string): void {
		for (const reporter of this.reporters) reporter.beginTimeEvent(name);
	}
	setUserProperty(properties: Properties): void {
		for (const reporter of this.reporters) reporter.setUserProperty(properties);
	}
	setOnceUserProperty(properties: Properties): void {
		for (const reporter of this.reporters) reporter.setOnceUserProperty(properties);
	}
	incUserProperty(properties: Properties): void {
		for (const reporter of this.reporters) reporter.incUserProperty(properties);
	}
}

/** Tells nobody. */
export class SilentReporter implements Reporter {
	init(): void {}
	reportEvent(_name: string, _params: Properties): void {}
	beginTimeEvent(_name: string): void {}
	setUserProperty(_properties: Properties): void {}
	setOnceUserProperty(_properties: Properties): void {}
	incUserProperty(_properties: Properties): void {}
}

/** The analytics service of the host and the mini-games. None is joined yet, so nothing leaves the game. */
export class ThinkingH5Reporter extends SilentReporter {}

/** The same for channels without such a service. */
export class TestReporter extends SilentReporter {}
