import { type BLEND_MODES, ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from "pixi.js";
import type { QuadList } from "../../visuals/picture";
import { type PictureView, QuadElement } from "./picture-view";
import { isAbsent, textureOf } from "./textures";

const VERTICES_PER_QUAD = 4;
const INDICES_PER_QUAD = 6;

/** Puts the pictures of nodes in line for drawing, and tells when the line must be formed anew. */
export class PicturePipe implements RenderPipe<PictureView> {
	static extension = { type: [ExtensionType.WebGLPipes], name: "picture" } as const;

	constructor(private readonly renderer: Renderer) {}

	addRenderable(view: PictureView, instructions: InstructionSet): void {
		const { lists, listCount } = view.picture;
		for (let i = 0; i < listCount; i++) {
			const quads = lists[i]!;
			// It was given back while the picture was out of the scene.
			if (isAbsent(quads.page)) view.repaint();
			view.elements[i] ??= new QuadElement(view, quads);
			const element = view.elements[i]!;
			element.texture = textureOf(quads.page);
			element.attributeSize = quads.capacity * VERTICES_PER_QUAD;
			element.indexSize = quads.capacity * INDICES_PER_QUAD;
			element.blendMode = blendModeOf(quads);
			this.renderer.renderPipes.batch.addToBatch(element, instructions);
		}
		view.elementCount = listCount;
	}

	updateRenderable(view: PictureView): void {
		for (let i = 0; i < view.elementCount; i++) {
			const element = view.elements[i]!;
			element._batcher.updateElement(element);
		}
	}

	/** True when the picture no longer fits where it stands in line. */
	validateRenderable(view: PictureView): boolean {
		// What is hidden is in no line; showing it forms a new one.
		if (view.globalDisplayStatus < 7) return false;
		const { lists, listCount } = view.picture;
		if (listCount !== view.elementCount) return true;
		for (let i = 0; i < listCount; i++) {
			const quads = lists[i]!;
			const element = view.elements[i]!;
			if (element.attributeSize !== quads.capacity * VERTICES_PER_QUAD) return true;
			if (element.blendMode !== blendModeOf(quads)) return true;
			if (!element._batcher.checkAndUpdateTexture(element, textureOf(quads.page))) return true;
		}
		return false;
	}

	destroy(): void {}
}

function blendModeOf(quads: QuadList): BLEND_MODES {
	return quads.look === "glowing" ? "add" : "normal";
}
