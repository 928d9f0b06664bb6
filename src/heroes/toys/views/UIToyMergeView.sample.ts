/*
 * Opens the merge window on sample toys and fills it by sending the confirming event directly,
 * without the window that asks.
 */
import { GlobalEvent, MgrUi, UIPrefabs } from "../../../core";
import { globalEvents } from "../../../engine";
import { MgrToy } from "../MgrToy";
import { grantSampleToys } from "../sampleToys";

/** All that a merge takes is chosen. */
export async function open(): Promise<void> {
	grantSampleToys();
	// The view listens only once it is enabled; earlier events would be lost.
	await MgrUi.Instance.openViewAsync(UIPrefabs.UIToyMergeView);
	const toys = MgrToy.Instance;
	const alike = toys.getMergeOrderToyData().filter(({ quality, toyId }) => quality === 3 && toyId !== toys.curEquipId);
	const { qualityUp } = toys.getToyCfg(alike[0]!.id)!;
	// The first becomes the source, which qualityUp counts too.
	for (const { toyId } of alike.slice(0, qualityUp)) globalEvents.emit(GlobalEvent.SelectToySure, toyId);
}
