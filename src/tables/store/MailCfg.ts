import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { MailRow } from "./rows";

/** The letters that the game itself writes. */
@Singleton
export class MailCfg extends RowsCfg<MailRow> {
	override readonly jsonFileName = "mailbox";

	static get Instance(): MailCfg {
		return Singleton.get(MailCfg);
	}
}
