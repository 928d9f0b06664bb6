/*
 * Shows a list of items as a strip taken from the pool under the strip prefab's url. A strip may
 * come back with the children of its last use, so it is first cut down to one, which then serves
 * as the template for the rest. Only then is each item filled, and the strip joins the parent
 * last.
 */
import { AssetPool, UIPrefabs } from "../../core";
import { instantiate, Label, type Node, Sprite, services } from "../../engine";
import { AssetCfg } from "../../tables";

export interface ItemInfo {
	readonly id: number;
	readonly count: number;
	readonly isGray?: boolean;
}

export interface ItemContentInfo {
	readonly ItemInfos: readonly ItemInfo[];
}

const GRAY = "#BDB6CC";

/** A row of small items with their counts, for views that show them and do nothing with them. */
export const ItemContent = {
	Init({ ItemInfos }: ItemContentInfo, parent: Node | null): void {
		if (!parent) {
			services.log.error("parent is null");
			return;
		}
		const strip = AssetPool.Instance.createObject(UIPrefabs.ItemContent.url);
		if (!strip) return;
		const [first, ...others] = strip.children;
		for (const other of others) other.destroy(); // of its last use
		// The first child is kept, not copied: three infos give that child and two clones, so only
		// the clones are added below.
		const items = ItemInfos.map((_, index) => (index === 0 ? first : instantiate(first)));
		for (const item of items.slice(1)) strip.addChild(item);
		for (const [index, info] of ItemInfos.entries()) fill(items[index], info);
		parent.addChild(strip);
	},
};

function fill(item: Node, { id, count, isGray = false }: ItemInfo): void {
	const icon = item.getChildByName("icon")!;
	icon.getComponent(Sprite)!.spriteFrame = AssetCfg.Instance.getAssetSpriteFrame(id);
	// White has to be written too, since a reused item may still be grey.
	icon.color = isGray ? GRAY : "#FFFFFF";
	item.getChildByName("num")!.getComponent(Label)!.string = `x${count}`;
	const ground = item.getChildByName("bg")!;
	const frame = AssetCfg.Instance.getQualitySpriteFrame(id);
	// Without a quality frame the ground is hidden; the next use with a frame turns it on again.
	ground.active = !!frame;
	ground.getComponent(Sprite)!.spriteFrame = frame;
}
