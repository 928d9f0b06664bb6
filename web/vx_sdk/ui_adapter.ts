import { type DeviceKind, deviceKind, frameFor } from "./letterbox";

declare global {
	/** Set by the page that wants its canvas kept in the shape of a phone. */
	var ui_adapt_for_pc: boolean | undefined;
}

function letterbox(device: DeviceKind): void {
	const canvas = document.getElementById("GameCanvas");
	if (!canvas) return;
	const { body, documentElement: root } = document;
	body.style.margin = "0 auto";
	body.style.overflow = "auto";
	const frame = document.createElement("div");
	frame.id = "GameDiv";
	frame.style.margin = "0 auto";
	frame.style.position = "relative";
	body.append(frame);
	frame.append(canvas);

	const fit = () => {
		const { width, height, bodyPosition } = frameFor(device, root.clientWidth, root.clientHeight);
		frame.style.width = width;
		frame.style.height = height;
		body.style.position = bodyPosition;
	};
	fit();
	window.addEventListener("resize", fit);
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
	if (device !== "iPad") letterbox(device);
}
