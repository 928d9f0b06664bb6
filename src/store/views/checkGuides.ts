import type { SpecialGuideEnum } from "../../core";
import { neighbours } from "../../player";

/** Lets the guide begin the first of these steps that is due. */
export function checkGuides(...steps: readonly SpecialGuideEnum[]): void {
	for (const step of steps) neighbours.guide.checkSpecial(step);
}
