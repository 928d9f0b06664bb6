import { Factory } from "../battle";
import { MgrPartner, MgrSkill } from "../cards";
import {
	AssetMgr,
	AssetPool,
	BUNDLE_NAMES,
	GamePrefabs,
	IMAGE_PATHS,
	Language,
	type PrefabEntry,
	type PrefabRegistry,
	Singleton,
	SPINE_DATA_PATH,
	SPINE_DATAS,
	UIPrefabs,
} from "../core";
import { assets, globalEvents, prepareFigures, SpriteFrame } from "../engine";
import { MailMgr } from "../events";
import { loadLevel, MgrLevel } from "../modes";
import { HeroData } from "../player";
import { LevelCfg } from "../tables";
import { LaunchEvent } from "./LaunchEvent";
import { Mgrs } from "./Mgrs";
import type { LoadTask } from "./Transition";
import { VersionCheck } from "./update/VersionCheck";

/** Everything that must be there before the first frame of the game, as the three tasks of the switch into its scene. */
@Singleton
export class Launder extends VersionCheck {
	static get Instance(): Launder {
		return Singleton.get(Launder);
	}

	getLoadFuncs(): LoadTask[] {
		return [() => this.loadPictures(), () => this.loadManagersAndPrefabs(), () => this.loadBattle()];
	}

	private async loadPictures(): Promise<void> {
		say("Loading_tips_06");
		await Promise.all([
			prepareFigures(),
			...IMAGE_PATHS.map(loadFrames),
			...SPINE_DATAS.map((name) => AssetMgr.Instance.loadSkeleton(BUNDLE_NAMES.Game, SPINE_DATA_PATH, name)),
		]);
	}

	private async loadManagersAndPrefabs(): Promise<void> {
		const prefabs = preloadedPrefabs();
		let count = 0;
		const loadPrefab = async ({ url, viewComp }: PrefabEntry): Promise<void> => {
			const prefab = await AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, url);
			say("Loading_tips_07", `${++count}/${prefabs.length}`);
			AssetPool.Instance.addPrefab(prefab, url, viewComp);
		};
		// their pictures are read when they show
		assets.treesBringPixels = false;
		try {
			const firstToTap = AssetPool.Instance.prepare(BUNDLE_NAMES.Game, UIPrefabs.UserPropItem.url);
			await Promise.all([Mgrs.Instance?.load(), firstToTap, ...prefabs.map(loadPrefab)]);
		} finally {
			assets.treesBringPixels = true;
		}
	}

	private async loadBattle(): Promise<void> {
		say("Loading_tips_08");
		Mgrs.Instance?.initialize();
		MailMgr.Instance.init();
		say("Loading_tips_09");
		const factory = Factory.Instance;
		const { equippedIds, heroSkillId } = MgrSkill.Instance;
		await Promise.all([
			factory.loadHero(HeroData.Instance.battleId),
			factory.loadPartners(MgrPartner.Instance.equippedIds),
			factory.loadSkills([...equippedIds, heroSkillId].filter((id) => id > 0)),
			factory.loadHurtEffect(),
			factory.loadHpBar(),
			factory.loadHpDamage(),
			loadLevel(LevelCfg.Instance.get(MgrLevel.Instance.currNormalLevel)),
		]);
	}
}

/** Tells the player what is loading. */
function say(languageId: string, detail = ""): void {
	globalEvents.emit(LaunchEvent.Message, Language.Instance.getLangByID(languageId) + detail);
}

/** Loads a folder's frames and makes each readable by its own path. A folder that fails is logged and left out. */
async function loadFrames(folder: string): Promise<void> {
	const frames = await new Promise<SpriteFrame[]>((resolve) => {
		AssetMgr.Instance.loadDir(BUNDLE_NAMES.Game, folder, SpriteFrame, null, ({ assets }) => {
			resolve((assets as SpriteFrame[] | null) ?? []);
		});
	});
	// a prefab that goes must not take along frames that the game relies on
	AssetMgr.Instance.retainAsset(folder, BUNDLE_NAMES.Game);
	for (const { name } of frames) void AssetMgr.Instance.loadSpriteFrame(BUNDLE_NAMES.Game, `${folder}/${name}`);
}

/** The registered prefabs that the game has ready before it starts. */
export function preloadedPrefabs(): PrefabEntry[] {
	const registry: PrefabRegistry = { ...GamePrefabs, ...UIPrefabs };
	return Object.values(registry)
		.flat()
		.map((entry) => (typeof entry === "string" ? { url: entry } : entry))
		.filter((entry) => !entry.lazy);
}
