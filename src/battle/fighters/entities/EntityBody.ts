import { Component, component } from "../../../engine";

/** Its node is the fighter's hit box: where shots aim, and how wide the fighter counts. */
@component("EntityBody")
export class EntityBody extends Component {}
