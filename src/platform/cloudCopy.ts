import type { CloudCopy } from "../core";
import { wait } from "../engine";
import { ChannelManager, ChannelType } from "./ChannelManager";
import { FbInstantSdkWrapper } from "./FbInstantSdkWrapper";

/** The start waits for the cloud copy. A host that keeps silent counts as one that refuses. */
const PATIENCE_SECONDS = 10;

const hostCopy: CloudCopy = {
	read: (names) => Promise.race([FbInstantSdkWrapper.getInstance().getDataAsync(names), silence()]),
	write: (record) => FbInstantSdkWrapper.getInstance().setDataAsync(record),
};

/** Where the save keeps its second copy; null on a channel whose host keeps none. */
export function cloudCopy(): CloudCopy | null {
	return ChannelManager.getChannelType() === ChannelType.FACEBOOK ? hostCopy : null;
}

async function silence(): Promise<never> {
	await wait(PATIENCE_SECONDS);
	throw new Error("The host doesn't answer");
}
