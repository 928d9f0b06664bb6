import { boons, namesOf, type Texts } from "../world";

/** The Long Parade: who marches, and what the crowd gives. */
export default {
	...namesOf("boon", boons),

	legion_squad: { en: "Who's coming along?", zh: "谁一起来？" },
	legion_captain: { en: "Captain", zh: "队长" },
	legion_set_off: { en: "Line up!", zh: "列队！" },
	BagFullTip: {
		en: "Your ring box is full. Salvage a ring first, or the next one won't fit.",
		zh: "戒指盒满了。先分解一枚，新戒指才有地方放。",
	},
	tip_equip_max: { en: "There is no room for another hero.", zh: "队伍已经满了。" },
	LegionRush_Tips_1: {
		en: "With this many heroes, the ring starts one quality higher.",
		zh: "人数达标时，戒指品质提升一级。",
	},
	LegionRush_Tips_5: {
		en: "With this many heroes, the ring starts %{value} levels higher.",
		zh: "人数达标时，戒指等级提高%{value}级。",
	},

	legion_tough: { en: "Tough enemies", zh: "敌人很强" },
	legion_choose: { en: "Choose a gift", zh: "选一份礼物" },
	legion_ring: {
		en: "Your gifts shape this ring. Whatever is set in it stays.",
		zh: "礼物会铸成这枚戒指，镶进去的永久有效。",
	},
	legion_march: { en: "March!", zh: "出发！" },
	legion_leave: { en: "Go home", zh: "回家" },
	legion_leave_hint: {
		en: "Go home early, and you keep the ring as it is. The key is spent.",
		zh: "提前回家，戒指保持现在的样子，但钥匙不退。",
	},
	legion_others: { en: "New gifts", zh: "换一批" },
	select_join_tip: { en: "Choose a gift first.", zh: "先选一份礼物吧。" },
	LegionRush_Tips_2: { en: "For the squad", zh: "给队伍" },
	LegionRush_Tips_3: { en: "For the ring", zh: "给戒指" },
	// behind what a gift for the ring does
	LegionRush_Tips_4: { en: ", and the ring keeps it", zh: "，戒指永久保留" },
	// what quickens partners elsewhere
	legion_squad_speed: { en: "The squad strikes %{value}% faster", zh: "队员攻速 +%{value}%" },
	AddRingQuality: { en: "Ring quality +1", zh: "戒指品质提升一级" },
	legion_result: { en: "Home again!", zh: "游行归来" },
	legion_presents: { en: "From the crowd", zh: "观众的礼物" },
	legion_no_gifts: { en: "Nothing yet", zh: "还没有礼物" },
	legion_gifts: { en: "Your gifts", zh: "收到的礼物" },
} satisfies Texts;
