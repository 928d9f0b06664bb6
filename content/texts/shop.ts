/*
 * Names what the shop sells and words its buttons, headings, questions and refusals, together with
 * those of the summons. Goods have a name here and nothing else: neither prices nor contents are
 * set in this table. A few texts take values by name when they are shown, and the rest are used as
 * they stand.
 */
import type { Texts } from "../world";

/**
 * Placeholders are filled by name and not by position: shop_purchase puts %{item} first in English
 * and %{price} first in Chinese. The $ before %{price} is an ordinary character in a quoted
 * string, so the price has to come without a currency sign: "A Handful" at 5 reads "Buy A Handful
 * for $5?". Likewise a %{worth} of 3 gives "x3 value". Some names state an amount in words, such
 * as "Two Lazy Hours" or "Half a Day Off", and do not follow by themselves when the goods change.
 */
export default {
	// %{item}: what the player is short of
	shop_short: { en: "Not enough %{item}!", zh: "%{item}不够！" },
	shop_purchase: { en: "Buy %{item} for $%{price}?", zh: "花 $%{price} 购买%{item}？" },

	btn_Summon_count: { en: "Draw %{count}", zh: "召唤%{count}次" },
	summon_gear: { en: "Gear", zh: "装备" },
	summon_skills: { en: "Skills", zh: "技能" },
	summon_friends: { en: "Partners", zh: "伙伴" },
	summon_toys: { en: "Toys", zh: "玩具" },
	summon_result: { en: "Look at that!", zh: "快看！" },
	summon_rates: { en: "Odds", zh: "召唤概率" },
	ToyBagFullTip: { en: "Your toy bag is full. Merge a few toys first?", zh: "玩具袋装满了，先去合成几个玩具吧？" },

	shop_summon: { en: "Summon", zh: "召唤" },
	shop_packages: { en: "Bundles", zh: "礼包" },
	shop_offers: { en: "Offers", zh: "特惠" },
	shop_supplies: { en: "Supplies", zh: "补给" },
	shop_today: { en: "Only today", zh: "今日特惠" },
	shop_week: { en: "Only this week", zh: "本周特惠" },
	shop_free: { en: "Free", zh: "免费" },
	shop_watch: { en: "Watch", zh: "观看" },
	shop_sold: { en: "Sold out", zh: "已售罄" },
	// %{worth}: so many times its price
	shop_worth: { en: "x%{worth} value", zh: "%{worth}倍超值" },

	shop_pass: { en: "Premium pass", zh: "高级通行证" },

	shop_lunchbox: { en: "Wick's Lunch Box", zh: "小烛的便当盒" },
	shop_schoolbag: { en: "School Bag", zh: "小书包" },
	shop_minerskit: { en: "Everything That Digs", zh: "能挖的全在这" },
	shop_attic: { en: "Attic Clearance", zh: "阁楼大甩卖" },
	shop_toychest: { en: "Toy Chest", zh: "玩具箱" },
	shop_chemistry: { en: "Chemistry Set", zh: "小小化学家" },
	shop_bandstand: { en: "Second-Hand Band", zh: "二手乐队" },
	shop_goodcompany: { en: "In Good Company", zh: "好伙伴套装" },

	shop_morning: { en: "Good Morning", zh: "早安小礼" },
	shop_matinee: { en: "Matinee", zh: "午场电影" },
	shop_purse: { en: "Two Lazy Hours", zh: "懒洋洋的两小时" },
	shop_shards: { en: "Bright Bits", zh: "亮晶晶的碎片" },
	shop_pickaxes: { en: "Fresh Pickaxes", zh: "新打的镐子" },
	shop_piggykey: { en: "One More Go at Clink", zh: "再敲一次金猪" },
	shop_quirks: { en: "Bag of Quirks", zh: "一袋怪脾气" },
	shop_hollowkey: { en: "One More Hollow", zh: "再钻一回洞" },
	shop_tokens: { en: "Pocket Money", zh: "零花钱" },

	shop_filmnight: { en: "Film Night", zh: "电影之夜" },
	shop_barrow: { en: "Half a Day Off", zh: "休半天假" },
	shop_shardbox: { en: "Box of Bright Bits", zh: "一盒亮碎片" },
	shop_forks: { en: "Bundle of Forks", zh: "一捆寻宝叉" },
	shop_toybag: { en: "Toymaker's Leftovers", zh: "玩具匠的边角料" },
	shop_tincture: { en: "Big Bottle", zh: "大瓶装" },
	shop_coach: { en: "The Toll Coach", zh: "收租马车到站" },
	shop_spores: { en: "Something That Glows", zh: "会发光的东西" },

	shop_handful: { en: "A Handful", zh: "一小把" },
	shop_bowlful: { en: "A Bowlful", zh: "一大碗" },
	shop_bucketful: { en: "A Bucketful", zh: "一整桶" },
	shop_glow: { en: "A Pocket of Glow", zh: "一兜微光" },
	shop_tools: { en: "An Armful of Tools", zh: "一抱工具" },
	shop_tin: { en: "A Tin That Rattles", zh: "叮当作响的铁罐" },
} satisfies Texts;
