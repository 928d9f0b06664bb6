/*
 * Opens the takings popup with two kinds of coin, 68 experience in sum and no levels reached.
 */
import { UIPrefabs } from "../../core";
import { openOnIsland } from "./sampleIsland";

export function open(): void {
	const takings = { exp: "34", levelUpList: [] };
	const receiveInfos = [
		{ ...takings, coin: "1240", coinType: 3001 },
		{ ...takings, coin: "87", coinType: 3002 },
	];
	openOnIsland(UIPrefabs.UIRobObtainCionView, { receiveInfos });
}
