import { Component, services } from "../../engine";

export enum WheelState {
	IDLE = 0,
	Other = 1,
	STARTUP = 2,
	RUNNING = 3,
	CATCH_STOP = 4,
	SUB_SPEED = 5,
	CATCH_RESULT = 6,
	BACK = 7,
	Stop = 8,
}

const FULL_TURN = 360;

/**
 * The base of a wheel of fortune. It speeds up, runs until the result is known, slows down so that it reaches the result's
 * sector exactly, swings a little further and back. Angles are in degrees, speeds in degrees per second.
 */
export abstract class IWheel extends Component {
	/** How many sectors there are. */
	displayCount = 9;
	addSpeedTime = 1;
	/** It runs at top speed at least this long. */
	runningTime = 1;
	subSpeedTime = 1;
	maxSpeed = 60;
	/** The speed that is left when it has slowed down. */
	minSpeed = 60;
	/** How far it swings beyond the result. */
	backAngle = 0;
	backTime = 0;

	state = WheelState.IDLE;
	stateTime = 0;
	speed = 0;
	running = false;
	intervalAngle = 0;
	acceleration = 0;
	/** The angle that is drawn. */
	runningAngle: number | undefined;

	private result = -1;
	private isStopRequested = false;
	private resultAngle = 0;
	private catchAngle = 0;
	private slowDownAngle = 0;

	/** Sets `runningAngle` to where the wheel stands. */
	protected abstract onStartup(): void;
	/** Draws the wheel at an angle. */
	protected abstract refresh(angle: number): void;
	protected abstract onEnterBack(): void;
	/** The wheel rests; `done` makes it ready for the next spin. */
	protected abstract onRunDone(result: number, done: () => void): void;

	override lateUpdate(dt: number): void {
		if (!this.running) return;
		this.stateTime += dt;
		if (!this.advance(dt) || !this.running) return;
		this.turnTo(this.runningAngle! + this.speed * dt);
	}

	play(): void {
		this.intervalAngle = FULL_TURN / this.displayCount;
		this.isStopRequested = false;
		this.enter(WheelState.STARTUP);
	}

	/** Says in which sector it is to rest. */
	setResult(index: number): void {
		this.result = index;
		this.resultAngle = this.intervalAngle * index;
		this.catchAngle = (this.resultAngle + this.backAngle) % FULL_TURN;
		if (this.resultAngle === 0) this.resultAngle = FULL_TURN;
		this.isStopRequested = true;
	}

	hasResult(): boolean {
		return this.isStopRequested;
	}

	/** Shows a result without a spin. */
	initToResult(index: number): void {
		this.result = index;
		this.intervalAngle = FULL_TURN / this.displayCount;
		this.turnTo(index * this.intervalAngle);
	}

	/** Answers whether the wheel moves in this frame. */
	private advance(dt: number): boolean {
		switch (this.state) {
			case WheelState.STARTUP:
				this.speed += this.acceleration * dt;
				if (this.stateTime >= this.addSpeedTime) this.enter(WheelState.RUNNING);
				break;
			case WheelState.RUNNING:
				if (this.stateTime >= this.runningTime && this.isStopRequested) this.enter(WheelState.CATCH_STOP);
				break;
			case WheelState.CATCH_STOP:
				if (!this.passes(this.slowDownAngle, dt)) break;
				this.enter(WheelState.SUB_SPEED);
				return false;
			case WheelState.SUB_SPEED:
				this.speed += this.acceleration * dt;
				if (this.stateTime >= this.subSpeedTime) this.enter(WheelState.CATCH_RESULT);
				break;
			case WheelState.CATCH_RESULT:
				if (this.passes(this.catchAngle, dt)) this.enter(WheelState.BACK);
				break;
			case WheelState.BACK:
				if (this.stateTime >= this.backTime) this.enter(WheelState.Stop);
		}
		return true;
	}

	private enter(state: WheelState): void {
		this.state = state;
		switch (state) {
			case WheelState.STARTUP:
				this.running = true;
				this.speed = 0;
				this.stateTime = 0;
				this.acceleration = this.maxSpeed / this.addSpeedTime;
				this.runningAngle = undefined;
				this.onStartup();
				if (this.runningAngle === undefined) {
					services.log.error("在方法 [ onEnterStartup ]中初始化 runningAngle!!!!!!!!!!!");
					this.runningAngle = 0;
				}
				break;
			case WheelState.RUNNING:
				this.speed = this.maxSpeed;
				this.stateTime = 0;
				break;
			case WheelState.CATCH_STOP:
				this.planStop();
				break;
			case WheelState.SUB_SPEED:
				this.stateTime = 0;
				this.speed = this.maxSpeed;
				this.turnTo(this.slowDownAngle);
				break;
			case WheelState.CATCH_RESULT:
				this.speed = this.minSpeed;
				break;
			case WheelState.BACK:
				this.swingBack();
				break;
			case WheelState.Stop:
				this.speed = 0;
				this.running = false;
				this.turnTo(this.resultAngle);
				this.onRunDone(this.result, () => {
					this.state = WheelState.IDLE;
				});
		}
	}

	/** Finds where it must begin to slow down to arrive at the result. */
	private planStop(): void {
		const seconds = this.subSpeedTime;
		this.acceleration = (this.minSpeed - this.maxSpeed) / seconds;
		const way = this.maxSpeed * seconds + (this.acceleration * seconds ** 2) / 2;
		this.slowDownAngle = this.catchAngle - (way % FULL_TURN);
		if (this.slowDownAngle <= 0) this.slowDownAngle += FULL_TURN;
	}

	private swingBack(): void {
		if (this.backAngle <= 0 || this.backTime <= 0) {
			this.enter(WheelState.Stop);
			return;
		}
		this.stateTime = 0;
		this.speed = -this.backAngle / this.backTime;
		this.onEnterBack();
	}

	/** Whether this frame's turn takes it across an angle. */
	private passes(angle: number, dt: number): boolean {
		const from = this.runningAngle! % FULL_TURN;
		const to = from + this.speed * dt;
		return (from < angle && angle <= to) || (to > FULL_TURN && to % FULL_TURN >= angle);
	}

	private turnTo(angle: number): void {
		this.runningAngle = angle;
		this.refresh(angle);
	}
}
