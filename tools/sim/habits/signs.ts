import { GlobalEvent, MgrRed, QUEST_ACTIVE_ID, type RED_DOT, type UNLOCKSYS_ID } from "../../../src/core";
import { globalEvents, services } from "../../../src/engine";
import { BattleNormal } from "../../../src/modes";
import { currentHelps, helpText, isHelpful } from "../../../src/player";
import { type Habit, isOpen } from "./habit";
import { askedFor } from "./quests";

/** Milliseconds between two popups that advise a loser. */
const ADVICE_EVERY = 300_000;

/** Something on the main screen that leads players somewhere, and what they do there. */
export interface Sign {
	readonly badge?: RED_DOT;
	/** What opens the button that wears the badge, unless that is always there. */
	readonly system?: UNLOCKSYS_ID;
	/** What the quest bar may ask for. */
	readonly quests?: readonly QUEST_ACTIVE_ID[];
	/** The helps that lead there: a loser hears of the one that is worth most. */
	readonly helps?: readonly string[];
	readonly habits: readonly Habit[];
	/** Behind it waits a fight that may still be too hard for him. */
	readonly isFight?: true;
}

/** What somebody was led to who goes wherever a sign points, and how long he was left alone with a boss. */
export class Signposts {
	/** Badges that shone though there was nothing to do behind them. */
	readonly deadEnds = new Set<RED_DOT>();
	/** The most bosses that he lost in a row while nothing on the screen made him stronger. */
	mostLostAlone = 0;

	private lostAlone = 0;
	private advice = { at: Number.NEGATIVE_INFINITY, help: "", text: "" };

	/** Badges that he follows. */
	get followed(): RED_DOT[] {
		return this.signs.flatMap(({ badge }) => badge ?? []);
	}

	/** Helps that he takes. */
	get taken(): string[] {
		return this.signs.flatMap(({ helps = [] }) => helps);
	}

	constructor(private readonly signs: readonly Sign[]) {
		globalEvents.on(GlobalEvent.RestartLevel, this.onDefeat, this);
	}

	/** Goes where the signs point, one way after the other. */
	readonly follow: Habit = async () => {
		for (const { badge, system, quests = [], helps = [], habits, isFight } of this.signs) {
			const isThere = badge !== undefined && (system === undefined || isOpen(system));
			const isLit = isThere && MgrRed.Instance.getNode(badge)!.getResult() > 0;
			const isAdvised = helps.includes(this.advice.help);
			if (!isLit && !isAdvised && !quests.includes(askedFor()?.activity ?? 0)) continue;
			if (isAdvised) this.advice.help = "";
			for (const habit of habits) {
				const taken = await habit();
				if (taken === 0) continue;
				this.lostAlone = 0;
				return taken;
			}
			if (isLit && !isFight) this.deadEnds.add(badge);
		}
		return 0;
	};

	/** Whether the last advice was this, and still holds. */
	isTold(help: string): boolean {
		return this.advice.help === help && isHelpful(help) && this.advice.text === helpText(help);
	}

	private onDefeat(): void {
		if (BattleNormal.Instance.boosFailTimes === 0) return;
		if (services.now() - this.advice.at > ADVICE_EVERY) {
			const [help = ""] = currentHelps();
			this.advice = { at: services.now(), help, text: help && helpText(help) };
		}
		const asked = askedFor()?.activity;
		const isAsked = asked !== undefined && asked !== QUEST_ACTIVE_ID.ClearStage;
		const isAlone = !isAsked && !this.isTold("training");
		this.lostAlone = isAlone ? this.lostAlone + 1 : 0;
		this.mostLostAlone = Math.max(this.mostLostAlone, this.lostAlone);
	}
}
