import { Component, component } from "../../engine";
import { turnForever } from "./turnForever";

/** Turns slowly as long as it shows. */
@component("Turning")
export class Turning extends Component {
	seconds = 24;

	override onEnable(): void {
		turnForever(this.node, this.seconds);
	}
}
