import { event, globalEvents, services } from "../../engine";
import { text } from "../save/forms";
import { Kept } from "../save/Kept";
import { Singleton } from "../util/Singleton";
import { LanguageData } from "./LanguageData";
import { LanguagePack } from "./LanguagePack";

export const LanguageEvent = {
	CHANGE: event<[code: string]>("LanguageEvent.CHANGE"),
	RELEASE_RES: event<[code: string]>("LanguageEvent.RELEASE_RES"),
} as const;

/** Spoken when the game starts in a language that has no pack, or a broken one. */
const FALLBACK = "en";
const chosen = new Kept("language", text(FALLBACK));

/** Texts by language id, in the language of the moment. Everything a player reads goes through here. */
@Singleton
export class Language {
	/** @internal */
	readonly pack = new LanguagePack();
	supportLanguages: readonly string[] = ["zh", "en", "tr"];

	static get Instance(): Language {
		return Singleton.get(Language);
	}

	get current(): string {
		return LanguageData.current;
	}

	/** What the player has chosen: it is spoken from the next start on. */
	get chosen(): string {
		return chosen.value;
	}

	set chosen(code: string) {
		chosen.value = code;
	}

	get languages(): readonly string[] {
		return this.supportLanguages;
	}

	isExist(code: string): boolean {
		return this.languages.includes(code);
	}

	/** The code after the current one, in a circle. */
	getNextLang(): string {
		return this.languages[(this.languages.indexOf(this.current) + 1) % this.languages.length];
	}

	/** Switches the language. `done` is always called, with true when another one is in force now. */
	setLanguage(code: string, done: (isChanged: boolean) => void): void {
		let wanted = code?.toLowerCase() || "zh";
		if (!this.isExist(wanted)) {
			services.log.warn(`当前不支持该语种${wanted} 将自动切换到 zh 语种!`);
			wanted = "zh";
		}
		this.change(wanted, (isChanged) => {
			if (isChanged || this.current || wanted === FALLBACK) done(isChanged);
			else this.change(FALLBACK, done);
		});
	}

	setAssetsPath(textFolder: string, imageFolder: string): void {
		this.pack.setAssetsPath(textFolder, imageFolder);
	}

	/** The text of an id; the id itself when there is none. */
	getLangByID(id: string): string {
		return LanguageData.getLangByID(id);
	}

	loadLanguageAssets(code: string, callback: (error: Error | null, code?: string) => void): void {
		this.pack.loadLanguageAssets(code.toLowerCase(), callback);
	}

	releaseLanguageAssets(code: string): void {
		this.pack.releaseLanguageAssets(code.toLowerCase());
		globalEvents.emit(LanguageEvent.RELEASE_RES, code);
	}

	private change(code: string, done: (isChanged: boolean) => void): void {
		if (code === this.current) {
			done(false);
			return;
		}
		this.loadLanguageAssets(code, (error) => {
			if (error) services.log.error("语言资源包下载失败", error);
			const isChanged = !error && this.pack.updateLanguage(code);
			if (isChanged) globalEvents.emit(LanguageEvent.CHANGE, code);
			done(isChanged);
		});
	}
}
