/*
 * Logs each event and passes it on to the portal, if there is one.
 */
import { services } from "../../engine";
import { type Properties, SilentReporter } from "../reports/Reporter";
import { DummySdkWrapper, type Portal } from "./DummySdkWrapper";

/** Sends the events to the web portal, which keeps no properties of players. */
export class DummyReporter extends SilentReporter {
	private quarrowGaming: Portal | null = null;

	override init(): void {
		// Taken once, so the wrapper's own init must have run before; otherwise this stays null
		// and events reach only the log.
		this.quarrowGaming = DummySdkWrapper.getInstance().getQuarrowGaming();
	}

	override reportEvent(name: string, props: Properties): void {
		services.log.log(name, props);
		this.quarrowGaming?.eventLog({
			name,
			props,
			onSuccess: () => services.log.log("eventLog success ===>"),
			onFailed: () => services.log.log("eventLog onFailed ===>"),
		});
	}
}
