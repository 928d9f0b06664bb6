import {
	AssetMgr,
	BUNDLE_NAMES,
	IMAGE_ICON_PATH,
	ITEM_TYPE,
	QUALITY_SPRITE_FRAME,
	QUALITY_SPRITE_PATH,
	Singleton,
} from "../../core";
import type { SpriteFrame } from "../../engine";
import { GearCfg } from "../cards/GearCfg";
import { PartnerCfg } from "../cards/PartnerCfg";
import { SkillCfg } from "../cards/SkillCfg";
import { HeroCfg } from "../heroes/HeroCfg";
import { RowsCfg } from "../RowsCfg";
import type { AssetRow } from "./rows";

/** All items that can be granted, spent or shown, by item id. */
@Singleton
export class AssetCfg extends RowsCfg<AssetRow> {
	override readonly jsonFileName = "assets";

	static get Instance(): AssetCfg {
		return Singleton.get(AssetCfg);
	}

	getAssetUrl(id: number): string {
		return `${IMAGE_ICON_PATH}/${this.get(id)!.icon}`;
	}

	/** The item's loaded icon. */
	getAssetSpriteFrame(id: number): SpriteFrame | null {
		return AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, this.getAssetUrl(id));
	}

	/** −1 for what the wallet holds, the quality of a card, nothing for packs of coins. */
	getAssetQuality(id: number): number | undefined {
		switch (this.get(id)!.type) {
			case ITEM_TYPE.Asset:
				return -1;
			case ITEM_TYPE.Gear:
				return GearCfg.Instance.get(id)!.quality;
			case ITEM_TYPE.Partner:
				return PartnerCfg.Instance.get(id)!.quality;
			case ITEM_TYPE.Skill:
				return SkillCfg.Instance.get(id)!.quality;
			case ITEM_TYPE.Hero:
				return HeroCfg.Instance.get(id)!.grade;
			default:
				return undefined;
		}
	}

	/** The loaded frame in the colour of the item's quality, none for an item without quality. */
	getQualitySpriteFrame(id: number): SpriteFrame | null {
		const quality = this.getAssetQuality(id) ?? -1;
		if (quality < 0) return null;
		const path = `${QUALITY_SPRITE_PATH}/${QUALITY_SPRITE_FRAME[quality]}`;
		return AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, path);
	}
}
