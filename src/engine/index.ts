/** What game code may use of the engine. Nothing here needs a page or a renderer. */
export {
	Asset,
	type AssetKind,
	AudioClip,
	JsonAsset,
	SpriteFrame,
	TextAsset,
	Texture,
} from "./assets/asset";
export { type NodeData, Prefab, SceneAsset } from "./assets/node-data";
export { SkeletonData } from "./assets/skeleton-data";
export { Component, sleep, VisualComponent } from "./component";
export { type Easing, easings } from "./easing";
export { appEvents, EventBus, globalEvents, type Listener } from "./events";
export { type Rect, rectContains, rectsMeet, type Size, type Vec2 } from "./geometry";
export { loop } from "./loop";
export { CustomNodeEvent, Node, Scene } from "./node";
export {
	type ComponentClass,
	type ComponentKind,
	component,
	componentClass,
	componentName,
} from "./registry";
export { type NodeMirror, type Renderer, setRenderer } from "./renderer";
export { type Log, type Services, services, wait } from "./services";
export { moveKeepingPlace } from "./transform";
export { stopTweens, Tween, tween, tweenNumber } from "./tween";
