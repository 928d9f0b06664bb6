import type { AsyncQueue } from "../../../core";
import type { Component } from "../../../engine";
import type { IEntity } from "../entities/IEntity";

const PAUSE = 0.03;

/** Fires several shots close behind each other, after those that wait in the queue. A target that leaves gets no more. */
export function fireVolley(
	shooter: Component,
	queue: AsyncQueue,
	target: IEntity,
	shots: number,
	fire: () => void,
): void {
	if (shots === 1) {
		fire();
		return;
	}
	const { uid } = target;
	for (let shot = 0; shot < shots; shot++) {
		queue.push((next) => {
			if (target.uid === uid) fire();
			shooter.scheduleOnce(() => next(), PAUSE);
		});
	}
	queue.play();
}
