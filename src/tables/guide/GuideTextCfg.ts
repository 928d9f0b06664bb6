/*
 * Serves the rows of the "guideText" table through one shared instance, with no loading step of
 * its own.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { GuideTextRow } from "./rows";

@Singleton
export class GuideTextCfg extends RowsCfg<GuideTextRow> {
	override readonly jsonFileName = "guideText";

	static get Instance(): GuideTextCfg {
		return Singleton.get(GuideTextCfg);
	}
}
