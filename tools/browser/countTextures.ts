/* Runs in a page before all else, and notes what its textures take on the graphics card. */

declare global {
	/** Bytes of all textures, without their smaller copies. */
	var textureBytes: (() => number) | undefined;
}

const sizes = new Map<unknown, number>();
const bound = new Map<unknown, Map<number, unknown>>();
const units = new Map<unknown, number>();
const { prototype } = WebGL2RenderingContext;
/**
 * Taken before the prototype is changed: the replacements below hand their calls on to these, and
 * would otherwise call themselves without end.
 */
const { activeTexture, bindTexture, texImage2D, texStorage2D, deleteTexture } = prototype;
const placeOf = (gl: unknown) => {
	let textures = bound.get(gl);
	if (!textures) bound.set(gl, (textures = new Map()));
	return textures;
};
/**
 * WebGL starts with unit 0 active, so a context that has not yet called activeTexture is taken to
 * be there.
 */
const current = (gl: unknown) => placeOf(gl).get(units.get(gl) ?? 0);
prototype.activeTexture = function (unit) {
	units.set(this, unit - this.TEXTURE0);
	activeTexture.call(this, unit);
};
prototype.bindTexture = function (target, texture) {
	if (target === this.TEXTURE_2D) placeOf(this).set(units.get(this) ?? 0, texture);
	bindTexture.call(this, target, texture);
};
prototype.deleteTexture = function (texture) {
	sizes.delete(texture);
	deleteTexture.call(this, texture);
};
prototype.texStorage2D = function (target, levels, format, width, height) {
	// Counts four bytes a pixel whatever the format: 1024 × 512 gives 2,097,152.
	sizes.set(current(this), width * height * 4);
	texStorage2D.call(this, target, levels, format, width, height);
};
prototype.texImage2D = function (this: WebGL2RenderingContext, ...input: unknown[]) {
	const [target, level] = input;
	if (target === this.TEXTURE_2D && level === 0) {
		const picture = input[5] as { width: number; height: number };
		// The long form has width and height as its fourth and fifth arguments; the short one, of
		// six, ends with a picture that brings its own size.
		const [width, height] = input.length > 6 ? (input.slice(3, 5) as number[]) : [picture.width, picture.height];
		// Setting replaces the earlier entry, so a texture that is filled again is counted once.
		sizes.set(current(this), width * height * 4);
	}
	(texImage2D as (...input: unknown[]) => void).apply(this, input);
} as typeof texImage2D;
globalThis.textureBytes = () => [...sizes.values()].reduce((sum, bytes) => sum + bytes, 0);

export {};
