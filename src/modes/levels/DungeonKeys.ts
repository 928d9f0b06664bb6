import { assetItemChange, form, type GAME_LEVEL_TYPE, gameDayStart, isDayOver, Kept, NumberPlus } from "../../core";
import { globalEvents } from "../../engine";
import { UserData } from "../../player";
import { DUNGEONS } from "./dungeons";

/** The keys that every day brings, and the videos that have stood in for one since. */
export class DungeonKeys {
	private readonly videos = new Kept("user-dungeon-ad-replenished", form.byId(form.number()));
	private readonly toppedUpAt = new Kept("user-dungeon-auto-replenished", form.moment(gameDayStart));

	/** The beginning of the game day that brought the last keys. */
	get lastTopUp(): number {
		return this.toppedUpAt.value ?? 0;
	}

	load(): void {
		if (this.toppedUpAt.value === null) this.topUp();
		else this.checkTopUp();
	}

	/** Brings the keys of a new day as soon as it has begun. */
	checkTopUp(): void {
		if (!isDayOver(this.lastTopUp)) return;
		for (const key of this.topUp()) globalEvents.emit(assetItemChange(key));
	}

	videosOf(mode: GAME_LEVEL_TYPE): number {
		return this.videos.value.get(mode) ?? 0;
	}

	countVideo(mode: GAME_LEVEL_TYPE): void {
		this.videos.change((videos) => videos.set(mode, this.videosOf(mode) + 1));
	}

	/** Several days away bring no more than one. Who holds more keys than a day brings keeps them all. */
	private topUp(): number[] {
		this.toppedUpAt.value = gameDayStart();
		this.videos.value = new Map();
		const wallet = UserData.Instance;
		const short = [...DUNGEONS.values()].filter(
			({ key, dailyKeys }) => !NumberPlus.compare(wallet.getItem(key), dailyKeys()),
		);
		for (const { key, dailyKeys } of short) wallet.setItem(key, dailyKeys());
		return short.map(({ key }) => key);
	}
}
