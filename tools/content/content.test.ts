/*
 * Tests the making of content from single drawings up to whole bundles, with real files in a
 * temporary folder. The early tests feed one step by itself: drawing, laying out pages, joining
 * texts. The later ones start from a small set of sources that is built anew for each call, so a
 * test may change its copy freely. Faults are compared as whole lists, which fixes their order and
 * also shows those that nobody expected.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import sharp from "sharp";
import { afterAll, expect, test } from "vitest";
import { QUEST_ACTIVE_ID } from "../../src/core/const";
import { decipher } from "../../src/core/save/cipher";
import type { BundleManifest } from "../../src/engine/assets/manifest";
import type { AssetReference, NodeData } from "../../src/engine/assets/node-data";
import { assemble } from "./assemble";
import { checkWiring } from "./check/wiring";
import { readCode } from "./code";
import { layOut, type PageMember } from "./jobs/pages";
import drawPicture from "./jobs/picture";
import { joinTexts } from "./jobs/readData";
import { Pieces } from "./pieces";
import type { Sources } from "./readings";
import type { Fault } from "./sources";
import { Workshop } from "./workshop";

/**
 * Shared by all tests here and removed after the last, so files of one test are still there for
 * the next.
 */
const folder = mkdtempSync(join(tmpdir(), "content-"));
afterAll(() => rmSync(folder, { recursive: true }));

const drawn = (drawing: string) => new Pieces(folder).make("picture", (write) => drawPicture(drawing, write));
const svg = (attributes: string, drawing: string) =>
	`<svg xmlns="http://www.w3.org/2000/svg" ${attributes}>${drawing}</svg>`;
const square = (x: number, y: number, size: number, color = "#f00") =>
	`<rect x="${x}" y="${y}" width="${size}" height="${size}" fill="${color}"/>`;

test("A picture is drawn at double size without its empty edges, which are remembered", async () => {
	// The square covers 10 to 18 across and 5 to 13 down. Doubled, that is 16 by 16 pixels, with
	// 20 cut off at the left and 10 at the top of a full size of 80 by 60.
	const picture = await drawn(svg('viewBox="0 0 40 30"', square(10, 5, 8)));
	expect(picture).toMatchObject({ width: 16, height: 16, rawWidth: 80, rawHeight: 60, left: 20, top: 10 });
	const { data, info } = await sharp(picture.file).raw().toBuffer({ resolveWithObject: true });
	expect(info).toMatchObject({ width: 16, height: 16 });
	// The first pixel is already opaque red: had an empty edge been left, it would be transparent.
	expect([...data.subarray(0, 4)]).toEqual([255, 0, 0, 255]);
});

test("A picture may reach beyond the box that counts as its size, unless it is stretched", async () => {
	const drawing = svg('viewBox="-10 -10 40 40" data-box="0 0 20 20"', square(-4, 0, 20));
	// The size comes from data-box, 20 doubled to 40, not from the viewBox. The square begins 4
	// before that box, hence -8.
	expect(await drawn(drawing)).toMatchObject({ rawWidth: 40, left: -8, top: 0 });
	// The same drawing with a slice added, so that nothing but the stretching can be the reason
	// for the refusal.
	const stretched = drawing.replace("data-box", 'data-slice="2,2,2,2" data-box');
	await expect(drawn(stretched)).rejects.toThrow("beyond its own size");
});

// The second drawing reaches over the top and the right, while its bleed excuses the left alone.
// The last fills its box, which "all" excuses, so that the slices are what is refused: two of 12
// would take 24 of 20.
test.each([
	["cut off at the left", svg('viewBox="0 0 40 30"', square(0, 5, 8))],
	["cut off at the top and right", svg('viewBox="0 0 40 30" data-bleed="left"', square(20, -5, 25))],
	["nothing to see", svg('viewBox="0 0 40 30"', "")],
	["nothing to stretch", svg('viewBox="0 0 20 20" data-slice="4,12,4,12" data-bleed="all"', square(0, 0, 20))],
])("A drawing is refused when it is or leaves: %s", async (fault, drawing) => {
	await expect(drawn(drawing)).rejects.toThrow(fault);
});

