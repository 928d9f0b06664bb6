/*
 * Steers a bullet through a small state machine that each step of the track drives. It climbs in
 * Fire, then circles in Stand; from there it goes to Track once it has a target, or to Follow when
 * its owner gets too far away, and Follow leads on to Track alone. The inherited velocity gives
 * the direction and the states decide how far to go along it. The bullet's own target is shared
 * with the track, which fills it in when it is empty.
 */
import { Utils } from "../../../core";
import { component, toWorld, type Vec2 } from "../../../engine";
import { battlefield } from "../battlefield";
import { EntityRef } from "../entities/EntityRef";
import type { IEntity } from "../entities/IEntity";
import { FSM } from "../fsm/FSM";
import { StateCustom } from "../fsm/StateCustom";
import { ITrack } from "./ITrack";

enum FlyState {
	None = 0,
	/** Up from the muzzle. */
	Fire = 1,
	/** Circling over its owner. */
	Stand = 2,
	/** Catching up with its owner. */
	Follow = 3,
	/** Down on its target. */
	Track = 4,
}

const DEGREE = Math.PI / 180;
const SEARCH_RADIUS = 750;
/** How far its owner may run ahead before it follows, and how close it must come to circle again. */
const LEASH = 200;
const CLOSE = 30;
const TOUCH = 10;

/**
 * Rises, circles over its owner until there is somebody to strike, and dives. Angles are in radians, counter-clockwise;
 * turns are per step.
 */
@component("TrackFlyCoins")
export class TrackFlyCoins extends ITrack {
	rotateMax = 0;
	initRotateRange = 30 * DEGREE;
	/**
	 * Serves twice: as the length of the climb and as the height of the hover point over the
	 * owner.
	 */
	fireHeight = 160;
	duration = 0.5;
	rotateSpeed = 0;
	speedAdd = 1;
	trackTime = 0;
	readonly trackStartPos = { x: 0, y: 0 };

	fsm: FSM | null = null;

	private isLocked = false;
	private readonly hovered = new EntityRef();
	/** From the bullet to the point over its owner. */
	private readonly toHover = { x: 0, y: 0 };

	/** Whom it circles over. */
	get owner(): IEntity | null {
		return this.hovered.current;
	}

	set owner(owner: IEntity | null) {
		this.hovered.current = owner;
	}

	init(): void {
		// Built once and kept, because a pooled track is started again for later shots; entering
		// Fire resets the flight.
		this.fsm ??= this.buildStates();
		this.head(0, 1);
		// Tilts the start away from straight up by at most the range: a random 0.5 gives −0.5 ×
		// 30°, which is 15° clockwise.
		this.turn((Utils.random(2) - 1) * this.initRotateRange);
		this.rotateMax = (2.5 + Utils.random(2.5)) * DEGREE;
		this.isLocked = false;
		this.fsm.enterState(FlyState.Fire);
	}

	protected onStep(dt: number): void {
		this.fsm!.fixedUpdate(dt);
	}

	private buildStates(): FSM {
		const fsm = new FSM();
		fsm.init(this);
		fsm.addState(new StateCustom(this, FlyState.None));
		fsm.addState(new StateCustom(this, FlyState.Fire, this.enterFire, this.updateFire));
		fsm.addState(new StateCustom(this, FlyState.Stand, this.enterStand, this.updateStand));
		fsm.addState(new StateCustom(this, FlyState.Follow, this.enterFollow, this.updateFollow));
		fsm.addState(new StateCustom(this, FlyState.Track, this.enterTrack, this.updateTrack));
		return fsm;
	}

	private enterFire(): void {
		// At a speed of 500 the climb of 160 takes 0.32 seconds.
		this.duration = this.fireHeight / this.speed;
		this.rotateSpeed = 0.2 * this.rotateMax * (Utils.random(1) < 0.4 ? 1 : -1);
	}

	private updateFire(dt: number): void {
		this.turn(this.rotateSpeed);
		this.advance(dt * this.speed);
		this.duration -= dt;
		if (this.duration < 0) this.fsm!.changeState(FlyState.Stand);
	}

	private enterStand(): void {
		this.speedAdd = 1;
		this.rotateSpeed = this.velocity.x > 0 ? this.rotateMax : -this.rotateMax;
		this.duration = Utils.random(0.5);
	}

	private updateStand(dt: number): void {
		this.duration -= dt;
		// The order matters: findTarget may give the bullet a target, so it mustn't run before the
		// wait is over.
		if (this.duration <= 0 && this.findTarget()) {
			this.fsm!.changeState(FlyState.Track);
			return;
		}
		const hover = this.measureHover();
		// Only the sideways distance counts; height alone never makes it follow.
		if (Math.abs(hover.x) > LEASH) {
			this.fsm!.changeState(FlyState.Follow);
			return;
		}
		const angle = angleBetween(hover.x, hover.y, this.velocity);
		// Outside the limit it turns counter-clockwise by the full limit, whichever side the hover
		// point is on. That bends the path into a circle instead of leading straight to the point.
		this.rotateSpeed = Math.abs(angle) < this.rotateMax ? angle : this.rotateMax;
		this.turn(this.rotateSpeed);
		this.advance(dt * this.speed);
	}

