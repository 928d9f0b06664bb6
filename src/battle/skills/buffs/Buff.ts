import { type Amount, AssetPool, GAME_SKILL_PATH, type PROP_TYPE } from "../../../core";
import { EventBus } from "../../../engine";
import { PropAddation } from "../../../player";
import { EFFECT_LAYER, field } from "../../fighters";
import { BuffEffect } from "./BuffEffect";

export const BUFF_EVENT = { Enable: "enable", Disable: "disable" } as const;

/** A bonus that the hero has for a while, with what one sees of it. Used again and again. */
export class Buff extends EventBus {
	/** In the time of the battle. */
	duration = 0;
	runningTime = 0;
	/** While it shows. */
	buffEffect: BuffEffect | null = null;

	private readonly addation = new PropAddation();

	/** False once its time is up. */
	get isValid(): boolean {
		return this.runningTime < this.duration;
	}

	initialize(prop: PROP_TYPE, value: Amount, duration: number, effect: string): void {
		this.duration = duration;
		this.runningTime = 0;
		this.addation.setProp(prop).value = value;
		this.addation.active();
		if (effect) this.show(effect);
		this.emit(BUFF_EVENT.Enable);
	}

	execute(dt: number): void {
		this.runningTime += dt;
	}

	/** Ends it; its effect closes in its own time. */
	setDisable(): void {
		this.addation.disable();
		this.buffEffect?.close();
		this.buffEffect = null;
		this.emit(BUFF_EVENT.Disable);
	}

	/** Takes its effect away at once. */
	clear(): void {
		this.buffEffect?.clear();
		if (this.buffEffect) AssetPool.Instance.put(this.buffEffect);
		this.buffEffect = null;
	}

	private show(name: string): void {
		const node = AssetPool.Instance.createObject(`${GAME_SKILL_PATH}/${name}`);
		const effect = node?.getComponent(BuffEffect);
		if (!node || !effect) return;
		field().getLayer(EFFECT_LAYER).addChild(node);
		effect.init();
		effect.play(() => AssetPool.Instance.put(node));
		this.buffEffect = effect;
	}
}
