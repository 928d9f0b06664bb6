import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class CollectionCfg extends ICfgParse {
	override readonly jsonFileName = "collection";

	static get Instance(): CollectionCfg {
		return Singleton.get(CollectionCfg);
	}
}
