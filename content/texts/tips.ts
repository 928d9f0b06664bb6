import type { Texts } from "../world";

/** What is told above the fight in turn, each every four minutes for as long as somebody plays: nothing that wears out. */
export default {
	Game_Tips_02: { en: "Every lamp you light stays lit.", zh: "你点亮的每盏灯，都会一直亮着。" },
	Game_Tips_03: { en: "A boss can wait. Train a little first.", zh: "首领跑不了，先练一练再说。" },
	Game_Tips_04: { en: "Take a rest. Wick keeps the fire going.", zh: "累了就歇会儿，火有小烛看着。" },
	Game_Tips_05: { en: "Up the road, somebody is waiting for a light.", zh: "前面的路上，有人正等着一盏灯。" },
} satisfies Texts;
