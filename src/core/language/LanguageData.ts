/** The current language and its texts. */
export class LanguageData {
	/** The language code; "" until the first language is loaded. */
	static current = "";
	/** Texts by language id. */
	static data: Readonly<Record<string, string>> = {};

	/** The text of an id; the id itself when there is none. */
	static getLangByID(id: string): string {
		return (Object.hasOwn(LanguageData.data, id) && LanguageData.data[id]) || id;
	}
}
