import { component } from "../registry";
import { scatter } from "./particle-system";
import { type Picture, packRgb } from "./picture";
import { PictureComponent } from "./picture-component";

/** Red, green and blue of the papers. */
const PAPERS = [
	[255, 203, 61],
	[244, 96, 158],
	[108, 198, 255],
	[139, 234, 90],
	[199, 155, 255],
	[255, 241, 214],
] as const;
/** How much the air slows them each second, and how many pixels a second they sink in the end. */
const DRAG = 2.2;
const SINKING = 330;
const FADING = 0.7;

/** Coloured paper that is thrown up from the node once, whenever it appears, and flutters down. */
@component("Confetti")
export class Confetti extends PictureComponent {
	count = 80;
	/** Seconds until it is thrown. */
	delay = 0;
	/** Seconds that it can be seen. */
	life = 2.6;
	/** Pixels per second at first, of the fastest. */
	speed = 1550;

	private time = 0;

	override onEnable(): void {
		this.time = -this.delay;
		this.invalidate();
	}

	override animate(dt: number): void {
		if (this.time >= this.life) return;
		this.time += dt;
		this.invalidate();
	}

	draw(picture: Picture): void {
		if (this.time <= 0 || this.time >= this.life) return;
		picture.use(null);
		for (let i = 0; i < this.count; i++) this.drawPaper(picture, i);
	}

	private drawPaper(picture: Picture, index: number): void {
		const { time } = this;
		const seed = 4 * index;
		const direction = Math.PI * (0.14 + 0.72 * scatter(seed));
		const speed = this.speed * (0.25 + 0.75 * scatter(seed + 1));
		const slowed = (1 - Math.exp(-DRAG * time)) / DRAG;
		const x = Math.cos(direction) * speed * slowed + 14 * Math.sin(5 * time + index);
		const y = (Math.sin(direction) * speed + SINKING) * slowed - SINKING * time;

		const angle = index + time * (2 + 4 * scatter(seed + 2));
		const flip = Math.cos(index + time * (6 + 8 * scatter(seed + 3)));
		const long = 8 + 2 * (index % 3);
		const [longX, longY] = [long * Math.cos(angle), long * Math.sin(angle)];
		const [wideX, wideY] = [-6 * flip * Math.sin(angle), 6 * flip * Math.cos(angle)];

		const light = flip < 0 ? 0.78 : 1; // its back
		const [red, green, blue] = PAPERS[index % PAPERS.length]!;
		const color = packRgb(red * light, green * light, blue * light, Math.min(1, (this.life - time) / FADING));
		picture.corner(x + longX + wideX, y + longY + wideY, 0, 0, color);
		picture.corner(x + longX - wideX, y + longY - wideY, 0, 0, color);
		picture.corner(x - longX - wideX, y - longY - wideY, 0, 0, color);
		picture.corner(x - longX + wideX, y - longY + wideY, 0, 0, color);
	}
}
