import "pixi.js/unsafe-eval"; // strict hosts forbid making code out of texts
import { Container, extensions, type Texture, WebGLRenderer } from "pixi.js";
import { director } from "../../director";
import type { Node } from "../../node";
import type { NodeMirror, Renderer } from "../../renderer";
import { reportError } from "../../services";
import { NodeView } from "./node-view";
import { PictureBatcher } from "./picture-batcher";
import { PicturePipe } from "./picture-pipe";
import { WholeViews } from "./whole-views";

extensions.add(PicturePipe, PictureBatcher);

/** Milliseconds in a frame for a view that opens. What is left of it is painted in the next ones, before anybody sees it. */
const PAINTING = 40;

export interface FrameSize {
	/** Of the canvas, in the page's pixels. */
	width: number;
	height: number;
	/** Screen pixels per pixel of the page. */
	density: number;
}

/** Draws the scene onto a canvas. The middle of the screen is the scene's origin. */
export class Stage implements Renderer {
	/** Holds the running scene; its scale fits the design's width to the canvas. */
	readonly root = new Container();
	/** Called before each drawing, when all pictures are known. */
	beforeDraw = () => {};

	private readonly gpu = new WebGLRenderer();
	private stale: NodeView[] = [];
	private unordered: NodeView[] = [];
	/** Textures to be given up once nothing shows them. */
	private released: Texture[] = [];
	private readonly wholeViews = new WholeViews();
	/** The world that a camera moves. */
	private world: NodeView | null = null;

	async open(canvas: HTMLCanvasElement): Promise<void> {
		await this.gpu.init({
			canvas,
			backgroundAlpha: 0,
			antialias: false,
			powerPreference: "high-performance",
			// All that is needed is imported above.
			manageImports: false,
			// Pages live as long as their assets.
			gcActive: false,
		});
		rememberAnisotropy(this.gpu.gl);
	}

	resize({ width, height, density }: FrameSize, designWidth: number): void {
		this.gpu.resize(width, height, density);
		this.root.scale.set(width / designWidth);
		this.root.position.set(width / 2, height / 2);
	}

	createMirror(node: Node): NodeMirror {
		return new NodeView(node, this);
	}

	draw(): void {
		this.followCamera();
		this.paintStale();
		this.wholeViews.release();
		this.reorderChildren();
		this.beforeDraw();
		this.gpu.render({ container: this.root });
		for (const texture of this.released) texture.destroy(true);
		this.released.length = 0;
	}

	async showWhole(node: Node): Promise<void> {
		if (node.mirror) await this.wholeViews.add(node.mirror as NodeView);
	}

	/** Has a picture drawn anew before the next frame is shown. */
	paintLater(view: NodeView): void {
		if (view.isStale) return;
		view.isStale = true;
		this.stale.push(view);
	}

	orderLater(view: NodeView): void {
		if (view.isUnordered) return;
		view.isUnordered = true;
		this.unordered.push(view);
	}

	forget(view: NodeView): void {
		if (view === this.world) this.world = null;
	}

	/** Visits what is in the scene. Nodes outside of it are nobody's business: they may have been left to be forgotten. */
	eachNode(visit: (node: Node) => void): void {
		const visitTree = (node: Node) => {
			visit(node);
			for (const child of node.children) visitTree(child);
		};
		if (director.scene) visitTree(director.scene);
	}

	/** Sends pixels to the graphics card now, so that the first frame that shows them doesn't wait. */
	upload(texture: Texture): void {
		this.gpu.texture.initSource(texture.source);
	}

	release(texture: Texture): void {
		this.eachNode((node) => {
			const view = node.mirror as NodeView | null;
			if (view?.shows(texture)) this.paintLater(view);
		});
		this.released.push(texture);
	}

	/** Moves the world under its camera. */
	private followCamera(): void {
		const camera = director.worldCamera;
		const world = (camera?.parent?.mirror as NodeView | null) ?? null;
		if (world !== this.world) this.world?.shift(0, 0);
		this.world = world;
		if (!camera || !world) return;
		const middle = camera.convertToWorldSpaceAR();
		world.shift(-middle.x, -middle.y);
	}

	private paintStale(): void {
		const stale = this.stale;
		this.stale = [];
		const end = this.wholeViews.mayWait() ? performance.now() + PAINTING : null;
		for (const view of stale) {
			if (end !== null && performance.now() > end && view.isUnseen) {
				this.stale.push(view);
				continue;
			}
			view.isStale = false;
			if (view.isDisposed) continue;
			try {
				view.repaint();
			} catch (error) {
				reportError(error, `Picture of "${view.node.path}"`);
			}
		}
	}

	private reorderChildren(): void {
		for (const view of this.unordered) {
			view.isUnordered = false;
			if (!view.isDisposed) view.reorder();
		}
		this.unordered.length = 0;
	}
}

/**
 * PixiJS asks at every upload how far textures may be seen aslant. The answer never changes, but the graphics card gives it
 * only when it has done all that was asked before.
 */
function rememberAnisotropy(gl: WebGL2RenderingContext): void {
	const most = gl.getExtension("EXT_texture_filter_anisotropic")?.MAX_TEXTURE_MAX_ANISOTROPY_EXT;
	if (most === undefined) return;
	const answer = gl.getParameter(most);
	const ask = gl.getParameter.bind(gl);
	gl.getParameter = (name: number) => (name === most ? answer : ask(name));
}
