/*
 * Drives a state machine by hand through fixedUpdate, since without a node nothing schedules its
 * ticks. Two states write what they are told into a shared log, which is emptied once state 1 is
 * in force, so each test sees only its own calls.
 */
import { beforeEach, expect, test } from "vitest";
import { captureLog } from "../../../core/testing";
import { FSM } from "./FSM";
import { StateCustom } from "./StateCustom";

let fsm: FSM;
let log: string[];

beforeEach(() => {
	log = [];
	fsm = new FSM();
	fsm.init(log);
	for (const id of [1, 2]) {
		// Joins the word, the id and the value if there is one, as in "update2 0.03" or plain
		// "exit1".
		const note = (what: string) => (value?: number) => void log.push([what + id, value ?? []].flat().join(" "));
		fsm.addState(new StateCustom(log, id, note("enter"), note("update"), note("exit")));
	}
	fsm.enterState(1);
	log.length = 0;
});

test("changes at the next tick, which already belongs to the new state", () => {
	fsm.changeNextState(2);
	// Both hold while a change is pending, because isInState also looks at nextState.
	expect([fsm.isInState(1), fsm.isInState(2)]).toEqual([true, true]);
	fsm.fixedUpdate(0.03);
	expect(log).toEqual(["exit1", "enter2", "update2 0.03"]);
	expect(fsm.timeElapsed).toBe(0.03);
	fsm.revertState();
	expect(fsm.curr?.id).toBe(1);
});

test.each([
	["a change to the state in force does nothing", () => fsm.changeState(1), []],
	["entering it anew runs its beginning only", () => fsm.enterState(1), ["enter1"]],
	["a reset ends and begins it", () => fsm.resetCurrState(), ["exit1", "enter1"]],
	["a hitch counts as a moment", () => fsm.fixedUpdate(0.21), ["update1 0.04"]],
	["a long frame counts in full", () => fsm.fixedUpdate(0.2), ["update1 0.2"]],
] as const)("%s", (_, act, expected) => {
	act();
	expect(log).toEqual(expected);
});

test("keeps its time and what is pending while it is paused", () => {
	// A paused tick returns before it adds time or takes up the pending state, so 0.1 stays 0.1.
	fsm.fixedUpdate(0.1);
	fsm.changeNextState(2);
	fsm.pause();
	fsm.fixedUpdate(0.1);
	expect([fsm.curr?.id, fsm.timeElapsed]).toEqual([1, 0.1]);
	fsm.resume();
	fsm.fixedUpdate(0.1);
	expect(fsm.curr?.id).toBe(2);
});

test("stays where it is when a state doesn't exist", () => {
	const lines = captureLog();
	fsm.changeState(7);
	expect(fsm.curr?.id).toBe(1);
	expect(lines[0]).toContain("[FSM] invalid state for stateId: 7");
});

test("calls back after a time, once or again and again", () => {
	const calls: string[] = [];
	const state = fsm.getState(1)!;
	const interval = state.setInterval(0.2, () => calls.push("interval"));
	state.setTimeout(0.3, () => calls.push("timeout"));
	for (let i = 0; i < 6; i++) fsm.fixedUpdate(0.1);
	// Ticks of 0.1 reach the interval at 0.2, 0.4 and 0.6, and the timeout once at 0.3.
	expect(calls).toEqual(["interval", "timeout", "interval", "interval"]);
	state.clearInterval(interval);
	fsm.fixedUpdate(0.2);
	expect(calls).toHaveLength(4);
});
