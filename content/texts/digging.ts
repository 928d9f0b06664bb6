/** The mine: its page, the shaft and the research. */
export default {
	mine_title: { en: "The mine", zh: "矿洞" },
	mine_dig: { en: "Dig", zh: "挖矿" },
	mine_dig_desc: { en: "Down is always a direction", zh: "往下，总没错" },
	mine_research: { en: "Research", zh: "研究" },
	mine_research_desc: { en: "Wax cubes make clever people", zh: "蜡矿块越多，脑袋越灵" },
	mine_treasure: { en: "Treasures", zh: "珍宝" },
	mine_treasure_desc: { en: "Polish what the dark forgot", zh: "擦亮被遗忘的宝贝" },
	mine_plunder: { en: "Old places", zh: "老地方" },
	mine_plunder_desc: { en: "They want looking after", zh: "总得有人照看" },
	mine_alchemy: { en: "Alchemy", zh: "炼金术" },
	mine_alchemy_desc: { en: "New heroes, freshly brewed", zh: "新英雄，现熬现出" },

	// tools
	"Not enough Pickaxs!": { en: "All your pickaxes are worn out.", zh: "镐子都用钝了。" },
	"Not enough Drills!": { en: "You have no drill left.", zh: "没有螺旋钻了。" },
	"Not enough Bombs!": { en: "You are out of fat firecrackers.", zh: "大炮仗用完了。" },
	"Not enough Ad Pickaxs!": { en: "No more pickaxes for films today.", zh: "今天的镐子视频看完了。" },
	"Not enough Ad Drills!": { en: "No more drills for films today.", zh: "今天的螺旋钻视频看完了。" },
	"Not enough Ad Bombs!": { en: "No more firecrackers for films today.", zh: "今天的炮仗视频看完了。" },
	"Cannot use on blank tiles": { en: "There is nothing left to dig here.", zh: "这里没什么可挖的了。" },
	"Cannot use in dark spaces": { en: "Too dark! Dig your way there first.", zh: "太黑了！先挖过去吧。" },
	"Bombs must be placed in an empty space": { en: "A firecracker needs an open space.", zh: "炮仗要放在空地上。" },
	"Drills can only be placed on empty tiles": {
		en: "A drill needs an open space to start.",
		zh: "螺旋钻要从空地开始。",
	},

	// research
	Researching: { en: "Studying", zh: "正在研究" },
	research_start: { en: "Study", zh: "研究" },
	research_video: { en: "30 min", zh: "30分钟" },
	research_short: { en: "You need more wax cubes.", zh: "蜡矿块不够。" },
	research_closed: { en: "Finish what leads here first", zh: "先完成前面的研究" },
	research_full: { en: "There is nothing left to learn", zh: "已经学到头了" },
	research_done: { en: "Eureka!", zh: "研究成功！" },
};
