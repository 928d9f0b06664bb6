import type { CloudCopy } from "../core";
import { wait } from "../engine";
import { ChannelManager, ChannelType } from "./ChannelManager";
import { FbInstantSdkWrapper } from "./FbInstantSdkWrapper";

/** A host that keeps silent counts as one that refuses. The start waits for what it reads. */
const SECONDS_TO_READ = 10;
const SECONDS_TO_WRITE = 60;

const hostCopy: CloudCopy = {
	read: (names) => Promise.race([FbInstantSdkWrapper.getInstance().getDataAsync(names), silence(SECONDS_TO_READ)]),
	write: (record) => Promise.race([FbInstantSdkWrapper.getInstance().setDataAsync(record), silence(SECONDS_TO_WRITE)]),
};

/** Where the save keeps its second copy; null on a channel whose host keeps none. */
export function cloudCopy(): CloudCopy | null {
	return ChannelManager.getChannelType() === ChannelType.FACEBOOK ? hostCopy : null;
}

async function silence(seconds: number): Promise<never> {
	await wait(seconds);
	throw new Error("The host doesn't answer");
}
