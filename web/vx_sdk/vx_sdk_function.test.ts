/*
 * Checks the avatar picker that the import puts on the global object.
 */
import { expect, test } from "vitest";
import "./vx_sdk_function";

test("a text always gives the same avatar", () => {
	const { getAvatarUrl } = globalThis as unknown as { getAvatarUrl(text: string): string };
	// The codes 97 + 98 make 195, and 195 % 4 is 3.
	expect(getAvatarUrl("ab")).toBe("vx_sdk/avatars/avatar_3");
	expect(getAvatarUrl("")).toBe("vx_sdk/avatars/avatar_0");
});
