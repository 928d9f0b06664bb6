/** What the battle says in passing. */
export default {
	"You have been defeated by the enemy.": { en: "Blown out!", zh: "被吹灭了！" },
	"Time's up": { en: "Time's up!", zh: "时间到！" },
	battle_load_failed: {
		en: "The next fight could not be loaded. Check your connection and try again.",
		zh: "无法加载下一场战斗。请检查网络后重试。",
	},
};
