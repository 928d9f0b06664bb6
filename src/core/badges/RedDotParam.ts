import { Component } from "../../engine";

/** Tells the badge on the same node whom it counts for: a summon type, a research id. */
export abstract class RedDotParam extends Component {
	abstract getRedDotParam(): unknown;
}
