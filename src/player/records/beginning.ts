import { form, Kept, Tools } from "../../core";

const beginning = new Kept("createTime", form.number());

/** The moment of the player's first day; 0 if nobody has noted it. */
export function beganAt(): number {
	return beginning.value;
}

/** The same, noted when it is first asked for. */
export function noteBeginning(): number {
	return (beginning.value ||= Tools.GetNowTime());
}
