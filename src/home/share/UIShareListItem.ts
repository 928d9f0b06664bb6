import { Component, component, type Node } from "../../engine";

/** A friend who can be invited today, and what that brings. */
@component("UIShareListItem")
export class UIShareListItem extends Component {
	present!: Node;
	/** Light around a friend who has been invited, and a tick. */
	invited: Node[] = [];

	show(isInvited: boolean): void {
		this.present.active = !isInvited;
		for (const node of this.invited) node.active = isInvited;
	}
}
