/*
 * Plays through the life of rings on a test player with small tables: making, saving, wearing,
 * strengthening and salvaging. Each test calls `start` first, which loads the bag from the given
 * save. After that, the tests compare what the manager answers with the attribute bonuses, the
 * stored values and the events that were sent.
 */
import { describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, LocalStorage, PROP_TYPE } from "../core";
import { captureLog } from "../core/testing";
import { services } from "../engine";
import { MgrUser, UserData } from "../player";
import { hear, startTestPlayer } from "../player/testing";
import { UIAssetReceiveView } from "../ui";
import { MgrRing } from "./MgrRing";

const { ATK, HP, SkillCd } = PROP_TYPE;
const [SKILL, OTHER_SKILL] = [21101, 21102];
const NOW = Date.UTC(2024, 0, 1, 12);
/**
 * One spy serves the whole file, so its calls add up from test to test until they are cleared.
 */
const show = vi.spyOn(UIAssetReceiveView, "open").mockResolvedValue(null);
const MADE = { ringLevel: 3, strengthenLv: 0, createTime: NOW, propData: [] };

async function start(save: Record<string, unknown> = {}): Promise<MgrRing> {
	// A save with its own "user-currency" replaces the 12 chips altogether, because the spread
	// comes last.
	const { app } = await startTestPlayer({
		now: NOW,
		save: { "user-currency": { [ASSET_TYPE.RingChip]: "12" }, ...save },
		tables: {
			ring: {
				2201: { id: 2201, quality: 2, rate: 1, skillID: SKILL, skillUP: 20, skillUPLevel: 2.5 },
				2701: { id: 2701, quality: 7, rate: 1, skillID: SKILL },
				2702: { id: 2702, quality: 7, rate: 1, skillID: SKILL },
			},
			ringLevel: Object.fromEntries(
				[2, 7].map((quality) => [
					quality,
					Object.fromEntries([3, 4, 5].map((level) => [level, { atkUP: level * quality, hpUP: level }])),
				]),
			),
			ringQualityLevel: {
				2: { 0: { costNum: 5, breakNum: 2 }, 1: { costNum: 10, breakNum: 4 }, 2: { costNum: 0, breakNum: 8 } },
			},
		},
	});
	const rings = app.addComponent(MgrRing);
	await rings.loadData();
	return rings;
}

/**
 * Quality 2 has a single origin, 2201, so the weighted draw can't vary here.
 */
const make = (rings: MgrRing, quality = 2) => rings.createRing({ quality, ringLevel: 3 }).id;
const bonuses = () => [ATK, HP, SkillCd].map((prop) => MgrUser.Instance.calcPropAddation(prop));

it("is empty at first", async () => {
	const rings = await start();
	expect([rings.getCurEquipString(), rings.getSkillAddtion(SKILL), rings.getLastRingData()]).toEqual([
		"-1|-1",
		"0",
		null,
	]);
});

it("numbers rings by their origin, and hands out the last number again", async () => {
	const rings = await start();
	// Ids are origin × 1000 plus a running number. Once 2201002 is gone, the highest id left is
	// 2201001, so 2201002 comes up again.
	expect([make(rings), make(rings)]).toEqual([2201001, 2201002]);
	rings.breakDownRing(2201002);
	expect([make(rings), rings.getRingCount()]).toEqual([2201002, 2]);
});

it("keeps the bag and the worn ring", async () => {
	const rings = await start();
	const id = make(rings);
	rings.addRingProp(id, { propId: SkillCd, value: 4 });
	rings.equipRing(id);
	const saved = {
		ringDataKey: LocalStorage.getItem("ringDataKey"),
		ringEquipKey: LocalStorage.getItem("ringEquipKey"),
	};
	// A ring is stored as a bare row: id, origin, strengthen level, [attribute, value] pairs, ring
	// level, time of making, quality.
	expect(saved).toEqual({ ringDataKey: [[id, 2201, 0, [[SkillCd, 4]], 3, NOW, 2]], ringEquipKey: id });
	const again = await start(saved);
	expect(again.getAllRingData()).toEqual(rings.getAllRingData());
	expect(bonuses()).toEqual(["6", "3", "4"]);
});

it.each([
	["a text", (ring: object) => JSON.stringify([ring])],
	["properties in full", () => [[2201001, 2201, 0, [{ propId: ATK, value: 5 }], 3, NOW, 2]]],
])("reads older bags with %s", async (_, stored) => {
	const ring = { ...MADE, id: 2201001, originId: 2201, quality: 2, propData: [{ propId: ATK, value: 5 }] };
	expect((await start({ ringDataKey: stored(ring) })).getAllRingData()).toEqual([ring]);
});

