import { ChannelManager, ChannelType } from "./ChannelManager";

type ChannelScripts = typeof import("./channels");

let scripts: ChannelScripts | null = null;

/** Fetches what the channel needs besides the host SDK. Players who come through the host never load it. */
export async function loadChannelScripts(): Promise<void> {
	if (ChannelManager.getChannelType() !== ChannelType.FACEBOOK) scripts = await import("./channels");
}

/** The wrappers and services of all channels but the host's; there from the start on, wherever the channel needs them. */
export function channelScripts(): ChannelScripts {
	if (!scripts) throw new Error("The scripts of this channel are not loaded");
	return scripts;
}
