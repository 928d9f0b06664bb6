import { neighbours as battleNeighbours } from "../battle";
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { MgrHero } from "../heroes";
import { MgrLevel } from "../modes";
import { SdkBridge } from "../platform";
import { introduce, neighbours } from "../player";
import { Toast } from "../ui";

/*
 * Rooms further up hold what they need of rooms further down as small interfaces, which are filled here. Whoever builds a
 * manager that one of them asks for adds it.
 */

introduce(neighbours, {
	toast: Toast,
	get gear() {
		return MgrGear.Instance;
	},
	get skills() {
		return MgrSkill.Instance;
	},
	get partners() {
		return MgrPartner.Instance;
	},
	get heroes() {
		return MgrHero.Instance;
	},
	get levels() {
		return MgrLevel.Instance;
	},
	device: { getIsIos: () => SdkBridge.getIsIos(), checkIsLowPhone: () => false },
});

introduce(battleNeighbours, {
	get partners() {
		return MgrPartner.Instance;
	},
	get skills() {
		return MgrSkill.Instance;
	},
});
