/*
 * Holds the panel's on-off buttons. Each reads its state afresh from where the game keeps it, be
 * it `switches`, a manager or the battle world, and `flip` changes it there, so no copy can go
 * stale. `UIGameGM` asks `text` for the caption as it loads, and after each tap `laterText` where
 * there is one.
 */
import { BattleWorld } from "../../battle";
import { AppConst } from "../../core";
import { GuideMgr } from "../../guide";
import { isAllOpen } from "../../player/unlocks/gate";
import { unlockAllSystems } from "./commands";
import { switches } from "./switches";

/** A button that says how things stand, and turns them round. */
export interface Toggle {
	isOn(): boolean;
	/** What the button says before the first tap. */
	text(isOn: boolean): string;
	/** What it says from then on, if that differs. */
	laterText?(isOn: boolean): string;
	flip(): void;
	readonly closes?: boolean;
}

/**
 * Makes a toggle for one field of `switches`. `then` runs after the field has changed, so
 * `setCdAddiction`, which `noCdBtn` passes, is called with the new value in place.
 */
function toggle(name: keyof typeof switches, text: Toggle["text"], then = () => {}): Toggle {
	return {
		isOn: () => switches[name],
		text,
		flip() {
			switches[name] = !switches[name];
			then();
		},
	};
}

const yes = (isOn: boolean) => (isOn ? "是" : "否");

/** The toggles by the names of their buttons. */
export const toggles: Readonly<Record<string, Toggle>> = {
	btnOnekeyUnlock: {
		isOn: () => isAllOpen.value,
		text: (isOn) => `一键解锁(${isOn ? "开" : "关"})`,
		closes: true,
		flip() {
			isAllOpen.value = !isAllOpen.value;
			unlockAllSystems();
		},
	},
	btnGuide: {
		isOn: () => GuideMgr.skipGuide,
		text: (isOn) => `SkipGuide:${isOn ? "On" : "Off"}`,
		laterText: (isOn) => `忽略引导:${isOn ? "开" : "关"}`,
		flip() {
			GuideMgr.skipGuide = !GuideMgr.skipGuide;
		},
	},
	btnPause: {
		isOn: () => BattleWorld.Instance.PauseStatus,
		// The caption names what a tap will do, not how things stand: a paused game offers to
		// resume.
		text: (isOn) => (isOn ? "恢复游戏" : "暂停游戏"),
		closes: true,
		flip() {
			const world = BattleWorld.Instance;
			if (world.PauseStatus) world.resume();
			else world.pause();
		},
	},
	btnMiao: toggle("isMiao", (isOn) => `秒杀:${yes(isOn)}`),
	btnWudi: toggle("isWudi", (isOn) => `无敌:${yes(isOn)}`),
	noCdBtn: toggle(
		"isNoCd",
		(isOn) => `无cd:${yes(isOn)}`,
		() => BattleWorld.Instance.skillCtrl.setCdAddiction(),
	),
	btnDebugTime: {
		isOn: () => AppConst.CHECK_NETWORK_TIME,
		text: (isOn) => `禁止改时间:${isOn}`,
		flip() {
			AppConst.CHECK_NETWORK_TIME = !AppConst.CHECK_NETWORK_TIME;
		},
	},
	rankRefresh: toggle("isRankRefreshNoRandom", (isOn) => `排行100%刷新(${isOn ? "开" : "关"})`),
	btnGetGoldReport: toggle("reportGetGold", (isOn) => `上报获得金币：${yes(isOn)}`),
	btnLevelCompleteReport: toggle("reportLevelComplete", (isOn) => `上报通关：${yes(isOn)}`),
};
