/** Titles and buttons of questions, and short messages that several features use. */
export default {
	common_prompt_tooltip: { en: "Notice", zh: "提示" },
	common_prompt_ok: { en: "OK", zh: "确定" },
	common_prompt_cancal: { en: "Cancel", zh: "取消" },
	// before a countdown, and right behind its days
	"Time Remaining": { en: "Time left", zh: "剩余时间" },
	days: { en: "d", zh: "天" },
	// %{item}: what the player is short of
	item_short: { en: "%{item}: not enough!", zh: "%{item}不够！" },
	videos_over: { en: "No more of these today.", zh: "今天的次数用完了。" },
	"Not enough Gem!": { en: "Not enough diamonds!", zh: "钻石不够！" },
	// followed by the old and the new level of a summon
	LevelUp: { en: "Summon level", zh: "召唤等级" },
	// {s}: the name of a quality
	UpgradeTip: { en: "{s} is now within reach", zh: "现在可以召唤{s}品质" },
};
