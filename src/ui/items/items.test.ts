/*
 * Tests reward cells and item strips on a started test game with made-up pictures and tables.
 * Before each test the bundles, the game and the tables are set up anew, so no test depends on
 * another. The cases mostly show something twice, because cells and strips are reused and must not
 * keep traces of what they showed before.
 */
import { beforeEach, expect, it } from "vitest";
import { AssetMgr, AssetPool, UIPrefabs } from "../../core";
import { startTestGame, type TestGame } from "../../core/testing";
import { instantiate, type Node, Prefab, Sprite, SpriteFrame } from "../../engine";
import { useTables } from "../../tables/testing";
import { bundlesOf } from "../testing";
import { ItemContent } from "./ItemContent";
import contentPrefab from "./ItemContent.prefab";
import { UIIcon } from "./UIIcon";
import { UIRewardItem } from "./UIRewardItem";
import itemPrefab from "./UIRewardItem.prefab";

const ICONS = "UI/Images/Icon/Icon";
const [COIN, SWORD] = [1, 11101];

let game: TestGame;

function picture(width: number, height: number): SpriteFrame {
	return new SpriteFrame(null, { x: 0, y: 0, w: width, h: height, rawW: width, rawH: height, offX: 0, offY: 0 });
}

beforeEach(async () => {
	const bundles = bundlesOf([itemPrefab, contentPrefab]);
	const pictures = { coin: picture(64, 64), sword: picture(200, 50), item_quality_3: picture(96, 96) };
	for (const [name, frame] of Object.entries(pictures)) bundles.Game![`${ICONS}/${name}`] = frame;
	game = await startTestGame({ bundles });
	// Loaded ahead because `UIIcon` takes its frame from `AssetMgr` without waiting.
	for (const name of Object.keys(pictures)) await AssetMgr.Instance.loadSpriteFrame("Game", `${ICONS}/${name}`);
	// Only the sword has a gear row, and with it a quality; the coin has none.
	useTables({
		assets: { [COIN]: { type: 1, icon: "coin" }, [SWORD]: { type: 2, icon: "sword" } },
		gear: { [SWORD]: { id: SWORD, quality: 3 } },
	});
});

it("fits every picture into the same box", () => {
	const item = instantiate(new Prefab(itemPrefab.root)).getComponent(UIRewardItem)!;
	game.canvas.addChild(item.node);
	const icon = item.iconSprite!.node;
	// Read before the first picture, because `UIIcon` switches the sprite to its raw size and then
	// scales the node.
	const box = icon.width;
	const longerSide = () => Math.max(icon.width, icon.height) * icon.scale;
	// The sword is 200 wide, so it shrinks, while the 64 pixel coin grows. Its second turn shows
	// that the box is remembered and not measured again from the coin.
	for (const id of [SWORD, COIN, SWORD]) {
		item.setItemInfo(id, 1);
		expect(longerSide()).toBeCloseTo(box);
	}
	item.setEmpty();
	expect(item.iconSprite!.spriteFrame).toBeNull();
	item.setIcon("coin");
	expect(icon.getComponent(UIIcon)!.iconUrl).toBe(`${ICONS}/coin`);
	expect(item.iconSprite!.spriteFrame).not.toBeNull();
});

it("shows nothing of its last item", () => {
	const item = instantiate(new Prefab(itemPrefab.root)).getComponent(UIRewardItem)!;
	// The frame that a cell has before it shows anything; the coin must bring it back after the
	// sword.
	const plain = item.qualitySprite!.spriteFrame;
	item.setItemInfo(SWORD, "123456");
	// From 100,000 on the amount is shortened with a letter; 12345 below keeps its digits.
	expect([item.qualitySprite!.spriteFrame === plain, item.countLabel!.string]).toEqual([false, "123.46A"]);
	item.setItemInfo(COIN, 12345);
	expect([item.qualitySprite!.spriteFrame === plain, item.countLabel!.string]).toEqual([true, "12345"]);
});

it("makes a strip with as many items as there are, also out of a used one", async () => {
	// Registered under the url that `Init` asks the pool for.
	AssetPool.Instance.addPrefab(new Prefab(contentPrefab.root), UIPrefabs.ItemContent.url);
	const stripOf = async (...ids: number[]): Promise<Node> => {
		ItemContent.Init({ ItemInfos: ids.map((id) => ({ id, count: 50, isGray: id === COIN })) }, game.canvas);
		await game.run(0.1);
		// `Init` returns nothing, so the strip is found as the child added last.
		return game.canvas.children.at(-1)!;
	};
	const strip = await stripOf(COIN, SWORD, COIN);
	expect(strip.children).toHaveLength(3);
	// Goes back with three children, the first a grey coin. The next call gets the same node and
	// has to drop two of them and turn the first into a white sword.
	AssetPool.Instance.put(strip);
	expect(await stripOf(SWORD)).toBe(strip);
	const [item, ...others] = strip.children;
	expect(others).toEqual([]);
	expect(item!.getChildByName("bg")!.active).toBe(true);
	expect(item!.getChildByName("icon")).toMatchObject({ color: "#FFFFFF" });
	expect(item!.getChildByName("icon")!.getComponent(Sprite)!.spriteFrame).not.toBeNull();
});
