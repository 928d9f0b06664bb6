import {
	type CanvasComponent,
	type ComponentKind,
	type EngineComponent,
	type EngineNode,
	type PictureComponent,
	showRemotePicture,
	type TextComponent,
} from "../../common/engine";
import { publish } from "../../common/page";
import { page } from "../page";
import { SdkUtil } from "../SdkUtil";

const TAG = "VxUiPatcher";
/** As many names as the log shows of a node's path. */
const LOGGED_PATH = "scene/parent/node";
const REMOTE_PICTURE = "vx_sdk/avatars/profile_pic.jpg";

type Target = EngineNode | EngineComponent;

/** Nodes that were moved or enlarged carry a mark: that happens to each of them once. */
type PatchedNode = EngineNode & { vxMoved?: boolean; vxGrown?: boolean };

/**
 * Finds nodes of the running game and changes them, for scripts of the host's page. A path names a node and up to three
 * of its ancestors, the outermost first: "hud/top/money".
 */
export class UiPatcher {
	private static patcher: UiPatcher | null = null;

	static get instance(): UiPatcher {
		if (!UiPatcher.patcher) {
			const patcher = new UiPatcher();
			UiPatcher.patcher = patcher;
			publish({
				VxLogPair: (pair: [unknown, boolean?]) => patcher.logPair(pair),
				VxLogNode: (target: unknown) => patcher.logNode(target),
				VxLogOwner: (target: unknown) => patcher.logOwner(target),
			});
		}
		return UiPatcher.patcher;
	}

	/** Writes to the log where an object of the engine stands in the scene. */
	static logTarget(target: unknown, label: string, flag = false): void {
		const patcher = UiPatcher.instance;
		if (isComponent(target)) {
			SdkUtil.logScene(TAG, label, 1111, patcher.shortPath(target.node, LOGGED_PATH), flag, target.node);
		} else if (isNode(target)) {
			SdkUtil.logScene(TAG, label, 2222, patcher.shortPath(target, LOGGED_PATH), flag, target);
		} else {
			SdkUtil.logScene(`${TAG}?`, label, 33333, flag, target);
		}
	}

	logPair([target, flag]: [unknown, boolean?]): void {
		UiPatcher.logTarget(target, "VxLogPair", flag);
	}

	logNode(target: unknown): void {
		UiPatcher.logTarget(target, "VxLogNode");
	}

	logOwner(target: unknown): void {
		UiPatcher.logTarget(target, "VxLogOwner");
	}

	/** The node, or that of the component, or an ancestor so many steps above it. */
	climb(target: Target, up = 0): PatchedNode {
		let node = isComponent(target) ? target.node : target;
		for (let step = 0; step < up; step++) node = node.parent!;
		return node;
	}

	/** The node's path with as many names as the pattern has, but `maxUp` ancestors at most. */
	shortPath(node: EngineNode, pattern: string, maxUp = 3): string {
		const names = [node.name];
		for (let { parent } = node; parent && names.length <= maxUp; { parent } = parent) names.push(parent.name);
		return names.slice(0, pattern.split("/").length).reverse().join("/");
	}

	/** First the children, then what is below the first of them, and so on. */
	listDescendants(node: EngineNode): EngineNode[] {
		return [...node.children, ...node.children.flatMap((child) => this.listDescendants(child))];
	}

	findByPath(root: EngineNode, path: string): EngineNode | undefined {
		const list = this.listDescendants(root);
		const found = list.find((node) => this.shortPath(node, path) === path);
		SdkUtil.logScene(TAG, "findByPath", path, list, found, found && this.shortPath(found, path));
		return found;
	}

	/** Looks in the whole scene for what isn't below the root. */
	findNode(root: EngineNode, path: string): EngineNode | undefined {
		const scene = page.VxEngine?.director.scene;
		return this.findByPath(root, path) ?? (scene ? this.findByPath(scene, path) : undefined);
	}

	/** The canvases below a node. */
	collectChildComponents(node: EngineNode): CanvasComponent[] {
		const { Canvas } = page.VxEngine!.classes;
		const own = node.children.map((child) => child.getComponent(Canvas)).filter(Boolean);
		return [...own, ...node.children.flatMap((child) => this.collectChildComponents(child))];
	}

	setFlagAtPath(root: EngineNode, path: string, value: boolean): void {
		const node = this.findNode(root, path);
		if (node) this.setFlag(node, value);
	}

	moveByAtPath(root: EngineNode, path: string, offset: { x: number; y: number }): void {
		const node = this.findNode(root, path);
		if (node) this.moveBy(node, offset);
	}

	setTextAtPath(root: EngineNode, path: string, text: string): void {
		const node = this.findNode(root, path);
		if (node) this.setText(node, text);
	}

	setCoordinateAtPath(root: EngineNode, path: string, value: number, isX = true): void {
		const node = this.findNode(root, path);
		if (node) this.setCoordinate(node, value, isX);
	}

	growSizeAtPath(root: EngineNode, path: string, extra: { width: number; height: number }): void {
		const node = this.findNode(root, path);
		if (node) this.growSize(node, extra);
	}

	/** Shows or hides a node. */
	setFlag(target: Target, value: boolean, up = 0): void {
		this.climb(target, up).active = value;
	}

	moveBy(target: Target, offset: { x: number; y: number }, up = 0): void {
		const node = this.climb(target, up);
		if (node.vxMoved) return;
		node.vxMoved = true;
		node.x += offset.x;
		node.y += offset.y;
	}

	setText(target: Target, text: string, up = 0): void {
		const node = this.climb(target, up);
		const { Label, RichText } = page.VxEngine!.classes;
		for (const kind of [Label, RichText] as ComponentKind<TextComponent>[]) {
			const component: TextComponent | null = node.getComponent(kind);
			if (component) component.string = text;
		}
	}

	setCoordinate(target: Target, value: number, isX = true, up = 0): void {
		this.climb(target, up)[isX ? "x" : "y"] = value;
	}

	growSize(target: Target, extra: { width: number; height: number }, up = 0): void {
		const node = this.climb(target, up);
		if (node.vxGrown) return;
		node.vxGrown = true;
		node.width += extra.width;
		node.height += extra.height;
	}

	/** Shows the SDK's own picture on a sprite. Answers whether the address given is that of this picture. */
	setRemoteSprite(target: PictureComponent, address: string): boolean {
		SdkUtil.logScene(TAG, "setRemoteSprite", target, address);
		showRemotePicture(page.VxEngine!, target, REMOTE_PICTURE, ".jpg");
		return address.includes(REMOTE_PICTURE);
	}
}

function isComponent(target: unknown): target is EngineComponent {
	return typeof target === "object" && target !== null && "node" in target;
}

function isNode(target: unknown): target is EngineNode {
	return typeof target === "object" && target !== null && "children" in target && "parent" in target;
}
