import type { CloudCopy } from "../core";
import { ChannelManager, ChannelType } from "./ChannelManager";
import { FbInstantSdkWrapper } from "./FbInstantSdkWrapper";

const hostCopy: CloudCopy = {
	read: (names) => FbInstantSdkWrapper.getInstance().getDataAsync(names),
	write: (record) => FbInstantSdkWrapper.getInstance().setDataAsync(record),
};

/** Where the save keeps its second copy; null on a channel whose host keeps none. */
export function cloudCopy(): CloudCopy | null {
	return ChannelManager.getChannelType() === ChannelType.FACEBOOK ? hostCopy : null;
}
