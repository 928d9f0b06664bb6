import { form, GameConst, gameDayStart, isDayOver, Kept, MgrBase } from "../../core";
import { component, type Vec2 } from "../../engine";
import { AnalyticsManager, SdkBridge, type ShareOption } from "../../platform";
import { AssetGetType, UserData } from "../../player";

/** Diamonds for a friend who is invited, and for the day's first film. */
export const PRESENTS = { invitation: 50, film: 100 };

/** Tells friends about the game, and thanks the player for it: for some invitations a day, and for one film. */
@component("MgrShare")
export class MgrShare extends MgrBase {
	declare static Instance: MgrShare;

	private readonly thanked = new Kept(
		"user-share-data",
		form.fields({ day: form.moment(gameDayStart), invitations: form.number(), films: form.number() }),
	);

	override load(): void {
		this.thanked.load();
	}

	override initLoadData(): void {}

	/** Invitations that bring something today. */
	get invitationsLeft(): number {
		return Math.max(0, GameConst.DAILY_SHARE_COUNT - this.today.invitations);
	}

	get isFilmPaid(): boolean {
		return this.today.films > 0;
	}

	/** The present flies from `sourcePos` when the player comes back. */
	invite(sourcePos: Vec2): void {
		this.share("Invite", {}, () => {
			if (this.invitationsLeft > 0) this.thank("invitations", PRESENTS.invitation, AssetGetType.Invite, sourcePos);
		});
	}

	/** The same for the film that was made last; `done` is called then. */
	shareFilm(sourcePos: Vec2, done: () => void): void {
		this.share("Record", { film: SdkBridge.recorder?.film }, () => {
			if (!this.isFilmPaid) this.thank("films", PRESENTS.film, AssetGetType.GemBox, sourcePos);
			done();
		});
	}

	private get today(): { readonly invitations: number; readonly films: number } {
		const { value } = this.thanked;
		return isDayOver(value.day ?? 0) ? { invitations: 0, films: 0 } : value;
	}

	private share(palceName: string, option: ShareOption, successCallback: () => void): void {
		SdkBridge.share({ ...option, palceName, successCallback });
		AnalyticsManager.getInstance().reportShare({ Share_Type: palceName });
	}

	private thank(kind: "invitations" | "films", diamonds: number, type: AssetGetType, sourcePos: Vec2): void {
		const { invitations, films } = this.today;
		const thanked = { day: gameDayStart(), invitations, films };
		thanked[kind]++;
		this.thanked.value = thanked;
		UserData.Instance.addDiams(diamonds, { sourcePos, type });
	}
}
