import type { Texts } from "../world";

/** The island where heroes look after old places. */
export default {
	robUnlockTip: { en: "Opens at isle level %{value}", zh: "岛屿%{value}级开放" },
	rob_collect_all: { en: "Collect all", zh: "全部收取" },

	// a place: what stands after the level, and what its numbers mean
	per_time_produce: { en: "Every %{value} s", zh: "每%{value}秒" },
	rob_storage: { en: "Holds at most", zh: "最多存放" },
	rob_build: { en: "Build", zh: "建造" },
	rob_raise: { en: "Level up", zh: "升级" },
	rob_full_level: { en: "Nothing left to improve here.", zh: "这里已经好得不能再好。" },
	rob_good_hero: { en: "Wants a hero of", zh: "建议英雄等级" },
	RobBuildingLevel: { en: "Build it first!", zh: "先建起来再说！" },

	// who works there
	rob_worker: { en: "Who lights the lamps here?", zh: "谁来这里点灯？" },
	fit_level: { en: "Best from level %{value}", zh: "建议%{value}级以上" },
	rob_hero_reward: { en: "Earns %{value} less: not experienced enough", zh: "等级不够，少挣%{value}" },
	rob_send: { en: "Move in", zh: "入住" },
	rob_call_home: { en: "Call home", zh: "召回" },

	rob_collected: { en: "Collected!", zh: "收获！" },
	rob_experience: { en: "Isle experience", zh: "岛屿经验" },
	rob_level_up: { en: "Isle level up!", zh: "岛屿升级！" },
	RobLvAdd: { en: "All places earn %{value} more", zh: "所有地方多挣%{value}" },
	rob_rewards: { en: "Isle rewards", zh: "岛屿奖励" },

	// the level follows at once
	robquest_needlevel: { en: "%{value}: level ", zh: "%{value}等级达到 " },
	robquest_needRoblevel: { en: "Reach isle level ", zh: "岛屿等级达到 " },

	rob_speed_title: { en: "Evening shift", zh: "点灯加班" },
	rob_speed_hint: { en: "Everybody works twice as fast.", zh: "所有人干活快一倍。" },
	rob_speed_add: { en: "+1 hour", zh: "+1小时" },
	rob_speed_full: { en: "That will do for now. Even lamps need a rest.", zh: "先这样吧，灯也得歇一歇。" },
} satisfies Texts;
