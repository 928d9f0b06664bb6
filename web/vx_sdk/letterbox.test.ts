/*
 * Checks which device a user agent and screen make, and what frame the game gets in its window.
 */
import { expect, test } from "vitest";
import { type DeviceKind, deviceKind, frameFor } from "./letterbox";

/**
 * The screen's shape counts only for a Macintosh user agent, where upright means a tablet.
 */
const UPRIGHT = { width: 800, height: 1200 };
const WIDE = { width: 1440, height: 900 };

test.each<[string, { width: number; height: number }, DeviceKind]>([
	["Mozilla/5.0 (Windows NT 10.0; Win64; x64)", WIDE, "pc"],
	["Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)", WIDE, "pc"],
	["Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)", UPRIGHT, "iPad"],
	["Mozilla/5.0 (Linux; Android 14; Pixel 8)", UPRIGHT, "phone"],
	["Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X)", UPRIGHT, "phone"],
])("%s on %o is a %s", (userAgent, screen, kind) => {
	expect(deviceKind(userAgent, screen)).toBe(kind);
});

// A phone of 375 x 547 is filled, as 1.45 * 375 = 543.75 fits in 547; one of 768 x 1024 would need
// 1113.6, so its width follows the height's scale.
test.each<[DeviceKind, number, number, string, string]>([
	["pc", 1000, 1334, "750px", "100%"],
	["pc", 750, 2000, "100%", "1334px"],
	["phone", 320, 480, "100%", "100%"],
	["phone", 600, 960, "100%", "100%"],
	["phone", 375, 547, "100%", "100%"],
	["phone", 844, 390, `${750 * (390 / 1334)}px`, "100%"],
	["phone", 768, 1024, `${750 * (1024 / 1334)}px`, "100%"],
	["iPad", 768, 1024, `${750 * (1024 / 1334)}px`, "100%"],
	["iPad", 400, 900, "100%", "100%"],
])("a %s window of %i x %i frames the game in %s x %s", (device, width, height, frameWidth, frameHeight) => {
	// The smaller ratio sets the frame, so none of these outgrows its window and the body stays
	// absolute.
	expect(frameFor(device, width, height)).toEqual({ width: frameWidth, height: frameHeight, bodyPosition: "absolute" });
});
