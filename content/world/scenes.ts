/** A battle's backdrop. The campaign's road has sixteen stretches and a new place on every second; the rushes have their own. */
export interface SceneEntry {
	/**
	 * Numbered in three groups: 001 to 008 along the road, 101 to 105 and 201 off it. There is no
	 * separate id, so this string has to be unique.
	 */
	readonly name: string;
	/**
	 * Required together with `zh`, so a scene already has the shape of a `Text` and can be passed
	 * as one.
	 */
	readonly en: string;
	readonly zh: string;
	readonly look: string;
	/** Stretches of the road that lead through it, from and to. */
	readonly grades?: readonly [number, number];
}

/**
 * The first eight ranges cover stretches 1 to 16 without gap or overlap, both ends included: the
 * road's scene n has [2n - 1, 2n], so scene003 has [5, 6]. Stretch 7 belongs to scene004, at index
 * ceil(7 / 2) - 1 = 3. The entries after these have no `grades`, and a search by stretch has to
 * pass over them before it reads a bound.
 */
export const scenes: readonly SceneEntry[] = [
	{
		name: "scene001",
		en: "Candlewick Meadow",
		zh: "烛芯草甸",
		grades: [1, 2],
		look: "bright noon, candle towers, red roofs, fences and lanterns",
	},
	{
		name: "scene002",
		en: "Mothdown Orchard",
		zh: "蛾绒果园",
		grades: [3, 4],
		look: "late afternoon, apple trees with lampions, beehives",
	},
	{
		name: "scene003",
		en: "Tallow Fen",
		zh: "牛脂沼泽",
		grades: [5, 6],
		look: "misty green morning, reeds, stilt huts, water lilies",
	},
	{
		name: "scene004",
		en: "Hollow Woods",
		zh: "空心森林",
		grades: [7, 8],
		look: "dusk, giant mushrooms, twisted oaks, glow-worms",
	},
	{
		name: "scene005",
		en: "Frostwax Pass",
		zh: "霜蜡山口",
		grades: [9, 10],
		look: "cold blue day, snowy peaks like dripping candles, ice lanterns",
	},
	{
		name: "scene006",
		en: "The Lamp Works",
		zh: "灯具工厂",
		grades: [11, 12],
		look: "orange smoke, chimneys, copper pipes, cog wheels",
	},
	{
		name: "scene007",
		en: "Ash Abbey",
		zh: "灰烬修道院",
		grades: [13, 14],
		look: "violet evening, ruined arches, stained glass, floating ash",
	},
	{
		name: "scene008",
		en: "The Last Night",
		zh: "最后一夜",
		grades: [15, 16],
		look: "starry night, upside-down candle spires, aurora",
	},
	{ name: "scene101", en: "Snuffer's Gate", zh: "灭烛之门", look: "arena of brass doors, torches, red sky" },
	{ name: "scene102", en: "The Piggy Vault", zh: "金猪宝库", look: "vault of coins, golden arches, warm light" },
	{ name: "scene103", en: "Grumble's Forge", zh: "咕隆熔炉", look: "dwarven hall, lava falls, anvils, candle crowns" },
	{ name: "scene104", en: "The Long Parade", zh: "长长的游行", look: "festival street, bunting, lampions, night blue" },
	{ name: "scene105", en: "The Summer Fair", zh: "夏日集市", look: "fair ground, striped tents, big wheel, balloons" },
	{
		name: "scene201",
		en: "The Dark Hollow",
		zh: "幽暗洞窟",
		look: "cave with crystals, stalactites, a far exit of light",
	},
];
