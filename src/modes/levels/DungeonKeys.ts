import {
	assetItemChange,
	type GAME_LEVEL_TYPE,
	gameDayStart,
	isDayOver,
	LocalStorage,
	NumberPlus,
	storedMoment,
	TimeUtil,
} from "../../core";
import { globalEvents } from "../../engine";
import { UserData } from "../../player";
import { DUNGEONS } from "./dungeons";

const TOP_UP_KEY = "user-dungeon-auto-replenished";
const VIDEOS_KEY = "user-dungeon-ad-replenished";

/** The keys that every day brings, and the videos that have stood in for one since. */
export class DungeonKeys {
	private videos: Partial<Record<GAME_LEVEL_TYPE, number>> = {};
	private toppedUpAt = 0;

	/** The beginning of the game day that brought the last keys. */
	get lastTopUp(): number {
		return this.toppedUpAt;
	}

	load(): void {
		this.videos = LocalStorage.getItem(VIDEOS_KEY, {});
		const stored = storedMoment(LocalStorage.getItem<string>(TOP_UP_KEY), gameDayStart());
		if (stored === null) {
			this.topUp();
			return;
		}
		this.toppedUpAt = stored;
		this.checkTopUp();
	}

	/** Brings the keys of a new day as soon as it has begun. */
	checkTopUp(): void {
		if (!isDayOver(this.toppedUpAt)) return;
		for (const key of this.topUp()) globalEvents.emit(assetItemChange(key));
	}

	videosOf(mode: GAME_LEVEL_TYPE): number {
		return this.videos[mode] ?? 0;
	}

	countVideo(mode: GAME_LEVEL_TYPE): void {
		this.videos[mode] = this.videosOf(mode) + 1;
		LocalStorage.setItem(VIDEOS_KEY, this.videos);
	}

	/** Several days away bring no more than one. Who holds more keys than a day brings keeps them all. */
	private topUp(): number[] {
		this.toppedUpAt = gameDayStart();
		this.videos = {};
		LocalStorage.setItem(TOP_UP_KEY, TimeUtil.toIso(this.toppedUpAt));
		LocalStorage.setItem(VIDEOS_KEY, this.videos);
		const wallet = UserData.Instance;
		const short = [...DUNGEONS.values()].filter(
			({ key, dailyKeys }) => !NumberPlus.compare(wallet.getItem(key), dailyKeys()),
		);
		for (const { key, dailyKeys } of short) wallet.setItem(key, dailyKeys());
		return short.map(({ key }) => key);
	}
}
