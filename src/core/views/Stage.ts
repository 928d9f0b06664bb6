import { Component, component, type TouchEvent2D, touch } from "../../engine";

/** Seconds without a touch after which nobody is busy, or taps by mistake on what has just come. */
const PAUSE = 0.8;

/** What the view manager knows of its views. */
interface Views {
	/** One covers the fight. */
	readonly isOpen: boolean;
	/** One is loading, or waits behind another. */
	readonly isComing: boolean;
}

/** What the battlefield tells of its fight. */
interface Fight {
	/** A clock runs against the player, as whenever a boss is there. */
	readonly isTimed: boolean;
}

/** Something that wants to come by itself. */
interface Wish {
	show(): unknown;
	/** Seconds after which it comes too late. */
	patience: number;
	/** Fetches what it shows, while the player does what he likes. */
	prepare: (() => Promise<unknown>) | null;
	isReady: boolean;
	readonly isRemark?: true;
}

/**
 * Who has the player's attention. The fight always goes on below; what the player opens comes at once. Everything that
 * comes by itself asks here, and gets a moment for itself: presents, advice, news and lessons one at a time, remarks above
 * the fight only while nothing else is there. Nobody is called away from a boss.
 */
@component("Stage")
export class Stage extends Component {
	declare static Instance: Stage;

	views: Views = { isOpen: false, isComing: false };
	/** The one below the views; none until there is a battlefield. */
	fight: Fight | null = null;

	/** A lesson, or what has come by itself last. */
	private guest: object | null = null;
	private wishes: Wish[] = [];
	/** What changes the scene itself, and the entrance of a boss. */
	private readonly works = new Set<Promise<unknown>>();
	/** Seconds until the last touch is over, and until all words are read. */
	private pause = 0;
	private words = 0;
	/** Seconds until the strip above the fight is gone. */
	private strip = 0;

	override onLoad(): void {
		Stage.Instance = this;
		touch.addGlobalListener(this.onTouch, this);
	}

	override onDestroy(): void {
		touch.removeGlobalListener(this.onTouch, this);
	}

	/** Nothing covers the fight, and nothing is about to. */
	get isQuiet(): boolean {
		return !this.guest && !this.isChanging && !this.views.isOpen && !this.views.isComing;
	}

	/** The scene itself makes way for another one. */
	get isChanging(): boolean {
		return this.works.size > 0;
	}

	/** The fight is not to be seen, or shows something that nothing may cover. */
	get isCovered(): boolean {
		return this.views.isOpen || this.isChanging;
	}

	/** Nothing is said that the player should read first. */
	get isSilent(): boolean {
		return this.words <= 0;
	}

	/** A strip of news runs above the fight. */
	get hasStrip(): boolean {
		return this.strip > 0;
	}

	/** The place above the fight is free for a remark: no strip of news runs there, and nothing has the player's attention. */
	get hasRoomForRemarks(): boolean {
		return this.isQuiet && !this.hasStrip;
	}

	/** Somebody is there who came by himself, or waits to. */
	get isAwaited(): boolean {
		return this.guest !== null || this.wishes.length > 0;
	}

	/**
	 * Lets something come by itself as soon as the main screen is quiet, and keeps the stage for it until its promise settles.
	 * What would make no sense later gives up after `patience` seconds. What has to load first does so in `prepare`: the screen
	 * must be quiet afterwards, too.
	 */
	whenQuiet(show: () => unknown, patience = Number.POSITIVE_INFINITY, prepare: Wish["prepare"] = null): void {
		this.wishes.push({ show, patience, prepare, isReady: !prepare });
	}

	/** The same for what is only said in passing: it lets everybody else go first. */
	remark(show: () => unknown, patience: number): void {
		this.wishes.push({ show, patience, prepare: null, isReady: true, isRemark: true });
	}

	/** Keeps the stage for a lesson. False while somebody else has it. */
	enter(guest: object): boolean {
		this.guest ??= guest;
		return this.guest === guest;
	}

	leave(guest: object): void {
		if (this.guest === guest) this.guest = null;
	}

	/** Lets nobody come by himself while the scene changes or a boss enters. */
	waitFor(work: Promise<unknown>): void {
		const end = () => this.works.delete(work);
		this.works.add(work);
		work.then(end, end);
	}

	/** Tells that words are to be read for so many seconds. */
	say(seconds: number): void {
		this.words = Math.max(this.words, seconds);
	}

	/** Tells of a strip of news above the fight. */
	showStrip(seconds: number): void {
		this.strip = Math.max(this.strip, seconds);
		this.say(seconds);
	}

	/** Forgets everybody: the scene goes. */
	clear(): void {
		this.guest = null;
		this.wishes = [];
		this.works.clear();
	}

	override update(dt: number): void {
		this.pause = touch.isHeld ? PAUSE : this.pause - dt;
		this.words -= dt;
		this.strip -= dt;
		for (const wish of this.wishes) wish.patience -= dt;
		this.wishes = this.wishes.filter(({ patience }) => patience > 0);
		const next = this.wishes.find(({ isRemark }) => !isRemark) ?? this.wishes[0];
		if (!next || !this.isQuiet || !this.isSilent || this.pause > 0) return;
		if (this.fight?.isTimed && !next.isRemark) return;
		if (next.isReady) void this.receive(next);
		else if (next.prepare) void this.prepare(next);
	}

	private async prepare(wish: Wish): Promise<void> {
		const load = wish.prepare!;
		wish.prepare = null;
		await load().catch(() => {}); // who shows it tries again, and says what is wrong
		wish.isReady = true;
	}

	private async receive(wish: Wish): Promise<void> {
		this.wishes.splice(this.wishes.indexOf(wish), 1);
		this.guest = wish;
		try {
			await wish.show();
		} finally {
			this.leave(wish);
		}
	}

	private onTouch(_touch: TouchEvent2D): void {
		this.pause = PAUSE;
	}
}
