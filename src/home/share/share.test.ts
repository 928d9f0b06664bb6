/*
 * Runs MgrShare in a test game where the platform is replaced: the recorder yields a fixed film,
 * share requests are collected in `shares`, and diamonds are added up in `paid`. A test then plays
 * the platform's part by calling the success or fail callback of a collected request. `beforeEach`
 * resets both, so the tests don't depend on each other.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { Tools } from "../../core";
import { startTestGame } from "../../core/testing";
import { type GameRecorder, SdkBridge, type ShareOption } from "../../platform";
import { UserData } from "../../player";
import { MgrShare } from "./MgrShare";

const DAY = 24 * 60 * 60 * 1000;
const here = { x: 0, y: 0 };

let shares: ShareOption[];
let paid: number;

beforeEach(async () => {
	const game = await startTestGame();
	game.app.addComponent(MgrShare).load();
	shares = [];
	paid = 0;
	vi.spyOn(SdkBridge, "recorder", "get").mockReturnValue({ film: "tonight" } as GameRecorder);
	vi.spyOn(UserData.Instance, "addDiams").mockImplementation((amount) => void (paid += Number(amount)));
	vi.spyOn(SdkBridge, "share").mockImplementation((option) => void shares.push(option));
});

/** Shares so many times, and comes back from it. */
function share(times: number, how: "invite" | "shareFilm"): number {
	for (let time = 0; time < times; time++) {
		MgrShare.Instance[how](here, () => {});
		shares.at(-1)!.successCallback!();
	}
	// The total since the test began, not what these calls alone brought: 150 for the three paid
	// invitations out of five, 250 once the film has added 100, and 300 after one more invitation
	// the next day.
	return paid;
}

it("thanks for three invitations and one film a day, and again the next day", () => {
	expect([share(5, "invite"), MgrShare.Instance.invitationsLeft]).toEqual([150, 0]);
	expect([share(2, "shareFilm"), MgrShare.Instance.isFilmPaid]).toEqual([250, true]);
	expect([shares[0], shares.at(-1)].map((option) => option?.film)).toEqual([undefined, "tonight"]);
	Tools.runningTime += DAY;
	expect([MgrShare.Instance.invitationsLeft, MgrShare.Instance.isFilmPaid]).toEqual([3, false]);
	expect(share(1, "invite")).toBe(300);
});

it("brings nothing to who turns back", () => {
	MgrShare.Instance.invite(here);
	shares[0]!.failCallback?.();
	expect([MgrShare.Instance.invitationsLeft, paid]).toEqual([3, 0]);
});
