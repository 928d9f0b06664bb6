/*
 * Loads a language's pictures and texts from the "resources" bundle, makes them current and
 * releases them again. `loadLanguageAssets` only brings the assets into the bundle.
 * `updateLanguage`, called after it succeeds, parses the text asset into `LanguageData` and tells
 * the labels and sprites of the running scene to refresh. Both folder names are shared by loading,
 * look-up and release, so they must not change between those calls.
 */
import { assets, director, SpriteFrame, services, TextAsset } from "../../engine";
import { decipher } from "../save/cipher";
import { LanguageData } from "./LanguageData";
import { LanguageLabel } from "./LanguageLabel";
import { LanguageSprite } from "./LanguageSprite";

type Loaded = (error: Error | null, code?: string) => void;

/** Texts and pictures of one language, in the bundle that is there from the start. */
export class LanguagePack {
	private textFolder = "lang_json";
	private imageFolder = "lang_texture";

	/**
	 * An empty folder name keeps the one in force.
	 */
	setAssetsPath(textFolder: string, imageFolder: string): void {
		this.textFolder = textFolder || this.textFolder;
		this.imageFolder = imageFolder || this.imageFolder;
	}

	loadLanguageAssets(code: string, done: Loaded): void {
		const bundle = assets.getBundle("resources");
		if (!bundle) {
			done(new Error("resources 未加载,请先加载"));
			return;
		}
		// Wraps the next step so that an error ends the chain there and reaches `done` instead of
		// it.
		const after = (goOn: () => void) => (error: Error | null) => {
			if (!error) return goOn();
			services.log.error("[LanguagePack]", error);
			done(error);
		};
		const loadTexts = () =>
			bundle.load(
				this.textPath(code),
				TextAsset,
				null,
				after(() => done(null, code)),
			);
		bundle.loadDir(this.imagePath(code), SpriteFrame, null, after(loadTexts));
	}

	/** Makes a loaded pack the texts of the game, and shows them. Answers false, and changes nothing, without a readable one. */
	updateLanguage(code: string): boolean {
		const text = assets.getBundle("resources")?.get(this.textPath(code), TextAsset)?.text;
		if (!text) {
			services.log.warn("没有找到指定语言内容配置", code);
			return false;
		}
		// `readPack` throws before the assignment, so a broken pack leaves the former texts and
		// code in force.
		try {
			LanguageData.data = readPack(text);
		} catch (error) {
			services.log.error("语言资源包下载失败", code, error);
			return false;
		}
		// Must come before the sprites refresh: they build their path from `current` at once,
		// while labels only mark themselves stale.
		LanguageData.current = code;
		for (const label of director.scene?.getComponentsInChildren(LanguageLabel) ?? []) label.language();
		for (const sprite of director.scene?.getComponentsInChildren(LanguageSprite) ?? []) sprite.language();
		return true;
	}

	releaseLanguageAssets(code: string): void {
		const bundle = assets.getBundle("resources");
		for (const path of bundle?.paths(this.imagePath(code)) ?? []) bundle?.release(path, SpriteFrame);
		bundle?.release(this.textPath(code), TextAsset);
	}

	private textPath(code: string): string {
		return `${this.textFolder}/${code}`;
	}

	private imagePath(code: string): string {
		return `${this.imageFolder}/${code}`;
	}
}

function readPack(text: string): Record<string, string> {
	// JSON knows no escape \N and would refuse the whole pack, so it becomes the line break \n
	// first.
	const pack: unknown = JSON.parse(decipher(text).replaceAll("\\N", "\\n"));
	if (typeof pack !== "object" || pack === null) throw new Error("No texts inside");
	return pack as Record<string, string>;
}
