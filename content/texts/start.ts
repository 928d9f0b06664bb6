/** What the loading overlay says while the game starts. */
export default {
	Loading_Tips: {
		en: "The first time takes a moment: every candle in town has to be lit.",
		zh: "第一次需要多等一会儿：镇上的每支蜡烛都要点亮。",
	},
	Loading_tips_02: { en: "Waking the lamplighters", zh: "正在叫醒点灯人" },
	Loading_tips_03: { en: "Trimming the wicks", zh: "正在修剪烛芯" },
	Loading_tips_04: { en: "Melting fresh wax", zh: "正在熔化新蜡" },
	Loading_tips_05: { en: "Opening the town gate", zh: "正在打开镇门" },
	Loading_tips_06: { en: "Painting the hills", zh: "正在给山丘上色" },
	// followed by what is packed and how much there is, such as 12/30
	Loading_tips_07: { en: "Packing the satchels ", zh: "正在整理行囊 " },
	Loading_tips_08: { en: "Calling the heroes", zh: "正在召集英雄" },
	Loading_tips_09: { en: "Luring out the monsters", zh: "正在引出怪物" },
	Loading_tips_10: { en: "Lighting the lanterns", zh: "正在点亮灯笼" },
	New_build_title: { en: "Good news!", zh: "好消息！" },
	New_build: {
		en: "Something new has arrived! It loads in a moment, and your progress comes along.",
		zh: "有新内容啦！马上就能加载好，你的进度都会保留。",
	},
	Still_loading: {
		en: "Still loading. One moment …",
		zh: "还在加载，请稍等……",
	},
	View_missing: {
		en: "This can't be shown without a connection. Please try again.",
		zh: "网络不通，暂时无法打开。请再试一次。",
	},
	Save_unreadable: {
		en: "Part of your progress could not be read and starts over. Everything else is still there.",
		zh: "有一部分进度无法读取，只能重新开始。其余进度都还在。",
	},
	Save_lost: {
		en: "Your progress could not be read, so the game starts over. A copy of it is kept on this device.",
		zh: "你的进度无法读取，游戏只能从头开始。原来的进度已在本设备上另存一份。",
	},
	Save_refused: {
		en: "Your progress can't be kept on this device. Free some space, or let this page store data. Otherwise it is lost when you leave.",
		zh: "本设备无法保存进度。请清理存储空间，或允许本页面存储数据，否则离开后进度会丢失。",
	},
};
