/*
 * Checks the conversion of tutorial rows into steps: their order, the parsed actions and the
 * defaults for absent fields.
 */
import { expect, it } from "vitest";
import { GuideCfg } from "../index";
import { useTables } from "../testing";

it("reads the steps of the tutorial in the order of their ids", () => {
	const none = "{'type':0,'args':[-1]}";
	const actions = {
		verification: none,
		precondition: none,
		postCondition: none,
		conditions: "{'type':3,'args':['101']}",
	};
	// Step 201 is written first on purpose; JavaScript lists integer keys in ascending order, so
	// step 1 still comes first.
	useTables({
		guide: {
			201: { id: 201, isStrict: 0, command: none, ...actions },
			1: { id: 1, isStrict: 1, textPos: 40, command: "{'type':0,'args':[1]}", findNodePosDelayTime: 0, ...actions },
		},
	});
	const [first, second] = GuideCfg.Instance.getCfg();
	expect(first).toMatchObject({ id: 1, isStrict: true, command: { type: 0, args: [1] }, findNodePosDelayTime: 0 });
	expect(second).toMatchObject({ id: 201, isStrict: false, text: "", conditions: [{ type: 3, args: ["101"] }] });
	// An absent delay must stay undefined and not become 0, because 0 counts as set.
	expect(second.findNodePosDelayTime).toBeUndefined();
	// The stored row keeps `textPos`, although the converted step drops it.
	expect(GuideCfg.Instance.get(1)!.textPos).toBe(40);
});
