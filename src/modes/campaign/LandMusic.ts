import { BattleWorld } from "../../battle";
import { AudioPlayer, GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { LevelCfg } from "../../tables";
import { MgrLevel } from "../levels/MgrLevel";

const AT_HOME = "Audios/bgm";
/** How the theme is arranged in the lands; in the others as at home. */
const ARRANGEMENTS: Readonly<Record<string, string>> = {
	scene003: "Audios/bgm_woods",
	scene004: "Audios/bgm_woods",
	scene005: "Audios/bgm_frost",
	scene006: "Audios/bgm_works",
	scene007: "Audios/bgm_works",
	scene008: "Audios/bgm_frost",
};

/**
 * Plays the theme of the road: at first as at home, from the next level on as the land has it. The next arrangement takes
 * over where the last one was.
 */
@component("LandMusic")
export class LandMusic extends Component {
	private tune = "";

	override onLoad(): void {
		globalEvents.on(GlobalEvent.ChangeLevel, this.follow, this);
		globalEvents.on(GlobalEvent.ChangeGameMode, this.follow, this);
		void this.play(AT_HOME);
	}

	override onDestroy(): void {
		globalEvents.targetOff(this);
	}

	private follow(): void {
		if (!isOnTheRoad()) return;
		const land = LevelCfg.Instance.get(MgrLevel.Instance.currNormalLevel)?.scene ?? "";
		void this.play(ARRANGEMENTS[land] ?? AT_HOME);
	}

	private async play(tune: string): Promise<void> {
		const before = this.tune;
		if (tune === before) return;
		this.tune = tune;
		await AudioPlayer.Instance.playMusic(tune);
		if (!this.isValid) return; // the game has begun anew meanwhile, maybe to the same tune
		if (this.tune === tune && isOnTheRoad()) {
			// until here the last one went on, so that nobody hears a gap
			if (before) AudioPlayer.Instance.stopMusic(before);
			return;
		}
		// it took long, and the player is elsewhere by now
		AudioPlayer.Instance.stopMusic(tune);
		if (this.tune === tune) this.tune = before;
	}
}

/** Other fights have tunes of their own, and this one waits. */
function isOnTheRoad(): boolean {
	return (BattleWorld.Instance?.currGameModeType ?? GAME_LEVEL_TYPE.Normal) === GAME_LEVEL_TYPE.Normal;
}
