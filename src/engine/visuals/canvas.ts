import { Component } from "../component";
import type { Size } from "../geometry";
import { component } from "../registry";
import { view } from "../view";

/** Marks the node that is as large as the screen. */
@component("Canvas")
export class Canvas extends Component {
	/** The size that the screens are drawn for. */
	designResolution: Size = { ...view.designSize };
}
