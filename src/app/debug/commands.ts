/*
 * Holds what the developer panel's command buttons do, and runs it. A command gets the raw text of
 * both boxes, mostly reads it through `need`, `whole` and `known`, and then changes the managers
 * and the player's data directly. Those three throw a `Refusal` when they can't go on, which
 * `runCommand` turns into a toast and the answer false. `unlockAllSystems` stands apart from the
 * table and serves the toggles.
 */
import { BattleWorld } from "../../battle";
import { MgrPartner, MgrSkill } from "../../cards";
import {
	AppConst,
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GlobalEvent,
	LocalStorage,
	MgrUi,
	NumberPlus,
	PROP_TYPE,
	UIPrefabs,
	UnlockSysType,
} from "../../core";
import { director, globalEvents, page, wait } from "../../engine";
import { MgrHero, MgrToy } from "../../heroes";
import { MgrMine } from "../../mine";
import { BattleNormal, MgrLevel, MgrRankAct } from "../../modes";
import { BlessData, MgrUser, UnlockCtrl, UserData, UserProp } from "../../player";
import { MgrRob } from "../../plunder";
import { QuestChain } from "../../quests";
import { MgrRing } from "../../relics";
import { MgrPass } from "../../store";
import {
	AssetCfg,
	GearCfg,
	HeroCfg,
	PartnerCfg,
	QuestCfg,
	SkillCfg,
	SysUnlockCfg,
	ToyCfg,
	ToyPropCfg,
} from "../../tables";
import { Alert, Toast } from "../../ui";
import { openMineEditor } from "../scenes/mineEditor";
import { exportCharacters } from "./exportCharacters";

/** What stands in the two boxes of the panel. */
export interface Boxes {
	/**
	 * Both are text as typed, and their meaning is the command's own: `btnCreateToy` takes a
	 * property's id from `count`, `btnCreateRing` takes lists of numbers from both.
	 */
	id: string;
	count: string;
}

export interface Command {
	readonly text: string;
	/** Whether the panel closes when it has run. */
	readonly closes?: boolean;
	/**
	 * Throws a `Refusal` to stop. Work that goes on later is started with `void`, so its failure
	 * comes too late for `runCommand`, which has answered true by then.
	 */
	run(boxes: Boxes): void;
}

/** Ends a command, and tells the developer why; in red when what he has typed makes no sense. */
class Refusal extends Error {
	/**
	 * `tell` is the name of the `Toast` method that shows the message, so its values must remain
	 * names of such methods.
	 */
	constructor(
		message: string,
		readonly tell: "tip" | "error" = "tip",
	) {
		super(message);
	}
}

const COUNT_WANTED = "在 ‘数量’ 输入增加数量!";
/**
 * Serves as an amount for skills and partners and as a number of levels for props; gear gets ten
 * times as much, 10000 of each.
 */
const PLENTY = 1000;

/** Runs a command. Answers false when a box holds nothing that it could use; nothing has changed then. */
export function runCommand(command: Command, boxes: Boxes): boolean {
	try {
		command.run(boxes);
		return true;
	} catch (error) {
		// Only refusals are the developer's typing. Anything else is a real failure and must not
		// pass for bad input.
		if (!(error instanceof Refusal)) throw error;
		Toast[error.tell](error.message);
		return false;
	}
}

/**
 * Answers the text without the blanks around it; blanks alone count as nothing.
 */
function need(text: string, missing: string): string {
	if (!text.trim()) throw new Refusal(missing);
	return text.trim();
}

/**
 * Reads as far as the digits go: "12abc" gives 12, "2.9" gives 2 and "-5" stays -5. Only text that
 * doesn't begin with a number is refused, so ranges are up to the caller.
 */
function whole(text: string, missing: string): number {
	const number = Number.parseInt(need(text, missing), 10);
	if (Number.isNaN(number)) throw new Refusal(missing);
	return number;
}

/**
 * Refuses null and undefined only; a row that is 0 or an empty string would pass.
 */
function known<T>(row: T | null | undefined, missing: string): T {
	if (row === null || row === undefined) throw new Refusal(missing);
	return row;
}

function openRush(mode: GAME_LEVEL_TYPE, id: string): void {
	// The box is read before the call, so a refusal leaves the difficulty alone. The event follows
	// the change, so that whoever listens finds the new value.
	MgrLevel.Instance.setMaxDifficulty(mode, whole(id, "在 ‘id’ 输入副本难度!"));
	globalEvents.emit(GlobalEvent.BossLevelUnlockDifficulty, mode);
}

