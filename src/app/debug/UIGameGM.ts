import { component, type EditBox, Label, type Node } from "../../engine";
import { UIBase, ViewAnimCtrl } from "../../ui";
import { commands, runCommand } from "./commands";
import { toggles } from "./toggles";

/** Changes the player's state directly, for developers. The HUD opens it while `AppConst.OPEN_GM` is on. */
@component("UIGameGM")
export class UIGameGM extends UIBase {
	inputId!: EditBox;
	inputCount!: EditBox;
	/** Holds a button for each command and toggle, which has its name. */
	buttons!: Node;

	override onLoad(): void {
		for (const [name, command] of Object.entries(commands)) {
			this.wire(name, command.text, () => {
				const boxes = { id: this.inputId.string, count: this.inputCount.string };
				if (runCommand(command, boxes) && command.closes) this.close();
			});
		}
		for (const [name, toggle] of Object.entries(toggles)) {
			const label = this.wire(name, toggle.text(toggle.isOn()), () => {
				toggle.flip();
				label.string = (toggle.laterText ?? toggle.text)(toggle.isOn());
				if (toggle.closes) this.close();
			});
		}
	}

	private wire(name: string, text: string, press: () => void): Label {
		const button = this.buttons.getChildByName(name)!;
		button.on("click", press, this);
		const label = button.getComponentInChildren(Label)!;
		label.string = text;
		return label;
	}

	private close(): void {
		this.getComponent(ViewAnimCtrl)!.onClose();
	}
}
