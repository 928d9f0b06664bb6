/*
 * Checks how `deepAssign` merges, copies and refuses, and that it leaves prototypes alone. The
 * table holds one merge rule per row; the other tests need sources that a row can't show well,
 * such as a cycle.
 */
import { expect, test } from "vitest";
import { DeepAssign } from "./DeepAssign";

const { deepAssign } = DeepAssign;

test.each([
	["nested records merge", { a: { x: 1 } }, { a: { y: 2 } }, { a: { x: 1, y: 2 } }],
	["a list replaces a record", { a: { x: 1 } }, { a: [1] }, { a: [1] }],
	["a record replaces a list", { a: [1] }, { a: { x: 1 } }, { a: { x: 1 } }],
	["lists merge by index", { a: [1, 2] }, { a: [3] }, { a: [3, 2] }],
	["null copies as null", { a: { x: 1 } }, { a: null }, { a: null }],
	["a missing source is skipped", { a: 1 }, undefined, { a: 1 }],
])("%s", (_name, target, source, result) => {
	expect(deepAssign(target, source)).toStrictEqual(result);
	// Looks at the target, which was changed in place; `ownKeys` would also reveal a stray symbol
	// or hidden key.
	expect(Reflect.ownKeys(target)).toEqual(["a"]);
});

test("copies a nested object once and shares none with the source", () => {
	const shared = { n: 1 };
	const source: any = { first: shared, second: shared };
	source.self = source;
	const copy: any = deepAssign({}, source);
	expect(copy.first).toBe(copy.second);
	expect(copy.first).not.toBe(shared);
	// The top object isn't among the recorded copies, so `self` gets a copy of its own, which then
	// points to itself.
	expect(copy.self.self).toBe(copy.self);
});

test("leaves the prototype of the target, and so of every object, alone", () => {
	// `JSON.parse` makes `__proto__` an own key, where an object literal would set the prototype.
	const target = deepAssign({}, JSON.parse('{"__proto__": {"admin": true}, "a": {"__proto__": {"admin": true}}}'));
	expect(({} as any).admin).toBeUndefined();
	expect((target as any).admin).toBeUndefined();
	expect(target.a.admin).toBeUndefined();
});

test("refuses to assign to nothing", () => {
	expect(() => deepAssign(null as any, {})).toThrow(TypeError);
});
