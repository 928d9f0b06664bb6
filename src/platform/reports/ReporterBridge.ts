/*
 * Holds the one reporter of the running game and passes events and player properties on to it.
 * `init` picks the reporter by channel and starts it, so the channel must be settled before.
 * `AnalyticsManager` is the caller for events and properties, and it looks at `sReporter` itself
 * to skip the work while there is none.
 */
import { services } from "../../engine";
import { ChannelManager, ChannelType } from "../ChannelManager";
import { channelScripts } from "../channelScripts";
import { AggregatedReporter, type Properties, type Reporter, TestReporter, ThinkingH5Reporter } from "./Reporter";

/** Hands reports to the analytics service of the channel. Until it is set up, whatever happens goes unreported. */
export class ReporterBridge {
	/**
	 * Can be filled before `init`, which then keeps what it finds. While it is null, the calls
	 * below do nothing and throw nothing; what they were given is not stored for later.
	 */
	static sReporter: Reporter | null = null;

	static init(): void {
		// A second `init` builds no second reporter, but it does call `init` on the existing one
		// again.
		ReporterBridge.sReporter ??= makeReporter();
		ReporterBridge.sReporter.init();
	}

	static reportEvent(name: string, params: Properties): void {
		ReporterBridge.sReporter?.reportEvent(name, params);
	}
	static beginEventTime(name: string): void {
		ReporterBridge.sReporter?.beginTimeEvent(name);
	}
	static setUserProperty(properties: Properties): void {
		ReporterBridge.sReporter?.setUserProperty(properties);
	}
	static setOnceUserProperty(properties: Properties): void {
		ReporterBridge.sReporter?.setOnceUserProperty(properties);
	}
	static incUserProperty(properties: Properties): void {
		ReporterBridge.sReporter?.incUserProperty(properties);
	}
}

/**
 * The portal's channel gets its reporter bare; the others get an aggregate, filled before it is
 * returned so that the `init` that follows reaches its members.
 */
function makeReporter(): Reporter {
	const channel = ChannelManager.getChannelType();
	services.log.log(`channelType is ${channel}`);
	// The class comes with the channel's scripts, so they have to be loaded by now. The inner
	// parentheses make `new` apply to `DummyReporter` and not to `channelScripts`.
	if (channel === ChannelType.Dummy) return new (channelScripts().DummyReporter)();
	// Test and ANDROID count as test channels; FACEBOOK, for one, takes the other branch. Both
	// classes inherit the silent methods, so for now the choice changes nothing that is sent.
	const isTest = channel === ChannelType.Test || channel === ChannelType.ANDROID;
	const reporter = new AggregatedReporter();
	reporter.setReporters([isTest ? new TestReporter() : new ThinkingH5Reporter()]);
	return reporter;
}
