import { PROP_TYPE } from "../../core";
import { PropAddation } from "../../player";

/** Whatever changes the battle value lets it come. */
export function open(): void {
	const gift = new PropAddation().setProp(PROP_TYPE.ATK);
	gift.value = "250";
	gift.active();
}
