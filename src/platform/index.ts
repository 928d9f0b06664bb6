/** The launch scene takes the few files that it needs one by one, so that the rest of this loads later. */
export * from "./ads/AdsManager";
export * from "./ads/MgrAds";
export * from "./ads/placements";
export { ChannelManager, ChannelType } from "./ChannelManager";
export { channelScripts } from "./channelScripts";
export { cloudCopy } from "./cloudCopy";
export { FbInstantAdWrapper } from "./FbInstantAdWrapper";
export { FbInstantSdkWrapper } from "./FbInstantSdkWrapper";
export { neighbours } from "./neighbours";
export { AnalyticsManager } from "./reports/AnalyticsManager";
export { ReporterBridge } from "./reports/ReporterBridge";
export { SdkBridge, SupportAPI } from "./SdkBridge";
export * from "./SdkWrapper";
export { MgrSubscribe } from "./subscriptions/MgrSubscribe";
