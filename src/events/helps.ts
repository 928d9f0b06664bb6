import { badgeCount, GuidePlace } from "../core";
import { helps, PRESENT } from "../player";
import { firstDay } from "./sevenChallenge/calendar";
import { MgrSevenChallenge } from "./sevenChallenge/MgrSevenChallenge";

helps.wheel = {
	count: () => badgeCount("calceRouletteFreeCount"),
	worth: () => PRESENT,
	way: () => [GuidePlace.Wheel, GuidePlace.SpinWheel],
};
helps.challenge = {
	/** It begins when the player first looks at it, and what he has done already counts. */
	count() {
		const challenge = MgrSevenChallenge.Instance;
		return Number(challenge.isOpen() && (firstDay() === -1 || challenge.isShowAllQuestDot()));
	},
	worth: () => PRESENT,
	way: () => [GuidePlace.Challenge, GuidePlace.ClaimChallenge],
};
