import { Language, MgrUi } from "../../core";
import { type Component, services } from "../../engine";
import { Alert } from "../../ui";
import { neighbours } from "../neighbours";

/**
 * Loads until it succeeds, again whenever the player says so. Never settles when the owner has gone by then, or left the
 * stage with the whole scene, as in a game that starts anew.
 */
export async function insist(owner: Component, load: () => Promise<unknown>): Promise<void> {
	const isGone = () => !owner.isValid || !owner.node.activeInHierarchy;
	for (;;) {
		try {
			await MgrUi.tellIfLong(load());
			break;
		} catch (error) {
			if (isGone()) break;
			services.log.error("The battle can't load:", error);
			if (!(await neighbours.site.rescue())) await askToRetry();
		}
	}
	if (isGone()) await new Promise(() => {});
}

function askToRetry(): Promise<void> {
	return new Promise((resolve) => {
		Alert.open(Language.Instance.getLangByID("battle_load_failed")).confirm(resolve);
	});
}
