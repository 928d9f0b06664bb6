import {
	type BatchableMeshElement,
	Batcher,
	type BatcherOptions,
	BatchGeometry,
	colorBitGl,
	compileHighShaderGlProgram,
	ExtensionType,
	generateTextureBatchBitGl,
	getBatchSamplersUniformGroup,
	roundPixelsBitGl,
	Shader,
} from "pixi.js";
import type { QuadElement } from "./picture-view";

const GRAY_FLAG = 2;

/** In one draw call. Every pixel looks for its own among them, so that more of them cost more than a few calls save. */
const MOST_TEXTURES = 8;

/**
 * Takes the colours out of the texture, before the tint: the same drawing in slate, from the plum of the ink line up to white.
 * Middle tones come out lighter than they were, as on a button that was drawn grey.
 */
const grayBit = {
	name: "gray-bit",
	vertex: {
		header: "out float vGray;",
		main: `vGray = aTextureIdAndRound.x == ${GRAY_FLAG}. ? 1. : 0.;`,
	},
	fragment: {
		header: `in float vGray;
			vec3 inSlate(vec3 color) {
				float light = clamp((dot(color, vec3(.3, .59, .11)) - .157) / .843, 0., 1.);
				light += .7 * light * (1. - light);
				vec3 slate = vec3(.51, .59, .77);
				return mix(mix(vec3(.23, .12, .29), slate, light), mix(slate, vec3(1.), light), light);
			}`,
		main: "if (vGray > 0. && outColor.a > 0.) outColor.rgb = inSlate(outColor.rgb / outColor.a) * outColor.a;",
	},
};

let shader: Shader | null = null;

function pictureShader(maxTextures: number): Shader {
	shader ??= new Shader({
		glProgram: compileHighShaderGlProgram({
			name: "picture",
			bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, grayBit],
		}),
		resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
	});
	return shader;
}

/** Writes the quads of all pictures into one buffer, placed and coloured, so that a whole screen takes few draw calls. */
export class PictureBatcher extends Batcher {
	static extension = { type: [ExtensionType.Batcher], name: "picture" } as const;

	readonly name = "picture";
	protected readonly vertexSize = 6;
	readonly geometry = new BatchGeometry();
	readonly shader: Shader;

	constructor(options: BatcherOptions) {
		super({ ...options, maxTextures: Math.min(options.maxTextures, MOST_TEXTURES) });
		this.shader = pictureShader(this.maxTextures);
	}

	override packAttributes(
		batched: BatchableMeshElement,
		floats: Float32Array,
		integers: Uint32Array,
		start: number,
		textureId: number,
	): void {
		const element = batched as unknown as QuadElement;
		const { view, quads } = element;
		const { corners, cornerCount } = quads;
		const { a, b, c, d, tx, ty } = view.groupTransform;
		const tint = quads.look === "colored" ? 0xffffff : view.tintColor;
		const alpha = view.groupAlpha;
		const plain = (((alpha * 255) << 24) | tint) >>> 0;
		const colors = quads.hasColors ? quads.colors : null;
		const flags = (textureId << 16) | (quads.look === "gray" ? GRAY_FLAG : 0);
		let at = start;
		for (let i = 0, from = 0; i < cornerCount; i++, from += 4, at += 6) {
			const x = corners[from]!;
			const y = -corners[from + 1]!;
			floats[at] = a * x + c * y + tx;
			floats[at + 1] = b * x + d * y + ty;
			floats[at + 2] = corners[from + 2]!;
			floats[at + 3] = corners[from + 3]!;
			integers[at + 4] = colors ? blend(colors[i]!, tint, alpha) : plain;
			integers[at + 5] = flags;
		}
		// Quads without size, where there is more room than the picture needs now.
		const end = start + element.attributeSize * 6;
		if (at < end) floats.fill(0, at, end);
	}

	override packQuadAttributes(): void {
		throw new Error("Pictures are packed as lists of quads");
	}

	override packIndex(
		element: BatchableMeshElement,
		buffer: Uint16Array | Uint32Array,
		start: number,
		firstVertex: number,
	): void {
		const end = start + element.indexSize;
		for (let at = start, vertex = firstVertex; at < end; at += 6, vertex += 4) this.packQuadIndex(buffer, at, vertex);
	}
}

/** A corner's colour times the tint (0xBBGGRR) and the opacity of its node. */
function blend(color: number, tint: number, alpha: number): number {
	const opacity = ((color >>> 24) * alpha) << 24;
	if (tint === 0xffffff) return (opacity | (color & 0xffffff)) >>> 0;
	const red = ((color & 255) * (tint & 255)) / 255;
	const green = (((color >> 8) & 255) * ((tint >> 8) & 255)) / 255;
	const blue = (((color >> 16) & 255) * (tint >> 16)) / 255;
	return (opacity | (blue << 16) | (green << 8) | red) >>> 0;
}
