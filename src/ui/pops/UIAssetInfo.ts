/*
 * Opens a small popup that explains an item or a hero beside a given node. Both `addPop` methods
 * hand their own prefab to `explain`, which waits for the view, fills it and only then places it.
 * The hero's popup reuses the item's texts and sizes and adds the grade.
 */
import { Language, MgrUi, type PrefabEntry, UIPrefabs } from "../../core";
import { component, type Label, type Node } from "../../engine";
import { AssetCfg, HeroCfg } from "../../tables";
import type { UIGradeLabel, UIRewardItem } from "../items";
import { UIInfoPop } from "./UIInfoPop";

/** Room above and below the texts. */
const MARGIN = 26;

/** Tells what an item is. */
@component("UIAssetInfo")
export class UIAssetInfo extends UIInfoPop {
	item!: UIRewardItem;
	nameLabel!: Label;
	descLabel!: Label;

	static addPop(id: number, anchor: Node, above = true): Promise<void> {
		return explain(UIPrefabs.AssetInfo, id, anchor, above);
	}

	/** Shows the item, and grows with its description. */
	setItem(id: number): void {
		// An id that the table doesn't know leads to a lookup with an empty key rather than an
		// exception here.
		const asset = AssetCfg.Instance.get(id);
		this.item.showItem(id);
		this.nameLabel.string = Language.Instance.getLangByID(asset?.name ?? "");
		this.descLabel.string = Language.Instance.getLangByID(asset?.desc ?? "");
		const name = this.nameLabel.node;
		const desc = this.descLabel.node;
		// The heights are read after the texts are set, as the description wraps. With an item 100
		// high, a name of 40 and a description of 90, the popup gets max(100, 130) + 52 = 182. The
		// name then stands at 91 - 26 - 20 = 45 and the description hangs from 25 down to -65,
		// which is 26 above the lower edge.
		this.node.height = Math.max(this.item.node.height, name.height + desc.height) + 2 * MARGIN;
		name.y = this.node.height / 2 - MARGIN - name.height / 2;
		desc.y = name.y - name.height / 2;
	}
}

/** The same for a hero, with the hero's grade. */
@component("UIAssetHeroInfo")
export class UIAssetHeroInfo extends UIAssetInfo {
	gradeLabel!: UIGradeLabel;

	static override addPop(id: number, anchor: Node, above = true): Promise<void> {
		return explain(UIPrefabs.AssetHeroInfo, id, anchor, above);
	}

	override setItem(id: number): void {
		super.setItem(id);
		const hero = HeroCfg.Instance.get(id);
		if (hero) this.gradeLabel.setGrade(hero.grade);
		else this.gradeLabel.setEmpty();
	}
}

async function explain(entry: PrefabEntry, id: number, anchor: Node, above: boolean): Promise<void> {
	// Finds the hero's component as well, since it extends this class. When no view comes, the
	// rest is skipped.
	const pop = (await MgrUi.Instance.openViewAsync(entry))?.getComponent(UIAssetInfo);
	pop?.setItem(id);
	// Has to follow `setItem`: the place depends on the height that the texts have given the
	// popup.
	pop?.standBeside(anchor, above);
}
