import { afterAll, beforeAll, vi } from "vitest";
import { beginAfresh, rememberLists } from "./firstState";

// Files of tests share what they import, so each one finds it as it was at first.
beginAfresh();
let putListsBack: () => void;
beforeAll(() => {
	putListsBack = rememberLists();
});
afterAll(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
	vi.unstubAllGlobals();
	putListsBack();
});
