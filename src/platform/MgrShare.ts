import { MgrBase } from "../core";
import { component } from "../engine";

/** Invitations to friends. The host of the game counts and shows them itself, so nothing is kept here. */
@component("MgrShare")
export class MgrShare extends MgrBase {
	declare static Instance: MgrShare;

	override load(): void {}
	override initLoadData(): void {}
}
