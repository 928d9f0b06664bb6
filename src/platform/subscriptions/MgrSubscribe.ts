import { DAY, form, HOUR, Kept, Tools } from "../../core";
import { services } from "../../engine";
import { ChannelManager, ChannelType } from "../ChannelManager";
import { channelScripts } from "../channelScripts";
import { neighbours } from "../neighbours";
import { AnalyticsManager } from "../reports/AnalyticsManager";
import { getSurpuseCollectTime } from "./messages";
import { SUBJECTS, SUBSCRIBE_ID, type Subject } from "./subjects";

/** Hours for a template that nobody knows. */
const OTHER_PERIOD = 48;

/**
 * Asks players of the WeChat channel whether the game may write to them, and has its server write when something is ready.
 * Until a template's deadline has passed, nobody is asked again. Nothing happens on other channels.
 */
export class MgrSubscribe {
	static readonly scrMgr = new MgrSubscribe();

	/** By template, the moment of the game clock, as text. */
	private readonly deadlines = new Kept("subscribeData", form.json(form.byName(form.text())));

	init(): void {
		this.deadlines.save();
	}

	/** When the player takes today's present of the shop: the next one can be told. */
	checkShopSubscribe(): Promise<void> {
		return this.remind(SUBSCRIBE_ID.STORE_REFRESH);
	}

	/** When the player empties the idle store: it can be told when it is full again. */
	checkHangUpSubscribe(): Promise<void> {
		return this.remind(SUBSCRIBE_ID.EARN_OF_HANGUP);
	}

	/** When the player leaves a dungeon with a reward. */
	async checkEctypeAndVersion(): Promise<void> {
		if (!mayAsk()) return;
		const { NUMBER_OF_CHALLENGE, UPDATE_VERSION } = SUBSCRIBE_ID;
		await this.askFor([NUMBER_OF_CHALLENGE, UPDATE_VERSION].filter((template) => this.checkGetPermissions(template)));
	}

	/** The hero earns faster on the next level, so the message about the idle store is written anew. */
	repostHangUpMsg(): void {
		const template = SUBSCRIBE_ID.EARN_OF_HANGUP;
		if (!isOffered() || this.checkGetPermissions(template)) return;
		if (getSurpuseCollectTime() <= 1000) return;
		this.sendSubscribe(subjectOf(template)!);
	}

	/** Tells the server which version a player has who wants to hear of newer ones. */
	repostVersionMsg(): void {
		const template = SUBSCRIBE_ID.UPDATE_VERSION;
		if (isOffered() && this.getSubscribeTime(template)) this.reportVersion();
	}

	/** Acts on what the player answered to each template. */
	sendSubscribeMsg(answer: Readonly<Record<string, string | undefined>>): void {
		for (const subject of SUBJECTS) {
			const choice = subject.template && answer[subject.template];
			if (!choice) continue;
			if (choice !== "accept" && choice !== "acceptWithAudio") {
				this.saveRejectTime(subject.template);
				continue;
			}
			if (subject.message) this.sendSubscribe(subject);
			else this.reportVersion();
			AnalyticsManager.getInstance().reportSubscribePromission({ Push_Type: subject.pushType });
		}
	}

	saveSubscribeTime(template: string, ms: number): void {
		this.deadlines.change((deadlines) => Object.assign(deadlines, { [template]: String(Tools.GetNowTime() + ms) }));
	}

	getSubscribeTime(template: string): string {
		return this.deadlines.value[template] ?? "";
	}

	/** Whether the player may be asked about this template. */
	checkGetPermissions(template: string): boolean {
		return Number(this.getSubscribeTime(template)) < Tools.GetNowTime();
	}

	getPromissionCd(template: string): number {
		return subjectOf(template)?.permission() ?? OTHER_PERIOD;
	}

	getRejectCd(template: string): number {
		return subjectOf(template)?.refusal() ?? OTHER_PERIOD;
	}

	private async remind(template: string): Promise<void> {
		if (!mayAsk()) return;
		if (this.checkGetPermissions(template)) await this.askFor([template]);
		else this.sendSubscribe(subjectOf(template)!);
	}

	/** A platform that refuses the question changes nothing. */
	private async askFor(templates: readonly string[]): Promise<void> {
		const known = templates.filter(Boolean);
		if (known.length === 0) return;
		await channelScripts()
			.WxAdManager.getInstance()
			.getSubscribePermissions(known, (answer) => this.sendSubscribeMsg(answer))
			.catch(() => {});
	}

	private sendSubscribe({ template, message, permission }: Subject): void {
		if (!template || !message) return;
		const [fields, delay] = [message.fields(), message.delay()];
		services.log.warn("subscribe Msg: ", template, fields, delay);
		this.saveSubscribeTime(template, Math.max(HOUR * permission(), delay));
		channelScripts()
			.QmSdk.instance.sendSubscribeMsg(template, fields, delay)
			.catch(() => {});
	}

	/** This permission counts in days. */
	private reportVersion(): void {
		const template = SUBSCRIBE_ID.UPDATE_VERSION;
		this.saveSubscribeTime(template, DAY * this.getPromissionCd(template));
		channelScripts()
			.QmSdk.instance.updateUserVersion()
			.catch(() => {});
	}

	private saveRejectTime(template: string): void {
		this.saveSubscribeTime(template, HOUR * this.getRejectCd(template));
	}
}

function isOffered(): boolean {
	return ChannelManager.getChannelType() === ChannelType.WECHAT;
}

function mayAsk(): boolean {
	return isOffered() && !neighbours.guide.isInGuide();
}

function subjectOf(template: string): Subject | undefined {
	return SUBJECTS.find((subject) => subject.template === template);
}