test("Pages hold every picture once and apart from the others, and keep the parts of a figure together", () => {
	// Sizes look random but follow from the index, so each run lays out the same pages. Widths
	// stay within 120 to 519 and heights within 100 to 399.
	const sizes = Array.from({ length: 60 }, (_, i) => ({
		width: 120 + ((i * 97) % 400),
		height: 100 + ((i * 61) % 300),
	}));
	const pictures = sizes.map((size, i) => ({ name: `part${i}`, file: "", ...size }));
	const shared = { name: "shadow", file: "", width: 100, height: 30 };
	// Each figure has four pictures of its own and the shadow that all 15 share.
	const members: PageMember[] = Array.from({ length: 15 }, (_, i) => ({
		id: `figure${i}`,
		pictures: [shared, ...pictures.slice(i * 4, i * 4 + 4)],
	}));
	const pages = layOut(members);
	// With a single page, keeping a figure's parts together would prove nothing.
	expect(pages.length).toBeGreaterThan(1);
	// Each figure is on exactly one page, and the pages keep the order in which the figures were
	// given.
	expect(pages.flatMap((page) => page.members)).toEqual(members.map(({ id }) => id));
	for (const page of pages) {
		const own = members.filter(({ id }) => page.members.includes(id)).flatMap((member) => member.pictures);
		// Figures on one page bring the shadow several times, but it must have one place there. A
		// second page needs its own.
		const names = [...new Set(own.map(({ name }) => name))];
		expect(Object.keys(page.places).sort()).toEqual(names.sort());
		const boxes = names.map((name) => {
			const { width, height } = own.find((picture) => picture.name === name)!;
			const [left, top] = page.places[name];
			return { left, top, right: left + width, bottom: top + height };
		});
		for (const box of boxes) {
			expect(box.left >= 0 && box.top >= 0 && box.right <= page.width && box.bottom <= page.height).toBe(true);
			// The comparisons are strict, so boxes that share an edge don't meet.
			const meets = (other: typeof box) =>
				box.left < other.right && other.left < box.right && box.top < other.bottom && other.top < box.bottom;
			// A box meets itself, so the result must be the box alone and not an empty list.
			expect(boxes.filter(meets)).toEqual([box]);
		}
	}
});

test("Texts must be there once, in each language, with the same gaps", () => {
	const faults: Fault[] = [];
	const texts = joinTexts(
		[
			{
				file: "a.ts",
				content: { ok: { en: "Yes %{n}", zh: "是%{n}" }, half: { en: "Half" }, gap: { en: "%{n}", zh: "%{m}" } },
			},
			{ file: "b.ts", content: { ok: { en: "Again", zh: "又" } } },
		],
		faults,
	);
	// A missing translation is still there as an empty text, besides being reported.
	expect(texts.zh.half).toBe("");
	expect(faults.map(({ at, what }) => `${at} ${what}`)).toEqual([
		'a.ts text "half" is missing in "zh"',
		'a.ts text "gap" has other gaps to fill in one language than in the other',
		'b.ts text "ok" is in a.ts too',
	]);
});

const picture = (bundle: string, path: string, size: number) => ({
	bundle,
	path,
	svg: svg('viewBox="0 0 60 60"', square(5, 5, size)),
	file: `${path}.svg`,
});

/**
 * Without a bundle the key is left out. The build test relies on that: it names "Kit/panel"
 * without one and expects "resources" to be filled in, while "coin" stays as it is.
 */
const frame = ($asset: string, bundle?: string): AssetReference => ({
	$asset,
	kind: "frame",
	...(bundle && { bundle }),
});

/**
 * The size changes the coin alone, so two calls with different sizes differ in one picture.
 */
function sources(size = 20): Sources {
	const sprites = (...frames: AssetReference[]) => ({
		name: "view",
		components: frames.map((spriteFrame): [string, Record<string, unknown>] => ["Sprite", { spriteFrame }]),
	});
	return {
		art: {
			pictures: [picture("resources", "Kit/panel", 30), picture("Game", "coin", size), picture("Game", "gem", 10)],
			figures: [],
			effects: [],
			sounds: [],
			faults: [],
		},
		data: {
			texts: { en: { ok: "OK" }, zh: { ok: "好" } },
			tables: { hero: { 1: { id: 1 } } },
			plain: {},
			unwritten: ["toy"],
			faults: [],
		},
		trees: {
			trees: [
				{
					kind: "prefab",
					bundle: "Game",
					path: "View",
					root: sprites(frame("coin"), frame("Kit/panel")),
					file: "View.prefab.ts",
				},
			],
			code: { components: {}, unloaded: [], texts: {}, sounds: {}, deeds: [] },
			faults: [],
		},
	};
}

/** Files and contents of the bundle "Game" as the game would find them. */
function bundleAt(output: string, version: string) {
	const read = (file: string) => JSON.parse(readFileSync(join(output, "Game", file), "utf8"));
	return { read, manifest: read(`config.${version}.json`) as BundleManifest };
}

