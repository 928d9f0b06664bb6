/** What lists, cards and buttons say of everything that can be owned, worn and improved. */
export default {
	item_unowned: { en: "Not owned", zh: "未拥有" },
	item_equiped: { en: "With you", zh: "已带上" },
	btn_equip: { en: "Take along", zh: "带上" },
	btn_remove: { en: "Leave here", zh: "取下" },
	btn_enhance: { en: "Improve", zh: "强化" },
	btn_merge: { en: "Merge", zh: "合成" },
	btn_enhance_all: { en: "Improve all", zh: "一键强化" },
	btn_summon: { en: "Summon", zh: "召唤" },
	Max: { en: "MAX", zh: "满级" },
	/** Before a number. */
	Level: { en: "Level ", zh: "等级" },
	title_enhance: { en: "Improve", zh: "强化" },

	// qualities
	Common: { en: "Common", zh: "普通" },
	Uncommon: { en: "Uncommon", zh: "优良" },
	Rare: { en: "Rare", zh: "稀有" },
	Epic: { en: "Epic", zh: "史诗" },
	Legendary: { en: "Legendary", zh: "传说" },
	Mythic: { en: "Mythic", zh: "神话" },
	Exotic: { en: "Exotic", zh: "至臻" },
};
