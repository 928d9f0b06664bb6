import { AssetMgr, BUNDLE_NAMES, decipher } from "../core";
import { TextAsset } from "../engine";
import { completed } from "./shortRows";

/**
 * The base of all table readers. A reader is one instance for the whole run; rows are shared, so nobody changes them once
 * `loaded` has run. All tables are in place before any manager, view or fighter reads one.
 */
export abstract class ICfgParse<Content extends object = any> {
	/** The table's name in the folder "Cfgs". */
	abstract readonly jsonFileName: string;

	/** Null until the table is loaded. */
	protected _cfg: Content = null!;

	get cfg(): Content {
		return this._cfg;
	}

	getAll(): Content {
		return this._cfg;
	}

	/** Loads the table; fails with its name. */
	async load(): Promise<void> {
		try {
			const asset = await AssetMgr.Instance.loadAssetAsync(BUNDLE_NAMES.Game, `Cfgs/${this.jsonFileName}`, TextAsset);
			this.take(completed(JSON.parse(decipher(asset.text))));
		} catch (cause) {
			throw new Error(`The table "${this.jsonFileName}" cannot be loaded: ${cause}`, { cause });
		}
	}

	/** Makes a parsed table the reader's own. */
	take(content: Content): void {
		this._cfg = content;
		this.loaded();
	}

	/** Decodes fields and builds indexes. Start each index anew: a restarted game loads its tables again. */
	loaded(): void {}

	/** The whole numbers of a text like "3|5". */
	convertStrToNumberArr(text: string, separator = ","): number[] {
		return text.split(separator).map((piece) => Number.parseInt(piece, 10));
	}
}
