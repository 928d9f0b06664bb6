/*
 * Turns a style into a role that costume and act can use, and lends the stubs a human run.
 */
import { humanClips } from "../../rigs/bodies/humanClips";
import { STUB_COLORS, type StubStyle, stubParts } from "../../rigs/bodies/stub";
import type { Clip } from "../../rigs/kit/motion";
import type { Role } from "./actor";

/** One of the little candle folk, ready for anything. */
export function stubRole(name: string, style: StubStyle = {}, scale = 0.5): Role {
	// Later entries win: the style's colors replace the common ones, and extra parts are painted
	// last, in front.
	return {
		name,
		parts: [...stubParts(style), ...(style.extras ?? []).map(([, part]) => part)],
		colors: { ...STUB_COLORS, ...style.colors },
		scale,
		feet: [128, 223],
	};
}

export const STUB_RUN: Clip = humanClips("thrust").run;
