import { Component, component, services, type Vec2 } from "../../engine";

/** Shakes its node about the place where it rests. The node emits "shake-finish" at the end. */
@component("Shake")
export class Shake extends Component {
	/** Seconds from one jolt to the next. */
	frequency = 0.05;

	private rest: Vec2 | null = null;
	private secondsLeft = 0;
	private strength: Vec2 = { x: 0, y: 0 };

	override start(): void {
		this.takeRest();
	}

	override onDisable(): void {
		this.stop();
	}

	/** Shakes by at most so many pixels to each side. */
	play(seconds: number, x: number, y = x): void {
		this.stop();
		this.takeRest();
		this.secondsLeft = seconds;
		this.strength = { x, y };
		this.schedule(this.jolt, this.frequency);
	}

	stop(): void {
		this.unschedule(this.jolt);
		if (this.rest) this.node.setPosition(this.rest.x, this.rest.y);
	}

	private takeRest(): void {
		this.rest ??= { x: this.node.x, y: this.node.y };
	}

	private readonly jolt = (elapsed: number): void => {
		this.secondsLeft -= elapsed;
		if (this.secondsLeft <= 0) {
			this.stop();
			this.node.emit("shake-finish", this);
			return;
		}
		const { x, y } = this.rest!;
		this.node.setPosition(x + this.strength.x * anyShare(), y + this.strength.y * anyShare());
	};
}

/** Between −1 and 1. */
function anyShare(): number {
	return services.random() * 2 - 1;
}
