import { LanguageData } from "./LanguageData";

/** The text of a language id in the player's language. Its gaps are filled: "%{count}" with the `count` of `gaps`. */
export function textOf(id: string, gaps: Readonly<Record<string, string | number>> = {}): string {
	let text = LanguageData.getLangByID(id);
	for (const [gap, value] of Object.entries(gaps)) text = text.replace(`%{${gap}}`, () => String(value));
	return text;
}
