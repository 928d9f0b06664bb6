import { LegionUpType, PROP_TYPE } from "../../src/core";
import type { LegionRandRow, Pair, Tables } from "../../src/tables";
import { boons, type Entry, enemies, nameId } from "../world";

const {
	ATK,
	HP,
	ASPD,
	CriticalHitChance,
	CriticalHitDamage,
	CoinAdd,
	SkillHurtAdd,
	PartnerAspd,
	BossDamageAmount,
	SkillCd,
	HeroExpAdd,
	NormalAtk,
	HPRecoveryRate,
} = PROP_TYPE;

/** The attribute, the bonus at difficulty 1, and its growth per difficulty. */
type Gift = readonly [prop: PROP_TYPE, first: number, growth: number];

/** For the squad, at once, and gone when the parade is over. */
const forSquad: Readonly<Record<string, Gift>> = {
	march: [ATK, 15, 0.5],
	soup: [HP, 20, 0.5],
	quickstep: [ASPD, 10, 0.2],
	confetti: [CriticalHitChance, 5, 0.1],
	crackers: [CriticalHitDamage, 30, 1],
	plaster: [HPRecoveryRate, 1, 0],
	crowd: [PartnerAspd, 15, 0.5], // squad members share the partners' speed
	drumroll: [SkillCd, 8, 0.1],
	torches: [SkillHurtAdd, 20, 0.5],
	stilts: [BossDamageAmount, 25, 0.5],
	tuba: [NormalAtk, 20, 0.5],
};

/** Set into the ring: it takes a wave to fasten, and stays for good. */
const forRing: Readonly<Record<string, Gift>> = {
	ember: [ATK, 4, 0.3],
	moss: [HP, 4, 0.3],
	luck: [CriticalHitChance, 1, 0.05],
	spite: [CriticalHitDamage, 5, 0.5],
	dream: [SkillHurtAdd, 4, 0.3],
	giant: [BossDamageAmount, 4, 0.3],
	copper: [CoinAdd, 4, 0.3],
	hurry: [SkillCd, 1, 0.05],
	clever: [HeroExpAdd, 4, 0.2],
	// raises the ring's quality instead
	polish: [PROP_TYPE.NONE, 0, 0],
};

const weights = { squad: 10, ring: 7, polish: 5 };

function troop(members: string): readonly Pair[] {
	return members.split(", ").map((member): Pair => {
		const [count, key] = member.split(" ");
		return `${enemies.find((enemy) => enemy.key === key)!.id}|${count}`;
	});
}

/** Those who try to stop a parade come in costume: each troop has a theme, and a way to be beaten. */
const troops = [
	"6 burrkin, 3 sootling", // small and quick
	"4 mothling, 4 batkin", // all wings
	"3 woodknock, 2 puffcap", // a wall with somebody behind it
	"5 snuffling, 2 hoodling",
	"4 dripling, 4 frostdrip, 1 emberdrip", // wax in all temperatures
	"5 capling, 3 dreadcap",
	"7 thornrat", // a stampede
	"3 rustkin, 3 ashmonk",
	"3 saltling, 3 gearbug, 2 starbane",
].map(troop);

/** Strong waves are led by lords of the land, who brought their relations. */
const strongTroops = [
	"3 snuffer, 6 snuffling",
	"3 broodmoth, 6 mothling",
	"3 bogking, 5 mudlop",
	"3 hollowoak, 4 woodknock",
	"4 ironjaw, 6 gearbug",
	"3 frostwarden, 5 frostdrip",
].map(troop);

function row(boon: Entry, index: number): LegionRandRow {
	const isForRing = boon.key in forRing;
	const [propId, upNum, upNumUP] = forSquad[boon.key] ?? forRing[boon.key];
	const name = nameId("boon", boon);
	return {
		name,
		icon: name,
		propId,
		propWeight: propId === PROP_TYPE.NONE ? weights.polish : isForRing ? weights.ring : weights.squad,
		upType: isForRing ? LegionUpType.Ring : LegionUpType.Plimber,
		upNum,
		upNumUP,
		// Neighbours on the cards differ in their company.
		enemies: [0, 4, 7].map((step) => troops[(index + step) % troops.length]),
		powerEnemies: [0, 3].map((step) => strongTroops[(index + step) % strongTroops.length]),
	};
}

export default Object.fromEntries(
	boons.map((boon, index) => [boon.id, row(boon, index)]),
) satisfies Tables["legionRand"];
