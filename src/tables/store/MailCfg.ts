import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class MailCfg extends ICfgParse {
	override readonly jsonFileName = "mailbox";

	static get Instance(): MailCfg {
		return Singleton.get(MailCfg);
	}
}
