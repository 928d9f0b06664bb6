import {
	AssetMgr,
	AssetPool,
	BUNDLE_NAMES,
	GAME_SCENE_PATH,
	GAME_SKILL_PATH,
	GAME_SPINE_PATH,
	GamePrefabs,
	Singleton,
	SKILL_FIRE_TYPE,
} from "../../core";
import { type Component, type Node, services } from "../../engine";
import { BulletCfg, EnemyCfg, HelperCfg, HeroCfg, PartnerCfg, SkillCfg } from "../../tables";
import { Bullet, IEntity } from "../fighters";
import { SceneLayers } from "./SceneLayers";

const HERO_SPINE_PATH = `${GAME_SPINE_PATH}/plimber`;

/** Numbers, bars and sparks that a lively fight needs at once. */
const SHOWN_AT_ONCE = 6;

type Loading = Promise<unknown>;

/**
 * Loads what the battle is made of, hands out nodes and takes them back. Some are made in advance, so that a fight begins
 * without a hitch. Loading fails as the first asset fails.
 */
@Singleton
export class Factory {
	static get Instance(): Factory {
		return Singleton.get(Factory);
	}

	loadScene(name: string): Loading {
		return this.keep(`${GAME_SCENE_PATH}/${name}`);
	}

	async loadHero(heroId: number): Promise<void> {
		const row = HeroCfg.Instance.get(heroId);
		if (!row) throw new Error(`There is no hero ${heroId}`);
		await Promise.all([
			this.keep(row.viewUrl),
			AssetMgr.Instance.loadSkeleton(BUNDLE_NAMES.Game, HERO_SPINE_PATH, row.uiAnim),
			this.loadBullet(row.bulletId),
			this.loadSkills(row.skillId),
		]);
	}

	/** The figure that squad members share, and what each of them needs. */
	async loadMember(path: string, heroIds: readonly number[]): Promise<void> {
		await this.keep(path);
		for (const id of heroIds) await this.loadHero(id);
	}

	loadPartners(ids: number | readonly number[]): Loading {
		const rows = positive(ids).map((id) => PartnerCfg.Instance.get(id));
		return Promise.all(rows.map((row) => row && Promise.all([this.keep(row.viewUrl), this.loadBullet(row.bulletId)])));
	}

	loadEnemys(ids: readonly number[]): Loading {
		const rows = positive(ids).map((id) => EnemyCfg.Instance.get(id));
		return Promise.all(
			rows.map((row) => row && Promise.all([this.keep(row.viewUrl, 1), this.loadBullet(row.bulletId)])),
		);
	}

	/** Ids of 0 and below stand for no bullet. */
	loadBullet(ids: number | readonly number[]): Loading {
		return Promise.all(
			positive(ids).map((id) => {
				const row = BulletCfg.Instance.get(id);
				if (!row) services.log.error(`没有对应的子弹配置:${id}`);
				return row && this.keep(row.viewUrl, 1);
			}),
		);
	}

	loadSkills(ids: number | readonly number[]): Loading {
		return Promise.all(positive(ids).map((id) => this.loadSkill(id)));
	}

	loadHpDamage(): Loading {
		return this.keepMore(GamePrefabs.HpDamage.url);
	}

	loadHpBar(): Loading {
		return Promise.all([this.keep(GamePrefabs.HpBar.url, SHOWN_AT_ONCE), this.keep(GamePrefabs.HpBarBoss.url)]);
	}

	loadHurtEffect(): Loading {
		return this.keepMore(GamePrefabs.Hurt.url);
	}

	/** A fighter before its birth; null when its prefab isn't loaded. */
	createEntity<T extends IEntity>(path: string): T | null {
		const entity = AssetPool.Instance.createObject(path)?.getComponent(IEntity) ?? null;
		entity?.reset();
		return entity as T | null;
	}

	async createBullet(path: string): Promise<Bullet> {
		const node = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, path);
		return node.getComponent(Bullet)!;
	}

	createScene(name: string): SceneLayers | null {
		const node = AssetPool.Instance.createObject(`${GAME_SCENE_PATH}/${name}`);
		return node && (node.getComponent(SceneLayers) ?? node.addComponent(SceneLayers));
	}

	recycle(item: Component | Node): void {
		AssetPool.Instance.put(item);
	}

	private loadSkill(id: number): Loading | undefined {
		const row = SkillCfg.Instance.get(id);
		switch (row?.bulletType) {
			case SKILL_FIRE_TYPE.Buff:
			case SKILL_FIRE_TYPE.Script:
				return this.keep(`${GAME_SKILL_PATH}/${row.skilPrefab}`, 1);
			case SKILL_FIRE_TYPE.Summon: {
				const helper = HelperCfg.Instance.get(id);
				return helper && this.keep(helper.viewUrl, row.tiggerCnt);
			}
			case SKILL_FIRE_TYPE.Bullet:
				return this.loadBullet(row.fireId);
		}
		return undefined;
	}

	/** Loads a prefab unless it is there, with one node in its pool and `more` of them besides. */
	private async keep(path: string, more = 0): Promise<void> {
		const known = AssetPool.Instance.getPrefab(path);
		if (known) return known.fetchPixels(); // they may have been given back meanwhile
		const prefab = await AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, path);
		AssetPool.Instance.addPrefab(prefab, path);
		this.makeAhead(path, more);
	}

	/** Makes more nodes each time. */
	private async keepMore(path: string): Promise<void> {
		await this.keep(path);
		this.makeAhead(path, SHOWN_AT_ONCE);
	}

	private makeAhead(path: string, count: number): void {
		const prefab = AssetPool.Instance.getPrefab(path)!;
		for (let i = 0; i < count; i++) AssetPool.Instance.put(AssetPool.Instance.createObjWithPrefab(prefab, path));
	}
}

/** Each id above 0 once. */
function positive(ids: number | readonly number[]): number[] {
	return [...new Set([ids].flat())].filter((id) => id > 0);
}
