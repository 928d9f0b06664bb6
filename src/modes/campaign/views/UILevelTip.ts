/*
 * Names the current level on a banner and carries it from right to left across the screen.
 * Everything happens on enabling, so a banner used again starts afresh; at the end it asks to be
 * removed.
 */
import { AudioPlayer } from "../../../core";
import { Component, component, type Label, stopTweens, tween } from "../../../engine";
import { shortDifficultyName, showLevelName } from "../../levels/levelName";
import { BattleNormal } from "../BattleNormal";

const HEIGHT = 380;
const FAR = 400;
const NEAR = 40;
const PASSING = 0.25;
/**
 * It drifts only from 40 to −40 in this time, slowly enough to read; the whole crossing takes 0.25
 * + 0.8 + 0.25 = 1.3 seconds.
 */
const STAYING = 0.8;

/** The banner that crosses the sky when a level begins. */
@component("UILevelTip")
export class UILevelTip extends Component {
	levelNameLabel!: Label;
	levelIdLabel!: Label;

	override onEnable(): void {
		const { node } = this;
		const level = BattleNormal.Instance.getCurrLevelCfg();
		if (level) showLevelName(this.levelNameLabel, this.levelIdLabel, level, shortDifficultyName);
		void AudioPlayer.Instance.playEffect("Audios/new_level");
		// A crossing that was cut short would otherwise go on pulling at the position set next.
		stopTweens(node);
		node.setPosition(FAR, HEIGHT);
		node.opacity = 0;
		void tween(node)
			.to(PASSING, { x: NEAR, opacity: 255 }, { easing: "sineOut" })
			.to(STAYING, { x: -NEAR })
			.to(PASSING, { x: -FAR, opacity: 0 }, { easing: "sineIn" })
			.call(() => node.emit("remove", this))
			.start();
	}
}
