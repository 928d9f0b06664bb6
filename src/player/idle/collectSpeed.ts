import { LevelCfg, type LevelInfo } from "../../tables";
import { neighbours } from "../neighbours";

/** The level that decides what idling gives: the highest that was reached. */
export function idleLevel(): LevelInfo | undefined {
	return LevelCfg.Instance.get(neighbours.levels.unlockLevel);
}

/** Coins per idle minute. */
export function collectSpeed(): string {
	return String(idleLevel()?.obtain ?? 0);
}
