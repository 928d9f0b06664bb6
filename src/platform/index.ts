export { ChannelManager, ChannelType } from "./ChannelManager";
export { cloudCopy } from "./cloudCopy";
export { FbInstantAdWrapper } from "./FbInstantAdWrapper";
export { FbInstantSdkWrapper } from "./FbInstantSdkWrapper";
export { SdkBridge, SupportAPI } from "./SdkBridge";
export * from "./SdkWrapper";
export { AdsManager, AnalyticsManager, ReporterBridge } from "./standIns";
