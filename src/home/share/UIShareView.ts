/*
 * Shows one cell for each invitation of the day and marks the used ones from the left. The count
 * left comes from MgrShare, so cells and button follow it at each refresh.
 */
import { GameConst, textOf, upToDate } from "../../core";
import { type Button, Component, component, instantiate, type Label, type Node, type Prefab } from "../../engine";
import { shutButton } from "../../ui";
import { MgrShare } from "./MgrShare";
import { UIShareListItem } from "./UIShareListItem";

/** The friends whom the player can invite today. */
@component("UIShareView")
export class UIShareView extends Component {
	friends!: Node;
	friend!: Prefab;
	leftLabel!: Label;
	btnInvite!: Button;

	override onLoad(): void {
		for (let count = 0; count < GameConst.DAILY_SHARE_COUNT; count++) this.friends.addChild(instantiate(this.friend));
		this.btnInvite.node.on("click", this.invite, this);
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	private invite(): void {
		// The first cell not yet invited: with 5 cells and 3 left, index 2. With none left the
		// index would fall past the end, the case for which refresh shuts the button.
		const next = this.cells[this.cells.length - MgrShare.Instance.invitationsLeft]!;
		MgrShare.Instance.invite(next.node.convertToWorldSpaceAR());
	}

	private refresh(): void {
		const { invitationsLeft } = MgrShare.Instance;
		const { cells } = this;
		for (const [index, cell] of cells.entries()) cell.show(index < cells.length - invitationsLeft);
		this.leftLabel.string = textOf("share_left", { count: invitationsLeft });
		shutButton(this.btnInvite, "over", invitationsLeft === 0, textOf("share_tomorrow"));
	}

	private get cells(): UIShareListItem[] {
		return this.friends.getComponentsInChildren(UIShareListItem);
	}
}
