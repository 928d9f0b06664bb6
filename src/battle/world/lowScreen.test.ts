/*
 * Hits the hero forty times on a low screen with every partner slot filled, and compares each
 * damage number found after a hit with each partner. A number passes when it is clear of the face
 * sideways or lies wholly above the figure.
 */
import { afterEach, expect, it } from "vitest";
import { view } from "../../engine";
import { PartnerCfg } from "../../tables";
import { HpDamage } from "../fighters/hp/HpDamage";
import { neighbours } from "../neighbours";
import { startTestBattle } from "../testing";

/** What of a figure's width is its face. At its sides it has tails, tools and wings. */
const FACE = 0.7;

const { partners } = neighbours;
afterEach(() => {
	neighbours.partners = partners;
});

it("writes the harm done to the hero on nobody's face, also where there is hardly any sky", async () => {
	const { world, canvas, run } = await startTestBattle({ enemies: [] });
	view.resize({ width: 375, height: 553 });
	const ids = Object.keys(PartnerCfg.Instance.cfg).map(Number);
	neighbours.partners = { ...partners, getEquipedId: (slot) => ids[slot]! };
	for (const slot of world.partnerSlots.keys()) await world.changePartner(slot, ids[slot]!);
	// Forty hits of 1234 take 49,360, so the hero outlives them all.
	world.hero.maxHp = world.hero.hp = "1000000";
	world.hero.moveEngine.speed = 0;
	await run(2);

	const written = new Set<HpDamage>();
	const covered: string[] = [];
	for (let hit = 0; hit < 40; hit++) {
		world.hero.decHp(1234);
		await run(0.1);
		for (const number of canvas.getComponentsInChildren(HpDamage)) {
			written.add(number);
			for (const partner of world.partners) {
				const { x, y, width, height, anchorY } = partner!.node;
				// Half the summed widths must lie between the centres: 100 and a figure of 200
				// need (100 + 140) / 2 = 120.
				const isBeside = Math.abs(number.box.x - x) >= (number.box.width + FACE * width) / 2;
				const isAbove = number.box.y - number.box.height / 2 >= y + height * (1 - anchorY);
				if (!isBeside && !isAbove) covered.push(partner!.node.name);
			}
		}
	}
	// Without this, a run that shows no numbers would pass too.
	expect(written.size).toBeGreaterThan(0);
	expect(covered).toEqual([]);
});
