import { vi } from "vitest";
import { MgrGear, MgrPartner } from "../../src/cards";
import { ASSET_TYPE, HOUR, MgrUi, type PrefabEntry, Tools, UIPrefabs } from "../../src/core";
import type { TestGame } from "../../src/core/testing";
import { Button, Label, type Node, Sprite } from "../../src/engine";
import { MgrRoulette } from "../../src/events";
import { MgrLevel } from "../../src/modes";
import { AD_TYPE, MgrAds } from "../../src/platform";
import { HeroData, UserData } from "../../src/player";
import { GearCfg, HeroExpCfg, PartnerCfg } from "../../src/tables";

/** Seconds in which managers notice what has happened, and popups come to rest. */
const REST = 1.2;
/** Nobody looks at how it moves. */
const FRAME_TIME = 0.1;
/** Seconds until all cards are there that come one by one. */
const LONGEST_ENTRANCE = 5;

const items = Object.values(ASSET_TYPE).filter((id) => typeof id === "number" && id < ASSET_TYPE.Equip) as number[];

const adKinds = Object.values(AD_TYPE).filter((kind) => typeof kind === "number");

/** The shade that several popups share, and the hand that leads through them. */
const GUESTS: ReadonlySet<string> = new Set(["shade", "FingerGuide"]);

/** They say something else at each opening. */
const CHOOSES: ReadonlySet<string> = new Set([UIPrefabs.LegionSelectPropView.url, UIPrefabs.GameLost.url]);

/** What happens while a view stays open. The game begins at seven in the morning. */
const events = {
	"a good day and its midnight"() {
		for (const kind of adKinds) MgrAds.Instance.addTodayTimes(kind);
		MgrRoulette.Instance.sendReward(0);
		const levels = MgrLevel.Instance;
		levels.currNormalLevel++;
		levels.completeNormall(levels.currNormalLevel);
		const heroes = HeroData.Instance;
		const { id, level } = heroes.getData(heroes.battleId)!;
		heroes.addExp(id, HeroExpCfg.Instance.get(level)!);
		heroes.break(id);
		for (const item of items) UserData.Instance.addItem(item, item === ASSET_TYPE.Coin ? "1000000000" : 1000);
		const card = ({ cfg }: { cfg: object }) => {
			const ids = Object.keys(cfg).map(Number);
			return [{ id: ids[level % ids.length]!, count: 3 }];
		};
		MgrPartner.Instance.addPartners(card(PartnerCfg.Instance));
		MgrGear.Instance.addGears(card(GearCfg.Instance));
		Tools.runningTime += 17.5 * HOUR;
	},
	"an expensive night and its dawn"() {
		// Pickaxes would come back one by one.
		const spent = items.filter((item) => item !== ASSET_TYPE.MinePickax);
		for (const item of spent) UserData.Instance.subItem(item, UserData.Instance.getItem(item));
		Tools.runningTime += 8 * HOUR;
	},
};

type Opening = [entry: PrefabEntry, options?: object];
const openings: Opening[] = [];

/** Remembers from now on how views are opened. */
export function watchOpenings(): void {
	for (const name of ["openView", "openViewAsync"] as const) {
		const open = MgrUi.Instance[name].bind(MgrUi.Instance) as (...opening: Opening) => never;
		vi.spyOn(MgrUi.Instance, name).mockImplementation((...opening: unknown[]) => {
			openings.push(opening as Opening);
			return open(...(opening as Opening));
		});
	}
}

/**
 * What the view that `show` opens shows after a day and a night, where the same view shows something else when it is opened
 * anew. Nothing for what doesn't open as views do, or doesn't stay.
 */
export async function findStale(game: TestGame, show: () => Promise<void>): Promise<string[]> {
	openings.length = 0;
	await show();
	const opening = openings.findLast(([{ isPassing }]) => !isPassing);
	if (!opening || CHOOSES.has(opening[0].url)) return [];
	let view: Node;
	const reopen = async () => {
		MgrUi.Instance.closeView(opening[0].url);
		view = (await MgrUi.Instance.openViewAsync(...opening))!;
	};
	await reopen();
	await game.run(REST, FRAME_TIME);
	return findOld(game, () => (view.activeInHierarchy ? [view] : []), reopen);
}

/** The same for whatever `parts` shows, as long as it shows something, and a way to have it made anew. */
export async function findOld(game: TestGame, parts: () => Node[], renew: () => Promise<unknown>): Promise<string[]> {
	const rest = () => game.run(REST, FRAME_TIME);
	const look = () => new Map(parts().flatMap((part) => [...picture(part)]));
	const old: string[] = [];
	for (const [event, happen] of Object.entries(events)) {
		happen();
		await rest();
		if (parts().length === 0) return old;
		const clock = vi.spyOn(Tools, "GetNowTime").mockReturnValue(Tools.GetNowTime());
		await rest(); // countdowns come to this moment, too
		const before = look();
		await renew();
		await rest();
		for (let time = 0; time < LONGEST_ENTRANCE && differences(before, look()).length; time += REST) await rest();
		clock.mockRestore();
		old.push(...differences(before, look()).map((difference) => `${difference} after ${event}`));
	}
	return old;
}

/** The words, pictures and shut buttons that are seen of a view, by their places. */
function picture(view: Node): Map<string, string> {
	const seen = new Map<string, string>();
	const look = (node: Node, place: string) => {
		if (!node.active || node.opacity === 0 || GUESTS.has(node.name)) return;
		const [label, sprite, button] = [node.getComponent(Label), node.getComponent(Sprite), node.getComponent(Button)];
		const face = [
			label && `"${label.string}"`,
			sprite && `${sprite.spriteFrame?.name}${sprite.state === "gray" ? " in grey" : ""}`,
			button?.interactable === false && "shut",
		];
		seen.set(place, face.filter(Boolean).join(", ") || "something");
		for (const [index, child] of node.children.entries()) {
			const earlier = node.children.slice(0, index).filter(({ name }) => name === child.name).length;
			look(child, `${place}/${child.name}${earlier ? `[${earlier}]` : ""}`);
		}
	};
	look(view, view.name);
	return seen;
}

function differences(old: ReadonlyMap<string, string>, latest: ReadonlyMap<string, string>): string[] {
	const isAlike = (place: string) => old.has(place) === latest.has(place);
	const parentOf = (place: string) => place.slice(0, place.lastIndexOf("/"));
	return [...new Set([...old.keys(), ...latest.keys()])]
		.filter((place) => old.get(place) !== latest.get(place) && isAlike(parentOf(place)))
		.map((place) => {
			const [before, now] = [old, latest].map((seen) => seen.get(place) ?? "nothing");
			return `${place} still shows ${before} where a new one shows ${now}`;
		});
}
