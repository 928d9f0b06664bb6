import { GlobalEvent, type PROP_TYPE } from "../../../core";
import { Component, component, globalEvents } from "../../../engine";
import { BlessData } from "../../../player";
import { Bless } from "./Bless";

/** The bonuses of the blessings that have been switched on since the start. It ends those whose time is up. */
@component("BlessCtr")
export class BlessCtr extends Component {
	/** By kind. They stay when they have ended. */
	readonly blesss = new Map<number, Bless>();

	override onEnable(): void {
		this.schedule(this.endFinished, 1);
	}

	override onDisable(): void {
		this.unscheduleAll();
	}

	addBless(type: number, prop: PROP_TYPE, value: number): Bless {
		const bless = this.blesss.get(type) ?? new Bless();
		bless.initialize(prop, value);
		this.blesss.set(type, bless);
		return bless;
	}

	getBless(type: number): Bless | undefined {
		return this.blesss.get(type);
	}

	private endFinished(): void {
		for (const [type, bless] of this.blesss) {
			if (BlessData.Instance.getRemainTime(type) > 0) continue;
			bless.setDisable();
			// Every second until it is switched on again: badges and lights that were made meanwhile catch up by that.
			globalEvents.emit(GlobalEvent.BlessTakeEffect, type);
		}
	}
}
