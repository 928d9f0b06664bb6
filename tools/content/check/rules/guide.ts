/*
 * Checks that guide steps have unique places and wait only for existing rows, where a lockId of 0
 * waits for nothing; steps of type 1 must be numbered 0, which leaves one per stage.
 */
import { every, type Rules, repeated, rowsOf } from "./rule";

export const guideRules: Rules = {
	"no two steps share a place": ({ guide }) =>
		repeated(rowsOf(guide).map(({ type, stage, step }) => `${type}, ${stage}, ${step}`)),
	"special steps are the only one of their stage": ({ guide }) =>
		every(guide, ({ type, step }) => type !== 1 || step === 0),
	"steps wait for steps that exist": ({ guide }) => every(guide, ({ lockId }) => lockId === 0 || lockId in guide),
};
