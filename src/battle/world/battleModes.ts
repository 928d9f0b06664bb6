import type { GAME_LEVEL_TYPE } from "../../core";
import type { ComponentClass } from "../../engine";
import type { IBattleCtrl } from "./IBattleCtrl";

/** What can be fought. Modes are built on top of the battle and enter themselves here. */
export const battleModes = new Map<GAME_LEVEL_TYPE, ComponentClass<IBattleCtrl>>();
