import { MgrUi, UIPrefabs } from "../../core";
import { MgrObtain } from "../../player";
import { sleepOver } from "./sampleNight";

const KINDS = 4;

/** After some luck: chance alone often finds a single kind of gear. */
export function open(): void {
	sleepOver();
	const obtain = MgrObtain.Instance;
	for (let tries = 0; tries < 30; tries++) {
		obtain.genBonusReward();
		if (Object.keys(obtain.getBunusInfo().items).length >= KINDS) break;
	}
	void MgrUi.Instance.openViewAsync(UIPrefabs.IdleBonusView);
}