	private enterFollow(): void {
		this.velocity = this.measureHover();
		this.rotateSpeed = 5 * this.rotateMax;
		this.speedAdd = 2;
	}

	private updateFollow(dt: number): void {
		const hover = this.measureHover();
		// Near the hover point it swings about and takes on its owner's pace: an owner at 230 and
		// a bullet at 500 give a factor of 0.46. Further off it heads straight for the point.
		if (Math.abs(hover.x) < CLOSE) {
			const angle = angleBetween(hover.x, hover.y, this.velocity);
			const limit = 5 * this.rotateMax;
			if (angle > limit) this.rotateSpeed = -limit;
			else if (angle < -limit) this.rotateSpeed = limit;
			this.turn(this.rotateSpeed);
			this.speedAdd = (this.owner?.moveEngine.speed ?? this.speed) / this.speed;
		} else {
			this.velocity = hover;
		}
		this.advance(dt * this.speedAdd * this.speed);
		if (this.findTarget()) this.fsm!.changeState(FlyState.Track);
	}

	private enterTrack(): void {
		this.rotateSpeed = 5 * this.rotateMax;
		this.speedAdd = 3;
		this.isLocked = false;
	}

	private updateTrack(dt: number): void {
		// Locking can happen in this very step, and the dive then begins at once; so the flag is
		// read again below.
		if (!this.isLocked) this.turnToTarget();
		this.pointAlong(this.velocity.x, this.velocity.y);
		if (this.isLocked) this.dive(dt);
		else this.chase(dt);
	}

	private turnToTarget(): void {
		const { node, trackStartPos } = this;
		const target = this.delegate.targetPos;
		const x = target.x - node.x;
		const y = target.y - node.y;
		// Each turn is 0.9 of the limit while the window around the target is twice the limit
		// wide, so a turn can't jump over a target whose direction holds still.
		if (Math.abs(angleBetween(x, y, this.velocity)) > this.rotateSpeed) {
			this.turn(0.9 * this.rotateSpeed);
			return;
		}
		this.isLocked = true;
		this.head(x, y);
		// At triple speed, 750 pixels at 500 take 0.5 seconds.
		this.duration = Math.hypot(x, y) / (this.speed * this.speedAdd);
		this.trackTime = 0;
		trackStartPos.x = node.x;
		trackStartPos.y = node.y;
	}

	private dive(dt: number): void {
		this.trackTime += dt;
		const { trackStartPos: start, duration } = this;
		const target = this.delegate.targetPos;
		// It may have locked right on top of its target.
		const t = duration > 0 ? Math.min(1, this.trackTime / duration) : 1;
		// Blends from the fixed start to where the target is now, so at t = 1 it lands exactly on
		// it even if it has moved. The time stays the same however far the target goes.
		this.node.setPosition(start.x + (target.x - start.x) * t, start.y + (target.y - start.y) * t);
		if (t === 1) this.arrive();
	}

	private chase(dt: number): void {
		this.advance(dt * this.speedAdd * this.speed);
		// Before it locks, brushing past the target within 10 pixels is enough to strike.
		if (this.chackRange(this.node, this.delegate.targetPos, TOUCH)) this.arrive();
	}

	/** Whether there is somebody to strike: whom it was sent at, or else whoever is near. */
	private findTarget(): boolean {
		const bullet = this.delegate;
		// A target that still stands is kept. Assigning a new one also makes the bullet listen for
		// its fall.
		bullet.target ??= battlefield.current?.getNearEnemys(this.node, SEARCH_RADIUS) ?? null;
		return bullet.target !== null;
	}

	/**
	 * Answers the same object each time, so read it before the next call. With the bullet at (100,
	 * 300) and its owner at (400, 100) it is (300, −40). Without an owner it is zero, which never
	 * exceeds the leash.
	 */
	private measureHover(): Readonly<Vec2> {
		const { toHover, node, owner } = this;
		toHover.x = 0;
		toHover.y = 0;
		if (!owner) return toHover;
		const { x, y } = toWorld(node, toHover);
		toHover.x = 0;
		toHover.y = 0;
		toWorld(owner.node, toHover);
		toHover.x -= x;
		toHover.y += this.fireHeight - y;
		return toHover;
	}

	private turn(angle: number): void {
		const { x, y } = this.velocity;
		const cos = Math.cos(angle);
		const sin = Math.sin(angle);
		this.head(x * cos - y * sin, x * sin + y * cos);
	}

	private advance(way: number): void {
		this.flyTo(this.node.x + this.velocity.x * way, this.node.y + this.velocity.y * way);
	}
}

/** How far to turn from (x, y) to `direction`; positive is counter-clockwise. */
function angleBetween(x: number, y: number, direction: Readonly<Vec2>): number {
	// From (1, 0) to (0, 1) it is π / 2. If either vector is zero the answer is 0, so a bullet
	// right on its target counts as aimed.
	return Math.atan2(x * direction.y - y * direction.x, x * direction.x + y * direction.y);
}
