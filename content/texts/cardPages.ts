/** The pages and popups of gear, partners and skills, and the album of collections. */
export default {
	LV: { en: "LV", zh: "LV" },
	HP: { en: "Health", zh: "生命" },

	cards_choose_slot: { en: "Whose place should it take?", zh: "让它顶替谁的位置？" },
	cards_cancel: { en: "Tap here to leave things be", zh: "点这里，保持原样" },
	cards_weapons: { en: "Weapons", zh: "武器" },
	cards_armours: { en: "Armour", zh: "护甲" },
	cards_owned_bonus: { en: "Owned bonus", zh: "拥有加成" },
	// what wearing a weapon or an armour gives, and what owning it gives
	cards_worn_ATK: { en: "Attack, worn", zh: "攻击（装备）" },
	cards_owned_ATK: { en: "Attack, owned", zh: "攻击（拥有）" },
	cards_worn_HP: { en: "Health, worn", zh: "生命（装备）" },
	cards_owned_HP: { en: "Health, owned", zh: "生命（拥有）" },
	cards_worn: { en: "Worn", zh: "装备中" },
	cards_difference: { en: "Compared", zh: "对比当前" },
	cards_speed: { en: "Attacks a second", zh: "每秒攻击" },
	cards_cooldown: { en: "Ready again in", zh: "冷却时间" },
	cards_seconds: { en: "%{cd} s", zh: "%{cd}秒" },

	cards_short: { en: "You need more copies of this card.", zh: "这张卡牌的数量还不够。" },
	cards_short_all: { en: "No card has enough copies yet.", zh: "还没有卡牌攒够数量。" },
	cards_risen: { en: "Improved!", zh: "强化成功！" },
	cards_merged: { en: "Merged!", zh: "合成成功！" },
	cards_close_tip: { en: "Tap to continue", zh: "点击继续" },

	album_title: { en: "Album", zh: "图鉴" },
	album_gear: { en: "Gear", zh: "装备" },
	album_short: { en: "Improve its cards first.", zh: "先强化里面的卡牌吧。" },
	album_skills: { en: "Skills", zh: "技能" },
	album_partners: { en: "Partners", zh: "伙伴" },
};