describe("a worn ring", () => {
	it("gives one bonus for each attribute, and gives way to the next ring", async () => {
		const rings = await start();
		const [first, second] = [make(rings), make(rings)];
		for (const value of [5, 3]) rings.addRingProp(first, { propId: ATK, value });
		rings.addRingProp(first, { propId: SkillCd, value: 10 });
		const heard = hear("fresh-ring-view", "equip-ring");
		rings.equipRing(first);
		// Attack is 3 × 2 = 6 from the level table, plus 5 and 3 from the ring's own properties.
		// Ten percent off the cooldown leaves 0.9.
		expect([bonuses(), MgrUser.Instance.calcSkillCd()]).toEqual([["14", "3", "10"], 0.9]);
		rings.equipRing(second);
		expect(bonuses()).toEqual(["6", "3", "0"]);
		rings.unEquipRing();
		expect([bonuses(), LocalStorage.getItem("ringEquipKey")]).toEqual([["0", "0", "0"], -1]);
		// Each change refreshes the previous ring, then the new one if there is one; `undefined`
		// is "equip-ring", which carries no id.
		expect(heard.map(([, id]) => id)).toEqual([-1, first, undefined, first, second, undefined, second, undefined]);
		expect(rings.getPropListString(first)).toBe(`${ATK}|5,${ATK}|3,${SkillCd}|10`);
	});

	it("strengthens its skill by its level", async () => {
		const rings = await start();
		rings.equipRing(make(rings));
		// 20 + 2.5 × ring level 3 = 27.5.
		expect([SKILL, OTHER_SKILL].map((skill) => rings.getSkillAddtion(skill))).toEqual(["27.5", "0"]);
	});

	it("stays on when it becomes a better one", async () => {
		const rings = await start();
		const id = make(rings);
		rings.equipRing(id);
		// Two origins of equal weight share quality 7: a high draw takes 2702, a low one 2701.
		services.random = () => 0.9;
		// 2 + 9 is capped at quality 7, so attack becomes 3 × 7 = 21.
		expect(rings.lvUpRingQuality(id, 9)).toBe(2702001);
		expect([rings.getEquipRingId(), rings.getRingData(2702001)!.quality, bonuses()[0]]).toEqual([2702001, 7, "21"]);
		services.random = () => 0.1;
		expect(rings.lvUpRingQuality(2702001)).toBe(2701001);
		expect([rings.getAllRingData().length, rings.getCurEquipString()]).toEqual([1, "2701001|2701"]);
	});
});

it("strengthens a ring as long as chips and levels last", async () => {
	const rings = await start({ "user-currency": { [ASSET_TYPE.RingChip]: "20" } });
	const id = make(rings);
	rings.equipRing(id);
	const steps = [1, 2, 3].map(() => {
		rings.strengthenRing(id);
		return [rings.getRingData(id)!.strengthenLv, rings.getRingChipCount(), bonuses()[0]];
	});
	// The steps cost 5 and 10 chips. The third changes nothing, as level 2 is the last in the
	// table.
	expect(steps).toEqual([
		[1, "15", "8"],
		[2, "5", "10"],
		[2, "5", "10"],
	]);
	expect(rings.canStrengthen(id)).toBe(false);
});

it("turns all chosen rings into chips, and never the worn one", async () => {
	const rings = await start();
	const [worn, ...others] = Array.from({ length: 4 }, () => make(rings));
	rings.equipRing(worn);
	rings.strengthenRing(others[0]);
	// Earlier tests have opened the popup too, and the count below must start from zero.
	show.mockClear();
	rings.selectAllRing(true);
	rings.selectRing(others[0], true);
	// The strengthened ring is worth 4 chips, the other two 2 each. Choosing one a second time
	// doesn't count it twice.
	expect([rings.getChooseRingCount(), rings.getChooseRingChipCount()]).toEqual([3, 8]);
	const heard = hear("remove-ring", "update-select-view");
	rings.breakSelectRing();
	// Salvage runs from the last chosen ring to the first.
	expect(heard).toEqual([...others.reverse().map((id) => ["remove-ring", id]), ["update-select-view"]]);
	// 12 chips − 5 for strengthening + 8 from salvage = 15.
	expect([rings.getAllRingData().map(({ id }) => id), UserData.Instance.getItem(ASSET_TYPE.RingChip)]).toEqual([
		[worn],
		"15",
	]);
	expect(show).toHaveBeenCalledExactlyOnceWith([{ id: ASSET_TYPE.RingChip, count: 8 }], "Ring");
	expect(rings.getChooseRingCount()).toBe(0);
});

it("says so when a ring is missing", async () => {
	const rings = await start();
	const log = captureLog();
	rings.addRingProp(5, { propId: ATK, value: 1 });
	// One message comes from each call, in order; only the second call answers −1.
	expect([rings.lvUpRingQuality(5), log]).toEqual([-1, ["戒指不存在->5", "升级品质错误"]]);
});
