import { GlobalEventTarget, GuideCommandType, GuideEvent, UIUtil } from "../../core";
import { Button, director, type Node, type TouchEvent2D, touch } from "../../engine";
import type { GuideAction } from "../../tables";
import { guidePlaces } from "../places";

/** How a strict step is done: gets every touch, and lets through those that belong to the step. */
export interface GuideCommand {
	/** What the finger points at, in the order in which it goes there. */
	readonly targets: readonly (Node | null)[];
	onTouchStart(event: TouchEvent2D): void;
	onTouchEnd(event: TouchEvent2D): void;
	onTouchCancel(): void;
}

/** Hands touches on one place to the node there. Whoever shows the step makes sure that nothing else lies above it. */
export class ClickCommand implements GuideCommand {
	private isPressed = false;

	constructor(private readonly place: number) {}

	/** Looked up each time: lists make their rows anew. */
	get targets(): readonly (Node | null)[] {
		return [guidePlaces.find(this.place)];
	}

	onTouchStart(event: TouchEvent2D): void {
		this.isPressed = this.isOnTarget(event);
		if (this.isPressed) touch.redispatch(event, this.targets[0]!);
	}

	onTouchEnd(event: TouchEvent2D): void {
		const isClick = this.isPressed && this.isOnTarget(event);
		this.isPressed = false;
		if (isClick) touch.redispatch(event, this.targets[0]!);
	}

	onTouchCancel(): void {
		this.isPressed = false;
	}

	private isOnTarget(event: TouchEvent2D): boolean {
		const [node] = this.targets;
		if (!node?.activeInHierarchy || node.getComponent(Button)?.interactable === false) return false;
		return UIUtil.isTouchInNodeRect(node, event);
	}
}

/** Lets a drag pass that begins on one node and ends on another. */
export class DragCommand implements GuideCommand {
	constructor(private readonly paths: readonly string[]) {
		for (const node of this.targets) if (node) UIUtil.updateNodeWidget(node);
	}

	get targets(): readonly (Node | null)[] {
		return this.paths.map((path) => director.find(path));
	}

	onTouchStart(event: TouchEvent2D): void {
		event.swallow = !this.isOn(0, event);
	}

	onTouchEnd(event: TouchEvent2D): void {
		event.swallow = !this.isOn(1, event);
		if (event.swallow) GlobalEventTarget.emit(GuideEvent.TASK_VERIFICTION_FAILED);
	}

	onTouchCancel(): void {}

	private isOn(index: number, event: TouchEvent2D): boolean {
		const node = this.targets[index];
		return Boolean(node && UIUtil.isTouchInNodeRect(node, event));
	}
}

export class GuideCommadFactroy {
	static create(type: number, args: GuideAction["args"]): GuideCommand | null {
		if (type === GuideCommandType.CLICK) return new ClickCommand(Number(args[0]));
		if (type === GuideCommandType.DRAG) return new DragCommand(args.map(String));
		return null;
	}
}