/** The commands by the names of their buttons. */
export const commands: Readonly<Record<string, Command>> = {
	btnAddItem: {
		text: "增加物品",
		run({ id, count }) {
			const item = whole(id, "输入id!");
			const amount = whole(count, "输入数量!");
			known(AssetCfg.Instance.get(item), "物品不存在!");
			MgrUser.Instance.addAsset(item, amount);
			Toast.tip("增加成功");
		},
	},
	btnAddSkill: {
		text: "增加技能",
		run({ id }) {
			const skill = Number.parseInt(id, 10);
			known(SkillCfg.Instance.get(skill), "技能不存在，检查id!");
			MgrSkill.Instance.addSkill(skill, 1);
			Toast.tip("增加成功");
		},
	},
	btnAddHero: {
		text: "增加主角",
		run({ id }) {
			const hero = Number.parseInt(id, 10);
			known(HeroCfg.Instance.get(hero), "主角不存在，检查id");
			Toast.tip(MgrHero.Instance.unlock(hero) ? "增加成功" : "增加失败");
		},
	},
	btnAddCoin: {
		text: "增加金币",
		closes: true,
		// `decode` understands the game's short notation, so "2A" adds 2000 coins. Commands that
		// read the count with `whole` would take the same text as 2.
		run: ({ count }) => UserData.Instance.addCoin(String(NumberPlus.decode(need(count, COUNT_WANTED)))),
	},
	btnAddDiamond: {
		text: "增加钻石",
		closes: true,
		run: ({ count }) => UserData.Instance.addDiams(String(NumberPlus.decode(need(count, COUNT_WANTED)))),
	},
	btnUnlockChain: {
		text: "跳到主线任务",
		closes: true,
		run({ id }) {
			const quest = whole(id, "在 ‘Id’ 输入有效的任务id!");
			known(QuestCfg.Instance.get(quest), `不存在的主线任务 questId: ${quest}`);
			QuestChain.Instance.gotoQuest(quest);
		},
	},
	btnCompleteChain: { text: "完成主线任务", closes: true, run: () => QuestChain.Instance.complete() },
	btnAddDwarvenKingKey: {
		text: "矮人王钥匙",
		closes: true,
		run: ({ count }) => UserData.Instance.addItem(ASSET_TYPE.DwarvenKing, whole(count, COUNT_WANTED)),
	},
	btnGoGameLevel: {
		text: "跳到关卡",
		closes: true,
		run({ id }) {
			const level = whole(id, "在 ‘id’ 输入关卡id!");
			// The level is recorded as completed and made the current one before any fight is
			// touched, because the fight that starts next has to find it. In normal mode that one
			// is restarted; from any other mode the world leaves its boss level instead.
			MgrLevel.Instance.completeNormall(level);
			MgrLevel.Instance.currNormalLevel = level;
			const world = BattleWorld.Instance;
			if (world.currGameModeType !== GAME_LEVEL_TYPE.Normal) void world.exitBossLevel();
			else void BattleNormal.Instance.restart();
		},
	},
	btnOpenBossRush: { text: "首领副本难度", closes: true, run: ({ id }) => openRush(GAME_LEVEL_TYPE.BossRush, id) },
	btnOpenGoldRush: { text: "金币副本难度", closes: true, run: ({ id }) => openRush(GAME_LEVEL_TYPE.GoldRush, id) },
	btnAddPassExp: {
		text: "通行证经验",
		closes: true,
		run: ({ count }) => MgrPass.Instance.addExp(whole(count, COUNT_WANTED)),
	},
	btnGoBlessLevel: {
		text: "祝福等级",
		closes: true,
		run({ id, count }) {
			const type = whole(id, "在 ‘id’ 输入祝福类型，类型未：1，2，3!");
			// `whole` lets negative numbers and 0 through, so the range is checked here. These
			// refusals are red because a number was given, but one that can't be used.
			if (!(type >= 1 && type <= 3)) throw new Refusal("祝福类型为： 1， 2，3", "error");
			const level = whole(count, "在 ‘数量’ 输入祝福等级!");
			if (!(level > 0)) throw new Refusal("输入正确得等级", "error");
			// Experience gathered towards the old level doesn't count for the new one, so it
			// starts from 0.
			Object.assign(BlessData.Instance.getData(type), { exp: 0, level });
			BlessData.Instance.save();
		},
	},
	btnClear: {
		text: "清除存档",
		run() {
			const question = Alert.open("是否清除存档?\n清除后将关闭游戏。");
			question.cancel(() => {});
			question.confirm(() => {
				// whoever is gone can't save anything again on the way out
				director.find("App")?.getComponent(LocalStorage)?.clearCloudData();
				director.find("App")?.destroy();
				void wait(0).then(() => page.reload());
			});
		},
	},
	btnExport: { text: "导出文字", run: () => void exportCharacters() },
	btnEditMine: { text: "编辑矿洞", closes: true, run: () => void openMineEditor() },
	btnShowFps: {
		text: "显示帧率",
		run() {
			AppConst.DISPLAY_DEBUG = !AppConst.DISPLAY_DEBUG;
			page.showStatistics(AppConst.DISPLAY_DEBUG);
		},
	},
	debugShare: {
		text: "分享列表",
		closes: true,
		run: () => void MgrUi.Instance.openViewAsync(UIPrefabs.UIShareView),
	},
	btnCreateRing: {
		text: "创建戒指",
		run({ id, count }) {
			// Exactly one blank must stand between the two numbers: "3 5" gives quality 3 and ring
			// level 5, while two blanks give three parts and are refused. The count box is split
			// at any run of blanks, and when empty means no additional props.
			const wanted = need(id, "输入戒指品质和Id!").split(" ").map(Number);
			const props = count.trim() ? count.trim().split(/\s+/).map(Number) : [];
			if (wanted.length !== 2 || wanted.some(Number.isNaN)) throw new Refusal("正确输入戒指品质和Id!");
			const [quality, ringLevel] = wanted;
			const { id: ring } = MgrRing.Instance.createRing({ quality, ringLevel });
			if (props.length % 2 || props.some(Number.isNaN)) throw new Refusal("正确输入戒指属性");
			// The numbers go in pairs of prop and value: "1 20 2 30" adds prop 1 with 20, then
			// prop 2 with 30.
			for (let i = 0; i < props.length; i += 2) {
				MgrRing.Instance.addRingProp(ring, { propId: props[i], value: props[i + 1] });
			}
		},
	},
	btnAddRobExp: {
		text: "掠夺经验",
		closes: true,
		// The text itself is handed on, trimmed but not parsed.
		run: ({ count }) => void MgrRob.Instance.addRobExp(need(count, COUNT_WANTED)),
	},
	unlockAllHeroBtn: {
		text: "全部主角",
		run: () => eachRow(HeroCfg.Instance, (id) => void MgrHero.Instance.unlock(id)),
	},
	unlockAllGearBtn: {
		text: "全部装备",
		run: () => eachRow(GearCfg.Instance, (id) => MgrUser.Instance.addAsset(id, 10 * PLENTY)),
	},
	unlockAllSkillBtn: {
		text: "全部技能",
		run: () => eachRow(SkillCfg.Instance, (id) => MgrSkill.Instance.addSkill(id, PLENTY)),
	},
	unlockAllPartnerBtn: {
		text: "全部伙伴",
		run: () => eachRow(PartnerCfg.Instance, (id) => MgrPartner.Instance.addPartner(id, PLENTY)),
	},
	addAllPropBtn: {
		text: "属性加1000级",
		run() {
			// Walks the enum by number, both ends included, so it relies on the props from `ATK`
			// to `TripleShot` being numbered without gaps.
			for (let type = PROP_TYPE.ATK; type <= PROP_TYPE.TripleShot; type++) {
				const level = UserProp.Instance.loadUserPorpLevel(type).level + PLENTY;
				UserProp.Instance.saveUserPropLevel(type, level, "10");
				// The level of one prop is what opens the next: `ASPD` leads to `DoubleShot`, and
				// that to `TripleShot`. For the other types the look-up gives undefined and no
				// event is sent.
				const opens = { [PROP_TYPE.ASPD]: UnlockSysType.DoubleShot, [PROP_TYPE.DoubleShot]: UnlockSysType.TripleShot };
				const condition = opens[type as keyof typeof opens];
				if (condition) globalEvents.emit(GlobalEvent.UnlockValueChange, condition, level);
			}
		},
	},
	setMineBtn: { text: "矿洞深度", run: ({ count }) => MgrMine.Instance.setDigDepp(whole(count, COUNT_WANTED)) },
	addMyRankScore: {
		text: "增加排行积分",
		closes: true,
		run({ id, count }) {
			const points = whole(count, "输入数量!");
			const place = Number.parseInt(id, 10);
			const ranking = MgrRankAct.Instance;
			// Places are typed from 1 but indexed from 0, so "3" means index 2. Without a number
			// in the box the points go to the player's own place.
			const index = Number.isNaN(place) ? ranking.getMyRank(1) : place - 1;
			// Stops a place beyond the ranking before any points are added.
			known(ranking.getPlayerByRank(1, index), "排行里没有这个玩家!");
			ranking.addPoints(1, index, points);
			Toast.tip("增加成功");
		},
	},
	btnCreateToy: {
		text: "创建玩具",
		closes: true,
		run({ id, count }) {
			const toy = whole(id, "输入玩具Id!");
			const prop = whole(count, "正确输入第一个属性Id!");
			known(ToyCfg.Instance.get(toy), "输入正确玩具Id!");
			known(ToyPropCfg.Instance.get(prop), "输入正确玩具属性Id!");
			MgrToy.Instance.createToyGM(toy, prop);
			Toast.tip("创建玩具成功!");
		},
	},
	clearCloudDataBtn: {
		text: "清除云存档",
		run: () => director.find("App")?.getComponent(LocalStorage)?.clearCloudData(),
	},
};

function eachRow(table: { getAll(): object }, give: (id: number) => void): void {
	// The tables are keyed by id, and `Object.keys` answers text, so each key is turned back into
	// a number.
	for (const id of Object.keys(table.getAll())) give(Number(id));
}

/** Opens every system as the game would. */
export function unlockAllSystems(): void {
	for (const system of SysUnlockCfg.Instance.getAllType()) UnlockCtrl.Instance.unlockSys(system);
}
