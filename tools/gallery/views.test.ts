import { beforeAll, expect, it, vi } from "vitest";
import { startWholeGame } from "../../src/app/wholeGame";
import { BattleWorld } from "../../src/battle";
import { LanguageData, RED_DOT, RedDotCfg, redDotCounts } from "../../src/core";
import type { TestGame } from "../../src/core/testing";
import { Button, director, EditBox, HoldButton, Label, services } from "../../src/engine";
import { MgrGuide } from "../../src/guide";
import { guidePlaces } from "../../src/guide/places";
import { GuideCfg } from "../../src/tables";
import "./views";

/** Leaves the game for an editor. */
const ELSEWHERE = "MineEdit";
const views = Object.keys(import.meta.glob("../../src/**/*.sample.ts"))
	.map((file) => file.slice(file.lastIndexOf("/") + 1, -".sample.ts".length))
	.filter((name) => name !== ELSEWHERE);

/** Places that show up with what their lesson has given, or in a page that the samples leave closed. */
const LATER = [303, 403, 412, 413, 503, 1603, 1608, 1704, 1803, 1904];
const places = [vi.spyOn(guidePlaces, "add"), vi.spyOn(guidePlaces, "move")];
const faults: string[] = [];

let game: TestGame;
beforeAll(async () => {
	game = await startWholeGame();
	MgrGuide.Instance.skip();
	vi.spyOn(BattleWorld.Instance, "createEnemys").mockReturnValue(); // samples leap to levels that nobody has loaded
	for (const name of views) {
		const error = (...values: unknown[]) => void faults.push(`${name}: ${values.join(" ")}`);
		services.log = { debug() {}, log() {}, warn() {}, error };
		let isOpen = false;
		void gallery.show(name).then(() => {
			isOpen = true;
		});
		while (!isOpen) await game.run(0.1, 1 / 30); // it waits for what has to load
		await game.run(1, 1 / 30);
		faults.push(...[...unwritten(), ...mute()].map((fault) => `${name}: ${fault}`));
	}
}, 60_000);

/** Words that still have a gap, or are the id of a text. */
function unwritten(): string[] {
	const words = shown(Label).map(({ string }) => string);
	const isId = (text: string) => Object.hasOwn(LanguageData.data, text) && LanguageData.data[text] !== text;
	return words.filter((text) => text.includes("%{") || isId(text)).map((text) => `says "${text}"`);
}

/** Buttons that nobody listens to. */
function mute(): string[] {
	const buttons = shown(Button).filter(({ node }) => !node.getComponent(HoldButton) && !node.getComponent(EditBox));
	return buttons.filter(({ node }) => !node.hasListener("click")).map(({ node }) => `nobody hears ${node.path}`);
}

function shown<T extends Label | Button>(kind: new () => T): T[] {
	return director.scene!.getComponentsInChildren(kind).filter(({ node }) => node.activeInHierarchy);
}

it("every view opens without a complaint, with all its words, and with buttons that somebody hears", () => {
	expect([...new Set(faults)]).toEqual([]);
});

it("every step of a lesson has a place to point at", () => {
	const known = new Set(places.flatMap(({ mock }) => mock.calls.map(([id]) => id)));
	const steps = GuideCfg.Instance.getCfg().map(({ command }) => Number(command.args[0]));
	expect(steps.filter((place) => !known.has(place) && !LATER.includes(place))).toEqual([]);
});

it("every badge counts by a name that a feature has in redDotCounts", () => {
	const names = Object.values(RED_DOT).filter((id) => typeof id === "number" && id !== RED_DOT.RedRoot);
	expect(names.filter((id) => !(id in RedDotCfg))).toEqual([]);
	const silent = Object.entries(RedDotCfg).filter(([, { method }]) => method && !redDotCounts[method]);
	expect(silent.map(([id, { method }]) => `${RED_DOT[Number(id)]} counts by ${method}`)).toEqual([]);
});
