import { fact } from "../../core";
import { Component, component, event, globalEvents, type Node, type TouchEvent2D, tween } from "../../engine";

export const REVOLVE_EVENTS = {
	RevolveEnter: event("revolve-enter"),
	RevolveExit: event("revolve-exit"),
	RevolveToIdx: event<[id: number | undefined]>("revolve-to-index"),
} as const;

interface Place {
	readonly zIndex: number;
	readonly scale: number;
	readonly opacity: number;
	readonly x: number;
	readonly y: number;
}

interface Card {
	readonly node: Node;
	/** The number of its place, from the left. */
	place: number;
}

/** The share of the parent's width that a finger must move in one go to turn the carousel. */
const SWIPE = 1 / 40;

/**
 * Turns its children into a carousel: the chosen one stands in the middle, or is on its way there; the others wait to its left
 * and right.
 */
@component("RevolveList")
export class RevolveList extends Component {
	/** How long a step takes, in seconds. */
	revolveTime = 0.8;

	private maxScale = 1;
	private diffScale = 0.2;
	private isTouchable = true;
	private places: Place[] = [];
	private cards: Card[] = [];
	private chosen: Card | null = null;
	/** The number of the place in front. */
	private middle = 0;
	private moving = 0;

	override onLoad(): void {
		this.node.on("touch-move", this.onTouchMove, this);
	}

	setMaxScale(scale: number): void {
		this.maxScale = scale;
	}

	/** How much smaller each card is than its neighbour towards the middle. */
	setDiffScale(difference: number): void {
		this.diffScale = difference;
	}

	setTouchEnable(isOn: boolean): void {
		this.isTouchable = isOn;
	}

	/** Puts every child on its place. */
	initChildren(): void {
		const { children } = this.node;
		const middle = Math.floor(children.length / 2);
		const width = children[0]?.width ?? 0;
		this.places = children.map((_, place) => ({
			x: width * (place - middle),
			y: 0,
			zIndex: 2 * place - middle,
			scale: this.maxScale - Math.abs(place - middle) * this.diffScale,
			opacity: 255,
		}));
		this.cards = children.map((node, place) => ({ node, place }));
		this.middle = middle;
		this.chosen = this.cardAt(middle);
		this.moving = 0;
		for (const { node, place } of this.cards) Object.assign(node, this.places[place]);
	}

	/** 1 turns to the right, −1 to the left. Nothing happens while it still turns. */
	moveSteps(step: 1 | -1): void {
		if (this.moving > 0) return;
		this.chosen = this.cardAt(this.middle - step);
		this.turn(step);
	}

	/** Chooses a card, also while another one is on its way, and turns until it stands in the middle. */
	choose(id: number): void {
		this.chosen = this.cards.find(({ node }) => node.id === id) ?? this.chosen;
		if (this.moving === 0) this.turnOn();
	}

	revolve2Right(): void {
		this.moveSteps(1);
	}

	revolve2Left(): void {
		this.moveSteps(-1);
	}

	/** The chosen card. */
	getSelectedItem(): Node | null {
		return fact(this, () => this.chosen)?.node ?? null;
	}

	getItemByUid(id: number): Node | null {
		return this.cards.find(({ node }) => node.id === id)?.node ?? null;
	}

	/** The number of the chosen card's place, −1 without cards. */
	getSelectedItemNum(): number {
		return this.chosen?.place ?? -1;
	}

	/** How many steps bring a card to the middle; negative ones go to the left. */
	getTargetItemStep(id: number): number {
		const target = this.cards.find(({ node }) => node.id === id);
		return target ? this.middle - target.place : 0;
	}

	/** Beyond one end, the places go on at the other. */
	private cardAt(place: number): Card | null {
		const count = this.cards.length;
		return this.cards.find((card) => card.place === (place + count) % count) ?? null;
	}

	private turn(step: number): void {
		const count = this.cards.length;
		this.moving = count;
		for (const card of this.cards) {
			card.place = (card.place + step + count) % count;
			this.moveCard(card, card.place === (step < 0 ? count - 1 : 0));
		}
	}

	/** Takes the next step towards the chosen card. False when that has arrived. */
	private turnOn(): boolean {
		const way = this.chosen ? this.getTargetItemStep(this.chosen.node.id) : 0;
		if (way !== 0) this.turn(Math.sign(way));
		return way !== 0;
	}

	private moveCard({ node, place }: Card, isWrapping: boolean): void {
		const { zIndex, ...look } = this.places[place]!;
		node.zIndex = zIndex;
		const way = tween(node);
		if (isWrapping) way.set(look).wait(this.revolveTime);
		else way.to(this.revolveTime, look);
		void way.call(() => this.arrive()).start();
	}

	private arrive(): void {
		if (--this.moving > 0 || this.turnOn()) return;
		globalEvents.emit(REVOLVE_EVENTS.RevolveToIdx, this.getSelectedItem()?.id);
	}

	private onTouchMove({ deltaX }: TouchEvent2D): void {
		const threshold = (this.node.parent?.width ?? 0) * SWIPE;
		if (this.isTouchable && Math.abs(deltaX) > threshold) this.moveSteps(deltaX > 0 ? 1 : -1);
	}
}
