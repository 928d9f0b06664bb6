import { Component, component } from "../../engine";

/** Explains alchemy; all that it says stands in its prefab. */
@component("UIAlchemyHelp")
export class UIAlchemyHelp extends Component {}
