/*
 * Runs language changes against a test game whose bundle holds three packs of texts and one
 * picture, then reads back texts, labels and sprites. The language object and its data are shared
 * by all tests, so they are reset before each one. Labels and pictures are checked after a frame
 * has run, not straight after a change.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { globalEvents, Label, Node, Sprite, SpriteFrame, Texture } from "../../engine";
import { encipher } from "../save/cipher";
import { captureLog, startTestGame, type TestGame } from "../testing";
import { Language, LanguageEvent } from "./Language";
import { LanguageData } from "./LanguageData";
import { LanguageLabel } from "./LanguageLabel";
import { LanguageSprite } from "./LanguageSprite";

const language = Language.Instance;

let game: TestGame;
let log: string[];

beforeEach(async () => {
	LanguageData.current = "";
	LanguageData.data = {};
	language.setAssetsPath("language/json", "language/texture");
	game = await startTestGame({
		bundles: {
			resources: {
				"language/json/en": encipher(String.raw`{"start":"Start","empty":"","cost":"%{n} of %{n}","lines":"one\Ntwo"}`),
				"language/json/zh": encipher('{"start":"开始"}'),
				"language/json/tr": "rubbish",
				"language/texture/en/logo": SpriteFrame.ofTexture(new Texture("", 30, 20)),
			},
		},
	});
	log = captureLog();
});

/**
 * Resolves with what the callback gets; a change that never called back would leave the test
 * waiting until it timed out.
 */
const change = (code: string) => new Promise<boolean>((done) => language.setLanguage(code, done));

describe("a change of language", () => {
	// No texts are loaded yet. fr has no pack and ends in zh, tr has an unreadable one and ends in
	// en, and both still report true.
	it.each([
		["EN", "en", "Start"],
		["", "zh", "开始"],
		["fr", "zh", "开始"],
		["tr", "en", "Start"],
	])("to %j speaks %s", async (code, current, text) => {
		expect(await change(code)).toBe(true);
		expect([language.current, language.getLangByID("start")]).toEqual([current, text]);
	});

	it("calls back whatever happens, and keeps the texts it has", async () => {
		const changes: unknown[] = [];
		globalEvents.on(LanguageEvent.CHANGE, (code) => changes.push(code));
		await change("zh");
		log.length = 0;
		expect(await change("zh")).toBe(false);
		expect(log).toEqual([]);
		expect(await change("tr")).toBe(false);
		expect(log[0]).toContain("语言资源包下载失败");
		expect([language.current, language.getLangByID("start"), changes]).toEqual(["zh", "开始", ["zh"]]);
		expect(language.getNextLang()).toBe("en");
	});
});

it("shows an id where there is no text", async () => {
	expect(language.getLangByID("start")).toBe("start");
	await change("en");
	// Plain objects inherit the last two names, so a bare property lookup would find a function.
	for (const id of ["empty", "missing", "constructor", "toString"]) expect(language.getLangByID(id)).toBe(id);
});

it("keeps labels and pictures in the language of the moment", async () => {
	await change("en");
	const addText = (dataID: string) => {
		const node = new Node(dataID);
		const label = node.addComponent(Label);
		const text = node.addComponent(LanguageLabel);
		text.dataID = dataID;
		game.canvas.addChild(node);
		return { label, text };
	};
	const start = addText("start");
	const cost = addText("cost");
	const lines = addText("lines");
	// As a replacement pattern $& would mean the matched text; it must come out as written. One
	// value fills one %{n}, so the second stays.
	cost.text.setVars("n", "$&");
	await game.run(1 / 60);
	expect([start, cost, lines].map(({ label }) => label.string)).toEqual(["Start", "$& of %{n}", "one\ntwo"]);
	// Two entries share the key n, one for each %{n}; setVars then puts 3 into both.
	cost.text.params = [1, 2].map((value) => ({ key: "n", value: String(value) }));
	cost.text.setVars("n", 3);
	await game.run(1 / 60);
	expect(cost.label.string).toBe("3 of 3");

	const picture = new Node("picture");
	const sprite = picture.addComponent(Sprite);
	picture.addComponent(LanguageSprite).dataID = "logo";
	game.canvas.addChild(picture);
	await game.run(1 / 60);
	expect([sprite.spriteFrame?.name, picture.width, picture.height]).toEqual(["logo", 30, 20]);

	// zh has a text for start but no logo, so the label changes while the picture keeps its frame.
	await change("zh");
	await game.run(1 / 60);
	expect(start.label.string).toBe("开始");
	expect(sprite.spriteFrame?.name).toBe("logo");
	expect(log).toContain("[LanguageSprite] 资源不存在 language/texture/zh/logo/spriteFrame");
});
