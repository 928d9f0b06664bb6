import { type Amount, GameConst, GuidePlace, MainPlace, NumberPlus, QUEST_STATUS } from "../../core";
import { currentHelps, type Help, helps, isHelpful } from "../../player";
import { isWithinReach, QuestChain, wayTo } from "../../quests";

/** Somewhere that the hand may lead to. */
export interface Errand {
	readonly name: string;
	/** The places from the main screen to its button. */
	readonly way: readonly number[];
	/** How much is left of it. */
	readonly left: Amount;
}

interface Offer {
	readonly help: string;
	readonly isAskedFor: boolean;
	/** Seconds for which it holds. */
	left: number;
}

/** Who does something else for so many seconds doesn't want to go there. */
const OFFER_LASTS = 60;
/** Seconds after which the player hears again of what he has found or left, though nothing has changed about it. */
const REST = 300;
const MUCH = 0.5;

/**
 * Knows where the player is best led: where he has asked to be, else to what the quest of the chain asks for. While that
 * takes nothing but a stronger hero, to whatever makes him stronger.
 */
export class Errands {
	private offer: Offer | null = null;
	/** What he has found or left, as it was then, and for how many seconds he isn't told again. */
	private readonly known = new Map<string, { readonly errand: Errand; left: number }>();

	get isAskedFor(): boolean {
		return this.offer?.isAskedFor ?? false;
	}

	/** The player wants to be led to this help. */
	ask(help: string): void {
		this.known.delete(help);
		this.offer = { help, isAskedFor: true, left: OFFER_LASTS };
	}

	/** The player wants to be led to what the quest asks for, though he may have been there. */
	askForQuest(): void {
		const quest = toQuest();
		if (quest) this.known.delete(quest.name);
	}

	forget(): void {
		this.offer = null;
	}

	/** The player knows of it. */
	leave(errand: Errand): void {
		this.known.set(errand.name, { errand, left: REST });
	}

	/** What is due when so many more seconds have passed. Who is at it already is led to its end. */
	next(seconds: number, isAtIt: boolean): Errand | null {
		this.wait(seconds);
		const help = this.offer && this.newsOf(toHelp(this.offer.help));
		if (help && (this.isAskedFor || isAtIt)) return help;
		const quest = this.newsOf(toQuest());
		if (!quest && help) return help;
		this.offer = quest ? null : this.think();
		return quest ?? (this.offer && toHelp(this.offer.help));
	}

	private wait(seconds: number): void {
		for (const [name, one] of this.known) {
			one.left -= seconds;
			if (one.left <= 0) this.known.delete(name);
		}
		if (!this.offer) return;
		this.offer.left -= seconds;
		const errand = this.offer.left <= 0 ? toHelp(this.offer.help) : null;
		if (errand) this.leave(errand);
	}

	/** Who has done a part of it is led on; that there is more of it by now is no news. */
	private newsOf(errand: Errand | null): Errand | null {
		const known = errand && this.known.get(errand.name)?.errand;
		const isSame = known && known.way.at(-1) === errand.way.at(-1);
		return isSame && NumberPlus.compare(errand.left, known.left) ? null : errand;
	}

	/** Whatever helps most. Films are for those who ask for them. */
	private think(): Offer | null {
		if (QuestChain.Instance.chainQuestId > GameConst.GUIDE_END) return null;
		const [help] = currentHelps(
			(name) => !isObvious(helps[name]!) && !helps[name]!.costsFilm?.() && this.newsOf(toHelp(name)) !== null,
		);
		return help ? { help, isAskedFor: false, left: OFFER_LASTS } : null;
	}
}

/** Everybody knows where the stats are; but who could be so much stronger for his coins has forgotten them. */
function isObvious({ way, worth }: Help): boolean {
	return way()[0]! >= GuidePlace.Stat && worth() < MUCH;
}

function toHelp(name: string): Errand | null {
	return isHelpful(name) ? { name, left: helps[name]!.count(), way: helps[name]!.way() } : null;
}

/** To the quest's button or to its reward; null when it has no button, or that is shut. */
function toQuest(): Errand | null {
	const { chainQuestId } = QuestChain.Instance;
	const quest = QuestChain.Instance.getData(chainQuestId);
	if (!quest || chainQuestId > GameConst.GUIDE_END) return null;
	const { status, activeId, cur, max } = quest;
	const errand = { name: `quest ${chainQuestId}`, left: Math.max(0, max - cur) };
	if (status === QUEST_STATUS.Complete) return { ...errand, way: [MainPlace.QuestBar] };
	const way = wayTo(activeId);
	return way && status === QUEST_STATUS.Job && isWithinReach(activeId) ? { ...errand, way } : null;
}
