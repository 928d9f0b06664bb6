/*
 * Opens the banner with a fixed hero and boss.
 */
import { MgrUi, UIPrefabs, ViewLayer } from "../../../core";

export function open(): void {
	void MgrUi.Instance.openViewAsync(UIPrefabs.BossBattleTip, {
		data: { heroId: 41101, bossId: 11019 },
		priority: ViewLayer.Banners,
	});
}
