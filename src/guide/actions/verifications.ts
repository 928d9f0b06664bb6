/*
 * Turns the condition that completes a guide step into a single callback. The factory picks a
 * listener by type, which subscribes on `GlobalEventTarget` as it is constructed. The first
 * matching event unsubscribes it and then calls `onSuccess`; whoever drops it earlier must call
 * `destroy`.
 */
import { GlobalEventTarget, GuideVerifactionEvent, GuideVerifactionType } from "../../core";
import type { Node } from "../../engine";
import type { GuideAction } from "../../tables";
import { guidePlaces } from "../places";

/** Waits for what completes a step, and says so once. */
export abstract class GuideVerification {
	constructor(private readonly onSuccess: () => void) {}

	destroy(): void {
		GlobalEventTarget.targetOff(this);
	}

	protected listen(event: string, isMet: (...args: unknown[]) => boolean): void {
		GlobalEventTarget.on(event, (...args) => isMet(...args) && this.success(), this);
	}

	private success(): void {
		// Unsubscribes first, so that an event emitted from within `onSuccess` can't complete the
		// step twice.
		this.destroy();
		this.onSuccess();
	}
}

/** A tap on one place. */
export class ClickInRegion extends GuideVerification {
	constructor(place: number, onSuccess: () => void) {
		super(onSuccess);
		// Looked up at each tap, since another node may have taken over the number meanwhile.
		this.listen(GuideVerifactionEvent.CLICK_IN_REGIN, (node) => node === (guidePlaces.find(place) as Node | null));
	}
}

/** Something that a feature tells the guide of, with the name that the step waits for. */
class ToldByFeature extends GuideVerification {
	constructor(event: string, name: number | string | undefined, onSuccess: () => void) {
		super(onSuccess);
		this.listen(event, (told) => name === undefined || told === name);
	}
}

export class GuideVerificationFactory {
	static create({ type, args }: GuideAction, onSuccess: () => void): GuideVerification | null {
		if (type === GuideVerifactionType.CLICK_IN_REGIN) return new ClickInRegion(Number(args[0]), onSuccess);
		if (type === GuideVerifactionType.DRAG_IN_REGIN) {
			return new ToldByFeature(GuideVerifactionEvent.DRAG_IN_REGIN, undefined, onSuccess);
		}
		// The enum's member name doubles as the event name; a number without a member gives null.
		const event = GuideVerifactionType[type];
		return event ? new ToldByFeature(event, args[0], onSuccess) : null;
	}
}
