import { AppConst } from "../../core";
import { Component, component, director, type Label, Node } from "../../engine";
import { App } from "../App";

/** Above every scene. */
const OVERLAY_ORDER = 1000;

/** Begins the game when the launch scene runs: makes the root node "App", which outlives all scenes. */
@component("Start")
export class Start extends Component {
	versionLabel: Label | null = null;

	override start(): void {
		if (this.versionLabel) this.versionLabel.string = `v${AppConst.getVersion()}`;
		const root = new Node("App");
		root.addComponent(App);
		director.scene?.addChild(root, OVERLAY_ORDER);
	}
}
