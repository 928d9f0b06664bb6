import type { Texts } from "../world";

/** What would help the player now, in one sentence: after a defeat, and above the fight. */
export default {
	help_weapon: { en: "You own a better weapon. Wear it!", zh: "你有一把更好的武器，快换上！" },
	help_armour: { en: "You own better armour. Wear it!", zh: "你有一件更好的护甲，快换上！" },
	help_weapons: { en: "Some of your weapons can be improved. Free!", zh: "有武器可以强化了，不花钱！" },
	help_armours: { en: "Some of your armour can be improved. Free!", zh: "有护甲可以强化了，不花钱！" },
	help_freeSkill: { en: "A skill is idle, and there is a slot for it.", zh: "有技能闲着，正好也有空位。" },
	help_freePartner: { en: "A partner would love to come. There is room!", zh: "有伙伴想一起来，正好有空位！" },
	help_skills: { en: "Some of your skills can be improved. Free!", zh: "有技能可以强化了，不花钱！" },
	help_partners: { en: "Some of your partners can be improved. Free!", zh: "有伙伴可以强化了，不花钱！" },
	help_heroes: { en: "A hero can level up. You have all it takes!", zh: "有英雄可以升级，材料都够了！" },
	help_diamonds: { en: "You have %{count} diamonds. Summon some help!", zh: "你有%{count}颗钻石，去召唤帮手吧！" },
	help_gate: {
		en: "Keys for the gate: %{count}. Diamonds lie behind it!",
		zh: "有%{count}把钥匙等着开门，门后全是钻石！",
	},
	help_quest: { en: "A quest is done. Take your reward!", zh: "任务完成了，快去领奖！" },
	help_dailyQuests: { en: "A daily quest is done. Take your reward!", zh: "每日任务完成了，快去领奖！" },
	help_idleChest: { en: "The idle chest is full. Empty it!", zh: "挂机宝箱满了，快去打开！" },
	help_gift: { en: "A present lies on the counter of the shop!", zh: "商店柜台上有份礼物，免费的！" },
	help_wheel: { en: "A spin of the wheel is free. Try your luck!", zh: "转盘可以免费转一次，去碰碰运气！" },
	help_challenge: { en: "Rewards of the challenge wait for you!", zh: "挑战奖励在等你领取！" },
	help_album: { en: "A set in your album can be raised. Free!", zh: "图鉴里有一套可以升级了，不花钱！" },
	help_masteries: { en: "You can learn a mastery. You have the points!", zh: "可以学一项专精了，点数够了！" },
	help_research: { en: "The mine has something to research!", zh: "矿洞里有东西可以研究了！" },
	help_pickaxes: { en: "Your box of pickaxes is full. Dig!", zh: "镐子已经装满了，快去挖矿！" },
	help_training: { en: "%{what} first: your coins do most there!", zh: "先练%{what}，金币花在那儿最值！" },
	help_blessings: { en: "%{what} is out. Light it before you fight!", zh: "“%{what}”灭着呢，先点上再打！" },
} satisfies Texts;