test("A second build makes nothing anew, and a changed source renews only what holds it", async () => {
	const output = join(folder, "assets");
	// A new workshop for each build, on the same folder: what the second build takes over must
	// come from the disk, not from memory. It is closed even when the build fails.
	const build = async (content: Sources) => {
		const workshop = new Workshop(join(folder, "made"));
		try {
			return await assemble(workshop, content, output);
		} finally {
			workshop.close();
		}
	};
	const first = await build(sources());
	expect(first.faults).toEqual([]);
	expect(first.made).toBe(5);
	// The sources are equal but newly created objects, so it is their content that must be
	// recognized.
	expect(await build(sources())).toMatchObject({ made: 0, versions: first.versions });

	const changed = await build(sources(24));
	// Two pieces of the first five: the changed coin and what holds it. The rest is taken over.
	expect(changed.made).toBe(2);
	const { Game, ...others } = changed.versions;
	expect(Game).not.toBe(first.versions.Game);
	// The other bundles keep their versions; a new one there would make the game load unchanged
	// files again.
	expect(first.versions).toMatchObject(others);

	const { read, manifest } = bundleAt(output, Game);
	// The coin is now 24 wide and starts at 5 in a box of 60: doubled, 48, 10 and 120.
	expect(manifest.assets.coin.frame).toMatchObject({ w: 48, h: 48, rawW: 120, offX: 10 });
	// A text is found by a file and a key in it, since one file can hold several. The table is
	// stored enciphered.
	const [pack, key] = manifest.assets["Cfgs/hero"].text as [string, string];
	expect(JSON.parse(decipher(read(pack)[key]))).toEqual({ 1: { id: 1 } });
	const [prefabs, view] = manifest.assets.View.prefab as [string, string];
	expect(read(prefabs)[view].root.components).toEqual([
		["Sprite", { spriteFrame: frame("coin") }],
		["Sprite", { spriteFrame: frame("Kit/panel", "resources") }],
	]);
	// The page that the manifest names must really lie in the folder.
	expect(readdirSync(join(output, "Game"))).toContain(manifest.pages[0]);
}, 60_000);

test("A component that the game never loads is a fault where a prefab uses it, as are a missing text, a missing sound and a deed that nobody tells of", () => {
	const src = join(folder, "src");
	const write = (name: string, source: string) => writeFileSync(join(src, name), source);
	for (const room of ["app", "bells"]) mkdirSync(join(src, room), { recursive: true });
	// A type import loads nothing when the game runs, so Rope must still count as never loaded.
	// Bell is reached through the index of its folder.
	write("app/index.ts", 'import type { Rope } from "../bells/Rope";\nexport { Bell } from "../bells";');
	// An export over several lines, with a type among its names, must still be followed.
	write("bells/index.ts", 'export {\n\ttype Sound,\n\tBell,\n} from "./Bell";');
	write(
		"bells/Bell.ts",
		'@component("Bell") class Bell { ring = () => textOf("bell_rings", { count: 2 }) + "Audios/ding" + QUEST_ACTIVE_ID.MineDig; }',
	);
	write("bells/Rope.ts", '@component("Rope") class Rope {}');
	const [view] = sources().trees.trees;
	const words = (dataID: string): NodeData => ({ name: dataID, components: [["LanguageLabel", { dataID }]] });
	const root: NodeData = { name: "tower", components: ["Bell", "Rope"].map((name) => [name, {}]) };
	// "ok" is written and must stay silent; "bell" is not.
	const trees = [{ ...view, root: { ...root, children: [words("ok"), words("bell")] } }];
	// Bell.ts mentions MineDig, so HeroLvup is the one that must be reported.
	const quests = [{ activeId: QUEST_ACTIVE_ID.MineDig }, { activeId: QUEST_ACTIVE_ID.HeroLvup }];
	const faults = checkWiring({ trees, code: readCode(src), faults: [] }, { texts: { ok: "OK" }, sounds: [], quests });
	// The order is that of the passes: components of a node before the texts of its children, then
	// texts, sounds and quests.
	expect(faults.map(({ at, what }) => `${at} ${what}`)).toEqual([
		expect.stringMatching(/^View.prefab.ts uses Rope, but the game never loads .*Rope.ts/),
		expect.stringMatching(/^View.prefab.ts names the text "bell"/),
		expect.stringMatching(/Bell.ts names the text "bell_rings"/),
		expect.stringMatching(/Bell.ts plays "Audios\/ding"/),
		expect.stringMatching(/^content\/tables\/quest asks for HeroLvup, but no feature tells of it/),
	]);
});

test("What a prefab names and nobody has is a fault, as is a second prefab of the same name", async () => {
	const content = sources();
	content.art.pictures = [];
	// The effect has the clip "pop" and no other, so of the two nodes below, "boom" alone is a
	// fault.
	const flash = { pictures: { dot: '<circle r="8" fill="#fff"/>' }, clips: { pop: { length: 0.5, pieces: [] } } };
	content.art.effects = [{ path: "Spines/flash", effect: flash, file: "flash.ts" }];
	const [view] = content.trees.trees;
	const skeletonData = { $asset: "Spines/flash", kind: "skeleton" };
	const other: NodeData = {
		name: "other",
		children: ["pop", "boom"].map((clip) => ({ name: clip, components: [["Skeleton", { skeletonData, clip }]] })),
	};
	// Another file with the path and bundle of the first prefab, which makes the two collide.
	content.trees.trees.push({ ...view, root: other, file: "Other.prefab.ts" });
	const workshop = new Workshop(join(folder, "made"));
	const { faults } = await assemble(workshop, content, join(folder, "faulty"));
	workshop.close();
	expect(faults.map(({ at, what }) => `${at} ${what}`)).toEqual([
		'View.prefab.ts View: there is no frame "coin"',
		'View.prefab.ts View: there is no frame "Kit/panel"',
		'Other.prefab.ts View: "Spines/flash" has no clip "boom"',
		'Other.prefab.ts there is another prefab "View"',
	]);
}, 30_000);
