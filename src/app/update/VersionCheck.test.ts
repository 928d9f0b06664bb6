/*
 * Checks how VersionCheck reads the server's answer and what it tells the player on failure, with
 * page.get replaced so that no request leaves the test.
 */
import { expect, test } from "vitest";
import { AppConst } from "../../core";
import { startTestGame } from "../../core/testing";
import { page } from "../../engine";
import { VersionCheck } from "./VersionCheck";

const answers = (status: number, text = "") => {
	page.get = async () => ({ status, text });
};

test.each([
	{ status: 0, fails: "网络异常." },
	{ status: 400, fails: "网络异常." },
	{ status: 404, fails: "网络异常." },
])("status $status fails with a text for the player", async ({ status, fails }) => {
	await startTestGame();
	answers(status);
	// The handler does nothing because it is never reached: the status is turned down before the
	// text is parsed.
	await expect(new VersionCheck().requestVersions("versions.json", () => {})).rejects.toThrow(fails);
});

test("a server that keeps silent fails with a text of its own", async () => {
	await startTestGame();
	page.get = () => Promise.reject(new Error("TimeoutError"));
	await expect(new VersionCheck().requestVersions("versions.json", () => {})).rejects.toThrow("网络连接超时!!");
});

test("the answer names the newest build, and where updates come from", async () => {
	await startTestGame();
	answers(200, JSON.stringify({ baseVersion: "12", hallVersion: "1.2.0", packageUrl: "updates/" }));
	const check = new VersionCheck();
	// This check always says "not outdated"; its use is the number it leaves behind, 12 from the
	// string "12".
	expect(await check.checkUpdate()).toBe(false);
	expect(check.remoteBuildId).toBe(12);

	// Waits for the callback, by which time the new address has been stored.
	await new Promise<void>((resolve) => void check.checkNativeUpdate(() => resolve()));
	expect(AppConst.DEFAULT_PACKAGE_URL).toBe("updates/");
});
