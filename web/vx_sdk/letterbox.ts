const DESIGN_WIDTH = 750;
const DESIGN_HEIGHT = 1334;
/**
 * Height for each width from which on a phone shows everything on its whole screen. Small ones have so much left between
 * a browser's bars.
 */
const SLIM = 1.45;
const PHONES = ["Android", "iPhone", "SymbianOS", "Windows Phone", "iPad", "iPod"];

export type DeviceKind = "pc" | "iPad" | "phone";

export interface Frame {
	width: string;
	height: string;
	/** Relative once the frame is larger than the window, so that the page can scroll to all of it. */
	bodyPosition: "absolute" | "relative";
}

/** A tablet that calls itself a Macintosh is told apart by its upright screen. */
export function deviceKind(userAgent: string, screen: { width: number; height: number }): DeviceKind {
	if (userAgent.includes("Macintosh")) return screen.height > screen.width ? "iPad" : "pc";
	return PHONES.some((name) => userAgent.includes(name)) ? "phone" : "pc";
}

/** Whether the game fills the window: on phones and tablets that are held upright and are slim enough. */
export function fillsWindow(device: DeviceKind, clientWidth: number, clientHeight: number): boolean {
	return device !== "pc" && clientHeight >= SLIM * clientWidth;
}

/** What the game fills of a window of this size: all of it, or the largest upright frame. */
export function frameFor(device: DeviceKind, clientWidth: number, clientHeight: number): Frame {
	if (fillsWindow(device, clientWidth, clientHeight))
		return { width: "100%", height: "100%", bodyPosition: "absolute" };
	const widthRatio = clientWidth / DESIGN_WIDTH;
	const heightRatio = clientHeight / DESIGN_HEIGHT;
	if (widthRatio < heightRatio) {
		const height = DESIGN_HEIGHT * widthRatio;
		return { width: "100%", height: `${height}px`, bodyPosition: height > clientHeight ? "relative" : "absolute" };
	}
	const width = DESIGN_WIDTH * heightRatio;
	return { width: `${width}px`, height: "100%", bodyPosition: width > clientWidth ? "relative" : "absolute" };
}
