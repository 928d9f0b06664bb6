import { type DeviceKind, deviceKind, fillsWindow, frameFor } from "./letterbox";

declare global {
	/** Set by the page that wants its canvas kept in the shape of a phone. */
	var ui_adapt_for_pc: boolean | undefined;
}

function letterbox(device: DeviceKind): void {
	const canvas = document.getElementById("GameCanvas");
	if (!canvas) return;
	const { body, documentElement: root } = document;
	let frame: HTMLElement | null = null;
	const fit = () => {
		const { clientWidth, clientHeight } = root;
		const isFilled = fillsWindow(device, clientWidth, clientHeight);
		// A tablet beside another app may never need one.
		if (!frame && device === "iPad" && isFilled) return;
		frame ??= frameAround(canvas);
		const { width, height, bodyPosition } = frameFor(device, clientWidth, clientHeight);
		frame.style.width = width;
		frame.style.height = height;
		body.style.position = bodyPosition;
		root.classList.toggle("framed", !isFilled);
	};
	fit();
	window.addEventListener("resize", fit);
}

function frameAround(canvas: HTMLElement): HTMLElement {
	const { body } = document;
	body.style.margin = "0 auto";
	body.style.overflow = "auto";
	const frame = document.createElement("div");
	frame.id = "GameDiv";
	frame.style.margin = "0 auto";
	frame.style.position = "relative";
	body.append(frame);
	frame.append(canvas);
	return frame;
}

/** Runs the callback at once where no first tap is needed to go full screen, else keeps it for that tap. */
function onFullClickCallback(callback: () => void): void {
	if (device === "phone") onFullClickCallback.pending = callback;
	else callback();
}
onFullClickCallback.pending = null as (() => void) | null;

const device = deviceKind(navigator.userAgent, screen);
if (globalThis.ui_adapt_for_pc) {
	Object.assign(globalThis, { onFullClickCallback });
	letterbox(device);
}
