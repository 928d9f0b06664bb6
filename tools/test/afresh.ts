import { afterAll, beforeAll, vi } from "vitest";
import { beginAfresh, rememberLists } from "./firstState";

// Files of tests share what they import, so each one finds it as it was at first.
beginAfresh();
let putListsBack: () => void;
beforeAll(() => {
	putListsBack = rememberLists();
});
afterAll(async () => {
	vi.useRealTimers();
	// What a test has asked for and not waited for must not come to the next one's game.
	await new Promise(setImmediate);
	vi.restoreAllMocks();
	vi.unstubAllGlobals();
	putListsBack();
});
