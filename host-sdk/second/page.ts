import type { EngineGlobal } from "../common/engine";
import type { PlatformGlobals } from "./platforms";

interface PageGlobals extends PlatformGlobals {
	VxEngine?: EngineGlobal;
	/** The ad manager of this script. */
	VxAds?: { onAdStart(): void; onAdEnd(): void };
}

/** What the second script uses of the page around it. Each of these globals may be missing, or come late. */
export const page: PageGlobals = globalThis;
