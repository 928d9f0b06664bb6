import { type HeadlessGame, startHeadless } from "./headless";
import { Schedule } from "./Schedule";
import { SimulatedPlayer } from "./SimulatedPlayer";

/** Thirty frames a second, as the game runs in its low-battery mode. */
const FRAME = 1 / 30;
/** How often the player looks at the screen, in minutes. */
const GLANCE = 0.05;
const MINUTES_PER_DAY = 1440;

/** Somebody's time with the game, from the first start on. */
export class Playthrough {
	/** Since the first start, and how many of them were spent in the game. */
	minute = 0;
	played = 0;
	readonly player = new SimulatedPlayer();
	readonly schedule = new Schedule();

	private constructor(readonly game: HeadlessGame) {}

	static async begin(seed: number): Promise<Playthrough> {
		return new Playthrough(await startHeadless(seed));
	}

	get day(): number {
		return this.minute / MINUTES_PER_DAY;
	}

	async play(minutes: number): Promise<void> {
		const end = this.played + minutes;
		while (this.played < end - GLANCE / 2) {
			await this.game.run(60 * GLANCE, FRAME);
			this.minute += GLANCE;
			this.played += GLANCE;
			if (this.day > this.schedule.nextDay) this.schedule.follow(this.day);
			this.player.act(this.day, 60 * GLANCE);
		}
	}

	/** Closes the game, and comes back so many minutes after the first start. */
	returnAt(minute: number): void {
		this.game.leaveFor(minute - this.minute);
		this.minute = minute;
		this.schedule.payForSession();
	}
}
