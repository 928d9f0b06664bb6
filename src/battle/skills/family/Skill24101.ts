/*
 * Changes only the two clip names; aim, fall and strike are inherited.
 */
import { component } from "../../../engine";
import { Skill1010 } from "./Skill1010";

/** The same with rocks. */
@component("Skill24101")
export class Skill24101 extends Skill1010 {
	protected override readonly clips = { fall: "luoshi", burst: "luoshi_close" };
}
