/** What game code may use of the engine. Nothing here needs a page or a renderer. */
export {
	Asset,
	type AssetKind,
	AudioClip,
	type FrameShape,
	JsonAsset,
	SpriteFrame,
	TextAsset,
	Texture,
} from "./assets/asset";
export { assets } from "./assets/assets";
export type { Bundle, BundleContent, Done, Progress } from "./assets/bundle";
export type { AssetRecord, BundleManifest, FileRef } from "./assets/manifest";
export { type NodeData, Prefab, SceneAsset } from "./assets/node-data";
export { MissingFile } from "./assets/request";
export { SkeletonData, type SkeletonJson } from "./assets/skeleton-data";
export type { AssetSource, PictureFile } from "./assets/source";
export { type AudioEngine, audioEngine, setAudioEngine } from "./audio";
export { Component, type Found, sleep, VisualComponent } from "./component";
export * from "./controls";
export { director } from "./director";
export { type Easing, easings } from "./easing";
export {
	appEvents,
	EngineEvent,
	EventBus,
	type EventName,
	event,
	globalEvents,
	type Listener,
	type PayloadOf,
} from "./events";
export { type Rect, rectContains, rectsMeet, type Size, type Vec2 } from "./geometry";
export { instantiate } from "./instantiate";
export { loop } from "./loop";
export { CustomNodeEvent, Node, Scene } from "./node";
export { NodePool } from "./node-pool";
export { type FileType, type PageServices, page, setPage } from "./page";
export {
	type ComponentClass,
	type ComponentKind,
	component,
	componentClass,
	componentClasses,
	componentName,
} from "./registry";
export { type NodeMirror, type Renderer, setRenderer, showWhole } from "./renderer";
export { type Log, reportError, type Services, services, wait } from "./services";
export { MemoryStorage, storage, type TextStorage, tabStorage } from "./storage";
export * from "./touch";
export { moveKeepingPlace, toLocal, toWorld } from "./transform";
export { stopTweens, Tween, tween, tweenNumber } from "./tween";
export { type Insets, view } from "./view";
export { hideApp, showApp } from "./visibility";
export * from "./visuals";
