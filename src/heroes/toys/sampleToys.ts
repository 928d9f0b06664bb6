import { ASSET_TYPE } from "../../core";
import { UserData } from "../../player";
import { ToyCfg } from "../../tables";
import { MgrToy } from "./MgrToy";

/** Toys of all qualities and several heroes, one of them in hand and strengthened. */
export function grantSampleToys(): void {
	const toys = MgrToy.Instance;
	UserData.Instance.setItem(ASSET_TYPE.ToyChip, 300);
	if (toys.getToyCount() > 0) return;
	const ids = Object.keys(ToyCfg.Instance.getAll()).map(Number);
	toys.addToys(ids.filter((_, index) => index % 5 < 2).slice(0, 18));
	const { toyId } = toys.getAllToyData().find(({ quality }) => quality === 5)!;
	toys.equipToy(toyId);
	for (let level = 1; level < 6; level++) toys.strengthenToy(toyId);
}
