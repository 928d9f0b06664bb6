/*
 * Collects the characters of the deciphered Chinese language pack, each once, and saves them
 * behind the fixed set in `ALWAYS`.
 */
import { decipher } from "../../core";
import { assets, page, services, TextAsset } from "../../engine";

const ALWAYS = " 0123456789.,.(){}[]/$#@%&qwertyuiopasdfghjklzxcvbnmQWERTYUIOPASDFGHJKLZXCVBNM<>+-::_!";

/** Saves every character that the Chinese texts use, for whoever cuts a typeface down to them. */
export async function exportCharacters(): Promise<void> {
	const others = new Set(Array.from(await chineseTexts()).filter((character) => !ALWAYS.includes(character)));
	const type = { description: "保存文件", mime: "text/plain", extension: ".txt" };
	try {
		const name = await page.saveFile("lang", ALWAYS + [...others].join(""), type);
		// A null name means that the dialog was cancelled; throwing sends it through the same log
		// and message as a failed save.
		if (name === null) throw new Error("已取消");
		page.alert(`保存成功: ${name}`);
	} catch (error) {
		services.log.error(error);
		page.alert(`保存失败: ${error instanceof Error ? error.message : error}`);
	}
}

function chineseTexts(): Promise<string> {
	return new Promise((resolve) => {
		const bundle = assets.getBundle("resources");
		if (!bundle) return resolve("");
		// A failed load resolves to empty text, so the file then holds `ALWAYS` alone.
		bundle.load("language/json/zh", TextAsset, null, (_error, pack) => resolve(pack ? decipher(pack.text) : ""));
	});
}
