import { type Amount, ASSET_TYPE, form, Kept, NumberPlus } from "../core";
import { AnalyticsManager } from "../platform";
import { AssetGetType, MgrUser, UserData } from "../player";
import { PlunderLevel } from "../tables";
import type { Plunder } from "./buildings";

const BOXES: readonly number[] = [ASSET_TYPE.SummonBox, ASSET_TYPE.SummonBoxBig, ASSET_TYPE.SummonBoxSuper];

/** Answers the levels that this experience has brought, the lowest first. */
export function addExperience(plunder: Plunder, exp: Amount): number[] {
	const levels: number[] = [];
	const { Instance } = PlunderLevel;
	plunder.robExp = NumberPlus.add(plunder.robExp, exp);
	while (plunder.robLevel < Instance.getMaxLevel()) {
		const need = Instance.getNeedExp(plunder.robLevel);
		if (Number(need) === 0 || !NumberPlus.compare(plunder.robExp, need)) break;
		plunder.robExp = NumberPlus.sub(plunder.robExp, need);
		levels.push(++plunder.robLevel);
	}
	if (!NumberPlus.compare(plunder.robExp, 0)) plunder.robExp = 0;
	return levels;
}

/**
 * What plunder levels bring. It is given when the player is shown it; a level that was reached right before the game
 * closed waits for the next time.
 */
export class LevelRewards {
	private readonly kept = new Kept(
		"robOwedLevelsKey",
		form.list(form.number(), (level) => PlunderLevel.Instance.get(level) !== null),
	);

	get owed(): readonly number[] {
		return this.kept.value;
	}

	owe(levels: readonly number[]): void {
		if (levels.length > 0) this.kept.change((owed) => owed.push(...levels));
	}

	/** Gives the rewards of a level, once. Answers the cards of a box, which is opened at once; null without one. */
	pay(level: number, openBuildings: number): unknown {
		if (!this.owed.includes(level)) return null;
		this.kept.value = this.owed.filter((owed) => owed !== level);
		const { ids, nums } = PlunderLevel.Instance.get(level)!;
		let cards: unknown = null;
		for (const [index, id] of ids.entries()) {
			if (BOXES.includes(id)) cards = MgrUser.Instance.useItem(id);
			else UserData.Instance.addMemItem(id, nums[index], { type: AssetGetType.PlunderLevel });
			AnalyticsManager.getInstance().reportPlunderLevelUp({
				Plunder_Level: level,
				Plunder_BuildingNum: openBuildings,
				Plunder_LevelReward: `${id}|${nums[index]}`,
			});
		}
		return cards;
	}
}
