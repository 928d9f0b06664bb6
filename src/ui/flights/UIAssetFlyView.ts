import { type Amount, AudioPlayer, MgrUi, Utils, ViewLayer } from "../../core";
import { component, director, Sprite, type SpriteFrame, services, stopTweens, tween, type Vec2 } from "../../engine";
import { type FlightOptions, UserData } from "../../player";
import { AssetCfg } from "../../tables";
import { UIPool } from "../UIPool";
import type { AddCoinLabel } from "./AddCoinLabel";

const MOST_ICONS = 10;
/** How far icons burst out before they fly, to each side. */
const SCATTER = 80;
const NEXT_ICON = 0.02;
const BURST_SECONDS = 0.2;
const REST_SECONDS = 0.02;
const FLY_SECONDS = 0.4;
const COUNT_SECONDS = 0.15;
/** Other things than currencies fly to one place for all of their kind. */
const CLASS_KEYS = 10000;

/** Where icons fly to, and the counter there that counts when they land. */
interface FlightTarget {
	worldPosition: Vec2;
	label: AddCoinLabel | null;
	/** What registered it; none any more when that is gone. */
	owner: object | null;
}

interface Freight {
	readonly id: number;
	readonly amount: Amount;
}

interface AssetFlight extends FlightOptions {
	/** Called when the icons have landed and are counted. */
	callback?(): void;
}

/** Lets icons of what the player gets fly to the counters. Only a show: the wallet credits by itself. */
@component("UIAssetFlyView")
export class UIAssetFlyView extends UIPool {
	static Instance: UIAssetFlyView | null = null;

	/** By currency or kind of item; the last is the one that icons fly to. */
	readonly receiveNodes = new Map<number, FlightTarget[]>();

	override onLoad(): void {
		UIAssetFlyView.Instance = this;
	}

	override onDestroy(): void {
		if (UIAssetFlyView.Instance === this) UIAssetFlyView.Instance = null;
		super.onDestroy();
	}

	/** Icons fly here from now on, until the owner leaves: then again to whoever was there before. */
	register(key: number, worldPosition: Vec2, label: AddCoinLabel | null, owner: object | null = label): void {
		const targets = (this.receiveNodes.get(key) ?? []).filter((target) => target.owner);
		const known = targets.find((target) => target.owner === owner);
		if (known) Object.assign(known, { worldPosition, label });
		else targets.push({ worldPosition, label, owner });
		this.receiveNodes.set(key, targets);
	}

	/** The last one to leave stays as a place to fly to, but counts no more. */
	unregister(key: number, owner: object | null = null): void {
		const targets = this.receiveNodes.get(key) ?? [];
		const left = targets.find((target) => target.owner === owner) ?? targets.at(-1);
		if (!left) return;
		if (targets.length > 1) this.receiveNodes.set(key, without(targets, left));
		else Object.assign(left, { label: null, owner: null });
	}

	/** The flight of a currency to its counter. */
	addAsset(id: number, amount: Amount, options: AssetFlight = {}): void {
		this.fly(id, amount, options, id);
	}

	/** The flight of a card to the place of its kind. */
	addOtherAsset(id: number, amount: Amount, options: AssetFlight = {}): void {
		if (id < CLASS_KEYS) options.callback?.();
		else this.fly(id, amount, options, CLASS_KEYS + (AssetCfg.Instance.get(id)?.type ?? Number.NaN));
	}

	private fly(id: number, amount: Amount, options: AssetFlight, key: number): void {
		const target = this.receiveNodes.get(key)?.at(-1);
		if (!target) {
			services.log.error("获得物品飞行节点不存在", id);
			options.callback?.();
			return;
		}
		const { flyCnt = Math.min(Number(amount), MOST_ICONS), priority = ViewLayer.Views } = options;
		const picture = AssetCfg.Instance.getAssetSpriteFrame(id);
		const source = options.sourcePos ?? middleOfScreen();
		for (let i = 0; i < flyCnt; i++) this.sendIcon(picture, { source, target, priority, delay: i * NEXT_ICON });
		this.scheduleOnce(() => this.land(target, { id, amount }, options), BURST_SECONDS + REST_SECONDS + FLY_SECONDS);
	}

	private sendIcon(
		picture: SpriteFrame | null,
		{ source, target, priority, delay }: { source: Vec2; target: FlightTarget; priority: ViewLayer; delay: number },
	): void {
		const icon = this.get();
		const layer = MgrUi.root(priority);
		const from = layer.convertToNodeSpaceAR(source);
		icon.getComponent(Sprite)!.spriteFrame = picture;
		icon.setPosition(from.x, from.y);
		icon.scale = 0;
		layer.addChild(icon);
		stopTweens(icon);
		void tween(icon)
			.wait(delay)
			.to(BURST_SECONDS, {
				scale: 1,
				x: from.x + Utils.randomRange(-SCATTER, SCATTER),
				y: from.y + Utils.randomRange(-SCATTER, SCATTER),
			})
			.wait(REST_SECONDS)
			.to(FLY_SECONDS, layer.convertToNodeSpaceAR(target.worldPosition), { easing: "quadIn" })
			.call(() => this.put(icon))
			.start();
	}

	private land({ label }: FlightTarget, { id, amount }: Freight, options: AssetFlight): void {
		const { callback, priority = ViewLayer.Views } = options;
		const isReward = priority >= ViewLayer.Views; // what falls in a fight lands all the time
		if (isReward) void AudioPlayer.Instance.playEffect("Audios/coins");
		if (!label?.isValid) callback?.();
		else if (options.isHeld?.()) label.playTo(UserData.Instance.getItem(id), COUNT_SECONDS, callback);
		else label.playBy(amount, COUNT_SECONDS, callback);
	}
}

function without<T>(list: readonly T[], one: T): T[] {
	return list.filter((element) => element !== one);
}

function middleOfScreen(): Vec2 {
	services.log.error("sourcePos is nil !!请传入飞奖励的起点坐标");
	return director.find("Canvas")!.convertToWorldSpaceAR();
}
