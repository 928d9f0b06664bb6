import { AssetMgr, BUNDLE_NAMES, decipher } from "../core";
import { TextAsset } from "../engine";

/** The rows of a table by their keys, in rising order. */
export type Table<Row> = Readonly<Record<string, Row>>;

/**
 * The base of all table readers. A reader is one instance for the whole run; rows are shared, so nobody changes them once
 * `loaded` has run.
 */
export abstract class ICfgParse<Row = any> {
	/** The table's name in the folder "Cfgs". */
	abstract readonly jsonFileName: string;

	protected _cfg: Table<Row> | null = null;

	get cfg(): Table<Row> | null {
		return this._cfg;
	}

	/** Loads the table; fails with its name. */
	async load(): Promise<void> {
		try {
			const asset = await AssetMgr.Instance.loadAssetAsync(BUNDLE_NAMES.Game, `Cfgs/${this.jsonFileName}`, TextAsset);
			this._cfg = JSON.parse(decipher(asset.text));
			this.loaded();
		} catch (cause) {
			throw new Error(`The table "${this.jsonFileName}" cannot be loaded: ${cause}`, { cause });
		}
	}

	/** Decodes fields and builds indexes. Start each index anew: a restarted game loads its tables again. */
	loaded(): void {}

	/** The row of a key. */
	get(key: number | string): Row | undefined {
		return this._cfg?.[key];
	}

	getAll(): Table<Row> | null {
		return this._cfg;
	}

	/** The whole numbers of a text like "3|5". */
	convertStrToNumberArr(text: string, separator = ","): number[] {
		return text.split(separator).map((piece) => Number.parseInt(piece, 10));
	}
}
