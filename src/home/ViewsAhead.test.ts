/*
 * Checks when ViewsAhead builds views and which ones, by asking the pool for their prefabs after a
 * minute of game time.
 */
import { expect, it } from "vitest";
import { AssetPool, MgrUi, type PrefabEntry, UIPrefabs, UNLOCKSYS_ID, UnlockSysType } from "../core";
import { captureLog } from "../core/testing";
import { node, prefab } from "../engine/prefab";
import { startTestPlayer } from "../player/testing";
import { bundlesOf } from "../ui/testing";
import { ViewsAhead } from "./ViewsAhead";

const { PageHero, PageShop, PageMine, MailView } = UIPrefabs;
const page = ({ url }: PrefabEntry) => prefab("Game", url, node(url));
const built = () => [PageHero, PageShop, PageMine].map(({ url }) => AssetPool.Instance.getPrefab(url) !== null);

// The open mail keeps the stage from being quiet, so a minute builds nothing although the first 30
// seconds are long over. Once it is closed, a turn every 8 seconds gives at least seven in the
// next minute, enough to reach the shop in third place. The mine stays out, as it is locked until
// level 9.
it("builds the views that are open to the player, while nothing covers the fight", async () => {
	const game = await startTestPlayer({
		bundles: bundlesOf([PageHero, PageShop, PageMine, MailView].map(page)),
		save: { "user-unlock-data": { [UNLOCKSYS_ID.Shop]: 1 } },
		tables: { levelUnlock: { 1: { type: UNLOCKSYS_ID.Mine, unlockType: UnlockSysType.Level, unlockValue: 9 } } },
	});
	captureLog();
	game.app.addComponent(MgrUi);
	game.canvas.addComponent(ViewsAhead);
	const mail = await MgrUi.Instance.openViewAsync(MailView);
	await game.run(60);
	expect(built()).toEqual([false, false, false]);
	MgrUi.Instance.closeView(mail!);
	await game.run(60);
	expect(built()).toEqual([true, true, false]);
});
