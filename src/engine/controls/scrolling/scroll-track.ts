import { easings } from "../../easing";
import type { ScrollAxis } from "./scroll-axis";

/** Coasting loses speed at this rate per second. */
const friction = 2.4;
/** Pixels per second below which a content stands still. */
const restingSpeed = 12;
/** How hard an end pulls back what went beyond it. */
const stiffness = 13;
/** How much of a pull beyond an end is followed at first; it never goes further than the viewport is long. */
const give = 0.55;
/** How fast the measured speed follows the finger's. */
const response = 25;

interface Travel {
	from: number;
	to: number;
	seconds: number;
	elapsed: number;
}

/** Moves a content along one axis: by a finger, by its own speed, back from beyond its ends, or to a place in a given time. */
export class ScrollTrack {
	private state: "resting" | "held" | "loose" | "travelling" = "resting";
	/** Places per second, as the finger or its own motion last had it. */
	speed = 0;
	private lastPlace = 0;
	/** Where the finger's pull began; beyond the ends as if they gave way freely. */
	private grip = 0;
	private travel: Travel | null = null;

	constructor(
		readonly axis: ScrollAxis,
		private readonly owner: { readonly elastic: boolean },
	) {}

	/** Stops a content that coasts; answers how fast it was. */
	catch(): number {
		if (this.state !== "loose") return 0;
		const speed = Math.abs(this.speed);
		this.hold();
		return speed;
	}

	/** A finger begins to pull it. */
	grab(): void {
		this.hold();
		const { place } = this.axis;
		const end = this.axis.within(place);
		this.grip = end + unstretched(place - end, this.axis.room);
	}

	/** How far the finger has pulled since `grab`. */
	pull(distance: number): void {
		const place = this.grip + distance;
		const end = this.axis.within(place);
		this.axis.place = end + (this.owner.elastic ? stretched(place - end, this.axis.room) : 0);
	}

	/** Leaves it to its speed. */
	release(): void {
		if (this.state === "held") this.state = "loose";
	}

	get isTravelling(): boolean {
		return this.state === "travelling";
	}

	/** In no time: at once. */
	travelTo(place: number, seconds: number): void {
		this.stop();
		if (seconds > 0) {
			this.state = "travelling";
			this.travel = { from: this.axis.place, to: place, seconds, elapsed: 0 };
		} else this.axis.place = place;
	}

	stop(): void {
		this.state = "resting";
		this.speed = 0;
		this.travel = null;
	}

	advance(dt: number): void {
		if (this.state === "held") this.measure(dt);
		else if (this.state === "travelling") this.goOn(dt);
		else if (this.state === "loose") this.drift(dt);
		// Somebody moved the content, or it has become shorter.
		else if (this.axis.place !== this.axis.within(this.axis.place)) this.axis.place = this.axis.within(this.axis.place);
	}

	private hold(): void {
		this.state = "held";
		this.speed = 0;
		this.travel = null;
		this.lastPlace = this.axis.place;
	}

	private measure(dt: number): void {
		const { place } = this.axis;
		this.speed += ((place - this.lastPlace) / dt - this.speed) * Math.min(1, dt * response);
		this.lastPlace = place;
	}

	private goOn(dt: number): void {
		const travel = this.travel!;
		travel.elapsed += dt;
		const share = Math.min(1, travel.elapsed / travel.seconds);
		this.axis.place = travel.from + (travel.to - travel.from) * easings.quartOut(share);
		if (share === 1) this.stop();
	}

	private drift(dt: number): void {
		const { axis } = this;
		const end = axis.within(axis.place);
		if (axis.place !== end && this.owner.elastic) this.springBack(axis.place - end, end, dt);
		else this.coast(dt);
		if (this.owner.elastic || axis.place === axis.within(axis.place)) return;
		axis.place = axis.within(axis.place);
		this.stop();
	}

	private coast(dt: number): void {
		const kept = Math.exp(-friction * dt);
		this.axis.place += (this.speed * (1 - kept)) / friction;
		this.speed *= kept;
		if (Math.abs(this.speed) < restingSpeed && this.axis.place === this.axis.within(this.axis.place)) this.stop();
	}

	/** A spring that doesn't swing, solved exactly, so that long frames do no harm. */
	private springBack(excess: number, end: number, dt: number): void {
		const kept = Math.exp(-stiffness * dt);
		const push = this.speed + stiffness * excess;
		const left = (excess + push * dt) * kept;
		this.speed = (this.speed - stiffness * push * dt) * kept;
		const isBack = left * excess <= 0 || (Math.abs(left) < 0.5 && Math.abs(this.speed) < restingSpeed);
		this.axis.place = isBack ? end : end + left;
		if (isBack) this.stop();
	}
}

/** What is seen of a pull of this length beyond an end. */
function stretched(pull: number, room: number): number {
	return pull === 0 || room === 0 ? 0 : (pull * give * room) / (room + give * Math.abs(pull));
}

function unstretched(seen: number, room: number): number {
	return seen === 0 ? 0 : (seen * room) / (give * Math.max(1, room - Math.abs(seen)));
}
