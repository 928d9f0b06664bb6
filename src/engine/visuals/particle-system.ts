import type { SpriteFrame } from "../assets/asset";
import { component } from "../registry";
import { type Picture, packRgb } from "./picture";
import { PictureComponent } from "./picture-component";

/**
 * Small pictures that fly apart from the node and fade, in the node's colour; plain sparks when no frame is set. Where each
 * one is follows from the time alone, so that showing them draws no lots from the game's chance.
 */
@component("ParticleSystem")
export class ParticleSystem extends PictureComponent {
	spriteFrame: SpriteFrame | null = null;
	/** How many live at once. */
	count = 30;
	/** Seconds from birth to death. */
	life = 0.6;
	/** Pixels per second, give or take `speedVariance`. */
	speed = 30;
	speedVariance = 10;
	/** The width of a newborn one. */
	particleSize = 12;

	private time = 0;

	override animate(dt: number): void {
		this.time += dt;
		this.invalidate();
	}

	draw(picture: Picture): void {
		const frame = this.pixelsOf(this.spriteFrame, "tinted", true);
		const ratio = frame ? frame.rawHeight / frame.rawWidth : 1;
		picture.use(frame?.page ?? null);
		for (let i = 0; i < this.count; i++) {
			const lives = this.time / this.life - i / this.count;
			if (lives < 0) continue;
			const age = lives % 1;
			const seed = 2 * (i + 1 + this.count * Math.floor(lives));
			const direction = scatter(seed) * 2 * Math.PI;
			const distance = (this.speed + this.speedVariance * (2 * scatter(seed + 1) - 1)) * age * this.life;
			const x = Math.cos(direction) * distance;
			const y = Math.sin(direction) * distance;
			const half = (this.particleSize / 2) * (1 - age / 2);
			const color = packRgb(255, 255, 255, 1 - age);
			if (frame) {
				const box = { left: x - half, right: x + half, bottom: y - half * ratio, top: y + half * ratio };
				picture.box(box, frame.pixels, color);
				continue;
			}
			picture.corner(x, y + half, 0, 0, color);
			picture.corner(x + half / 2, y, 0, 0, color);
			picture.corner(x, y - half, 0, 0, color);
			picture.corner(x - half / 2, y, 0, 0, color);
		}
	}
}

/** A number from 0 to 1 that looks like chance and is always the same for one seed. */
export function scatter(seed: number): number {
	let mixed = Math.imul(seed ^ (seed >>> 15), 0x2c1b3c6d);
	mixed = Math.imul(mixed ^ (mixed >>> 12), 0x297a2d39);
	return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
}
