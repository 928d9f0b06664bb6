import { openHeroTab } from "../../ui/openHeroTab";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	openHeroTab(1);
}
