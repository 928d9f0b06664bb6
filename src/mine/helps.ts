import { badgeCount, WAYS } from "../core";
import { helps } from "../player";

/** What a study adds, and what a box full of pickaxes digs up. */
const STUDY = 0.02;
const FINDS = 0.02;

Object.assign(helps, {
	research: { count: () => badgeCount("calcMineResearchCount"), worth: () => STUDY, way: () => WAYS.research },
	pickaxes: { count: () => badgeCount("calcFullPickaxes"), worth: () => FINDS, way: () => WAYS.dig },
});
