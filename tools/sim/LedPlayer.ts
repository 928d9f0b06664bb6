import { findHand, findHint } from "../../src/app/wholeGame";
import { BattleWorld } from "../../src/battle";
import { GAME_LEVEL_TYPE, MgrUi, UIPrefabs } from "../../src/core";
import { Button, director, HoldButton, type Node, touch } from "../../src/engine";
import { middleOnScreen } from "../../src/engine/touch/hit-test";
import { ChildActiveWeakGuide } from "../../src/guide/hints/ChildActiveWeakGuide";
import { TaskWeakGuide } from "../../src/guide/hints/TaskWeakGuide";
import { GuideTextUI } from "../../src/guide/overlay/GuideTextUI";
import { bringIntoSight, Reach, reachOf } from "../../src/guide/places";
import { UIGameLost } from "../../src/modes/campaign/views/UIGameLost";
import { callingBoss } from "./habits/boss";
import { TAP } from "./habits/habit";
import { diggingWithTools } from "./habits/mine";
import { claimChain } from "./habits/quests";
import { trainAlike } from "./habits/training";
import type { Player } from "./SimulatedPlayer";

const FINGER = 5;
/** Seconds after which he taps what a hand points at, for which he holds it, and after which he looks again. */
const FOLLOW = 1.5;
const HOLD = 3;
const GLANCE = 2;
/** Looks at a page on which no hand shows before he leaves it. */
const PATIENCE = 3;

const isFree = (node: Node) => reachOf(node) === Reach.Free;

/**
 * Plays the whole game with one finger, and goes only where a hand points: that of a lesson, and the one that leads to quests
 * and to whatever helps. Otherwise he does what the first minutes have taught him: takes the reward in the quest bar, trains
 * the first three stats alike, and calls the boss.
 */
export class LedPlayer implements Player {
	private readonly habits = [claimChain, trainAlike, callingBoss(30, false)];
	private readonly dig = diggingWithTools();
	/** Looks at the open page since a hand was there. */
	private looks = 0;

	async act(): Promise<number> {
		touch.end(FINGER);
		if (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) return GLANCE;
		const place = findStory() ?? findAdvice() ?? findHand() ?? findReachableHint();
		if (place) return this.press(place);
		if (MgrUi.Instance.getOpenView(UIPrefabs.MineView.url)) return this.digOn();
		if (MgrUi.Instance.isOpen) return this.lookRound();
		let seconds = GLANCE;
		for (const habit of this.habits) seconds += await habit();
		return seconds;
	}

	/** He lets go when he looks again. */
	private press(place: Node): number {
		this.looks = 0;
		const list = place.getComponent(ChildActiveWeakGuide);
		if (list) return pull(list.checkNode);
		const { x, y } = middleOnScreen(place);
		touch.begin(FINGER, x, y);
		if (place.getComponent(HoldButton)) return HOLD;
		touch.end(FINGER);
		return FOLLOW;
	}

	/** He was shown one stroke, and makes more of them. */
	private async digOn(): Promise<number> {
		MgrUi.Instance.closeAll();
		return TAP + (await this.dig());
	}

	/** Whatever has only one button gets it tapped; everything else is put away. */
	private lookRound(): number {
		if (++this.looks < PATIENCE) return GLANCE;
		const buttons = MgrUi.Instance.viewList.flatMap((view) => view.getComponentsInChildren(Button));
		const [only, ...others] = buttons.map(({ node }) => node).filter(isFree);
		if (only && others.length === 0) return this.press(only);
		this.looks = 0;
		MgrUi.Instance.closeAll();
		return GLANCE;
	}
}

/** The hand moves up or down: the button that is meant lies further along the list. */
function pull(rows: Node): number {
	const buttons = rows.children.map((row) => row.getChildByName("Button"));
	const meant = buttons.find((button) => button?.getComponent(TaskWeakGuide)?.GetIsShow());
	if (meant) bringIntoSight(meant);
	return FOLLOW;
}

/** The pages at the beginning; a tap turns them. */
function findStory(): Node | null {
	const pages = director.find("App")!.getComponentInChildren(GuideTextUI)?.node;
	return pages?.activeInHierarchy ? pages : null;
}

/** The button of the row that shines in the advice after a defeat. */
function findAdvice(): Node | null {
	const advice = MgrUi.Instance.getOpenView(UIPrefabs.GameLost.url)?.getComponent(UIGameLost);
	if (!advice) return null;
	const { rows, faces, btnGo, btnGo1, btnGo2, btnGo3, btnClose } = advice;
	const best = rows.findIndex(({ spriteFrame }) => spriteFrame === faces[1]);
	return ([btnGo, btnGo1, btnGo2, btnGo3][best] ?? btnClose).node;
}

/** Pages may lie above the button that a hint points at. */
function findReachableHint(): Node | null {
	const place = findHint();
	return place && isFree(place) ? place : null;
}
