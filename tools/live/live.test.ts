/*
 * Tries `renewBundle` and `retouch` without a server or a screen. The first test puts a source in
 * the place of the real one that answers from the `files` object, loads a bundle in version 1 and
 * renews it to version 2. The other two build a small tree from data, change it as a game would,
 * and bring a second version of the data into it.
 */
import { expect, test } from "vitest";
import {
	type Asset,
	type AssetKind,
	type Bundle,
	instantiate,
	Label,
	Prefab,
	SpriteFrame,
	TextAsset,
} from "../../src/engine";
import { assets } from "../../src/engine/assets/assets";
import type { NodeData } from "../../src/engine/assets/node-data";
import { renewBundle } from "./bundles";
import { retouch } from "./trees";

const shape = { page: 0, x: 0, y: 0, w: 80, h: 40, rawW: 80, rawH: 40, offX: 0, offY: 0 };
/**
 * Between the two versions only `icon` and `en` differ. `still` lies on the second page, whose
 * name stays, and `view` keeps its file, so both are passed over without being read again.
 */
const config = (page: string, texts: string, width: number) => ({
	name: "Game",
	pages: [page, "other.png"],
	resolution: 2,
	assets: {
		icon: { frame: { ...shape, w: width } },
		still: { frame: { ...shape, page: 1 } },
		en: { text: texts },
		view: { prefab: ["trees.json", "view"] },
	},
	scenes: {},
});
/**
 * The version is part of a config's address. Objects are turned into JSON by `readText` below, and
 * strings are handed out as they are.
 */
const files: Record<string, unknown> = {
	"assets/Game/config.1.json": config("page1.png", "en1.txt", 80),
	"assets/Game/config.2.json": config("page2.png", "en2.txt", 60),
	"assets/Game/trees.json": { view: { root: { name: "view" } } },
	"assets/Game/en1.txt": "Hallo",
	"assets/Game/en2.txt": "Hello",
};

function load<T extends Asset>(bundle: Bundle, path: string, kind: AssetKind<T>): Promise<T> {
	return new Promise((resolve, reject) => {
		bundle.load(path, kind, null, (error, asset) => (asset ? resolve(asset) : reject(error)));
	});
}

test("loaded assets take their new content and stay the same objects; the others are left alone", async () => {
	assets.versions = { Game: "1" };
	assets.source = {
		readText: async (url) => (typeof files[url] === "string" ? files[url] : JSON.stringify(files[url])),
		readPicture: async (url) => ({ width: 200, height: 100, image: url }),
	};
	const bundle = await assets.fetchBundle("Game");
	const icon = await load(bundle, "icon", SpriteFrame);
	const text = await load(bundle, "en", TextAsset);
	const [still, view] = [await load(bundle, "still", SpriteFrame), await load(bundle, "view", Prefab)];
	// `renewBundle` fetches the new pixels only for a frame whose old texture is ready; without
	// this line there would be no new image to expect.
	await icon.texture!.fetchPixels();
	// Kept apart, since `icon.texture` is another object after the renewal.
	const old = icon.texture!;

	const renewal = await renewBundle(bundle, "2", "");

	expect(renewal.assets).toEqual([icon, text]);
	// The new frame is 60 pixels wide at resolution 2, which makes 30.
	expect([icon.width, icon.texture!.image, text.text]).toEqual([30, "assets/Game/page2.png", "Hello"]);
	// The old texture went over to the fresh frame in the exchange and was freed with it, while
	// `icon` kept its own validity.
	expect([icon.isValid, old.isValid, still.isValid, view.isValid]).toEqual([true, false, true, true]);
	// `toEqual` above compares contents; only `toBe` shows that it is the same object.
	expect(bundle.get("icon", SpriteFrame)).toBe(icon);
});

const card = (size: number, x: number, ...more: NodeData[]): NodeData => ({
	name: "card",
	props: { x },
	children: [{ name: "title", components: [["Label", { string: "Title", fontSize: size }]] }, ...more],
});

test("a living tree takes what looks different, and keeps what the game has done with it", () => {
	const node = instantiate(new Prefab(card(20, 5)));
	const label = node.getChildByName("title")!.getComponent(Label)!;
	label.string = "Wick";
	node.y = 7;
	expect(retouch(node, [card(20, 5), card(30, 0)], "Game")).toBe(true);
	// `fontSize` and `x` differ between the versions and are taken. The string is "Title" in both
	// and `y` is in neither, so what the game has set remains.
	expect([label.fontSize, label.string, node.x, node.y]).toEqual([30, "Wick", 0, 7]);
});

test("a tree of other parts is left as it is", () => {
	const node = instantiate(new Prefab(card(20, 5)));
	expect(retouch(node, [card(20, 5), card(30, 0, { name: "close" })], "Game")).toBe(false);
	// `x` differs as well, but the additional child is noticed before anything is changed.
	expect(node.x).toBe(5);
});
