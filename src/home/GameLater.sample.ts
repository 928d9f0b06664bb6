import { grantSampleCards } from "../cards/sampleCards";
import { PROP_TYPE } from "../core";
import { UserProp } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";

/** The main screen as it is after some weeks. */
export function open(): void {
	enrichSamplePlayer();
	grantSampleCards();
	for (const [type, level] of [
		[PROP_TYPE.ATK, 128],
		[PROP_TYPE.HP, 121],
	])
		UserProp.Instance.saveUserPropLevel(type, level, "12400");
}
