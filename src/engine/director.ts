import { SceneAsset } from "./assets/node-data";
import { EngineEvent, globalEvents } from "./events";
import type { Vec2 } from "./geometry";
import { instantiateScene } from "./instantiate";
import { activate, destroyNow } from "./lifecycle";
import { loop } from "./loop";
import type { Node, Scene } from "./node";
import { reportError } from "./services";
import { view } from "./view";

/** Runs one scene at a time and hands the persistent nodes on from one to the next. */
class Director {
	/** The node in the middle of what the world's camera shows; set by that camera. */
	worldCamera: Node | null = null;

	private current: Scene | null = null;
	/** What the running scene was made from; it keeps the scene's assets. */
	private source: SceneAsset | null = null;
	private readonly persistent = new Set<Node>();

	get scene(): Scene | null {
		return this.current;
	}

	/** The name of the node that "Canvas" stands in. */
	get sceneName(): string {
		return this.current?.name ?? "";
	}

	/**
	 * Ends the running scene and starts another, after the next drawing or at once. Emits "before-scene-run" and "scene-run" on
	 * the global events around it; `onLaunched` is called in between, when the new scene runs.
	 */
	runScene(next: Scene | SceneAsset, immediate = false, onLaunched?: () => void): void {
		if (immediate) this.launch(next, onLaunched);
		else loop.afterDraw(() => this.launch(next, onLaunched));
	}

	/** Keeps a node when the scene changes: it moves on without being disabled. It stands directly in the scene from now on. */
	addPersistRootNode(node: Node): void {
		this.persistent.add(node);
		if (this.current) node.parent = this.current;
	}

	/** From now on the node goes with its scene. */
	removePersistRootNode(node: Node): void {
		this.persistent.delete(node);
	}

	/** Finds "Canvas/game/priority2" from the root of the running scene. */
	find(path: string): Node | null {
		return this.current?.getChildByPath(path) ?? null;
	}

	/** Where the interface shows a point of the battle world. */
	worldToUi(point: Vec2): Vec2 {
		if (!this.worldCamera?.isValid) return { x: point.x, y: point.y };
		const middle = this.worldCamera.convertToWorldSpaceAR();
		return { x: point.x - middle.x, y: point.y - middle.y };
	}

	private launch(next: Scene | SceneAsset, onLaunched?: () => void): void {
		const scene = next instanceof SceneAsset ? instantiateScene(next) : next;
		globalEvents.emit(EngineEvent.SceneComes);
		for (const node of this.persistent) {
			if (node.isValid) node.moveToScene(scene);
			else this.persistent.delete(node);
		}
		if (this.current) destroyNow(this.current);
		this.source?.decRef();
		this.source = next instanceof SceneAsset ? next.addRef() : null;
		this.current = scene;
		view.attach(scene.getChildByName("Canvas"));
		activate(scene);
		try {
			onLaunched?.();
		} catch (error) {
			reportError(error, "Callback of a scene");
		}
		globalEvents.emit(EngineEvent.SceneRuns);
	}
}

export const director = new Director();
