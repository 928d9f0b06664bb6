import { server as settings } from "../../../../settings.json";
import { AppConst, Tools } from "../../../core";
import { page, services } from "../../../engine";
import { SdkBridge } from "../../SdkBridge";
import { openId } from "./openId";
import { SHA256 } from "./SHA256";

type Fields = Readonly<Record<string, unknown>>;
type Headers = Record<string, string>;

interface Reply {
	readonly msg: string;
	readonly data?: unknown;
}

/** Where the game's server is, and how the game makes itself known there. Without an address nobody is asked. */
export class QmSdkConfig {
	clientId = settings.clientId;
	clientSecret = settings.clientSecret;
	serverUrl = settings.address;

	cloneFrom({ clientId, clientSecret, serverUrl }: QmSdkConfig): void {
		Object.assign(this, { clientId, clientSecret, serverUrl });
	}
}

/**
 * The game's own server, for players of mini-games: knows them by their login, and writes to them later. What a question
 * or an answer holds is never logged, since it tells who plays. A refusal rejects with what was answered.
 */
export class QmSdk {
	private static _instance: QmSdk | null = null;
	private readonly _cfg = new QmSdkConfig();

	static get instance(): QmSdk {
		return (QmSdk._instance ??= new QmSdk());
	}

	init(cfg: QmSdkConfig): void {
		this._cfg.cloneFrom(cfg);
	}

	/** The open id behind a login code of WeChat. */
	async getPlayerOpenId(code: string): Promise<string> {
		return openIdOf(await this.ask("utils/api/v1/wxGetOpenID", { jsCode: code }));
	}

	/** The open id behind a login code of ByteDance. */
	async ttGetPayerOpenId(code: string): Promise<string> {
		return openIdOf(await this.askSigned("utils/api/v1/ttGetSession", { code }, 1_000_000));
	}

	/** Has the server send the player a message after `delay` milliseconds. */
	sendSubscribeMsg(templateId: string, fields: Fields | string, delay: number): Promise<Reply> {
		const req = {
			data: typeof fields === "string" ? JSON.parse(fields) : fields,
			lang: "zh_CN",
			miniprogram_state: "formal",
			page: "index",
			template_id: templateId,
			touser: openId(),
		};
		return this.ask("utils/api/v1/wxSendSubsMsg", { req, triggerTime: Math.floor(delay / 1000) + 1 });
	}

	/** Tells the server which version the player has, so that it can write when there is a newer one. */
	updateUserVersion(): Promise<Reply> {
		const version = versionDigits(AppConst.getVersion());
		return this.askSigned("utils/api/v1/wxUpUserVersion", { openId: openId(), version }, 10_000);
	}

	/** The server's time in seconds. */
	async getNowTime(): Promise<number> {
		return Number((await this.ask("utils/api/v1/getNowTime", {})).data);
	}

	/** The game clock in whole seconds. */
	getTimeStamp(): string {
		return String(Math.round(Tools.GetNowTime() / 1000));
	}

	getUrlOfService(path: string): string {
		return `${this._cfg.serverUrl}/${path}`;
	}

	/** Proves to the server that the game itself asks. */
	sign({ clientId, requestId, timestamp, solt }: Headers, secret: string, body: Fields): string {
		const signed: Fields = { clientId, requestId, timestamp, ...body };
		const values = Object.keys(signed)
			.sort()
			.map((key) => String(signed[key]));
		return SHA256([secret, solt, ...values].join("|"));
	}

	private ask(path: string, body: Fields): Promise<Reply> {
		return this.post(path, { clientId: this._cfg.clientId }, body);
	}

	private async askSigned(path: string, body: Fields, requestIds: number): Promise<Reply> {
		const { clientId, clientSecret } = this._cfg;
		if (!clientSecret) throw "";
		const headers: Headers = {
			clientId,
			timestamp: this.getTimeStamp(),
			requestId: `${Math.floor(Tools.GetNowTime())}${Math.floor(services.random() * requestIds)}`,
			solt: clientId,
		};
		return this.post(path, { ...headers, sign: this.sign(headers, clientSecret, body) }, body);
	}

	private async post(path: string, headers: Headers, body: Fields): Promise<Reply> {
		const answer = await this.xhrPost(this.getUrlOfService(path), headers, JSON.stringify(body));
		const reply = parsed(answer);
		if (reply?.msg !== "ok" || reply.data === undefined || reply.data === null) throw reply ?? answer;
		return reply;
	}

	/** The answer's text; empty when there is none, for whatever reason. */
	async xhrPost(url: string, headers: Headers, body: string): Promise<string> {
		if (!this._cfg.serverUrl || (await SdkBridge.getIsNetConnect()) !== true) return "";
		try {
			return await page.post(url, body, { headers, withCredentials: true });
		} catch (error) {
			services.log.log("xhrPost() failed.", error);
			return "";
		}
	}
}

function parsed(answer: string): Reply | null {
	try {
		return JSON.parse(answer);
	} catch {
		return null;
	}
}

function openIdOf(reply: Reply): string {
	const { openid } = reply.data as { openid?: unknown };
	if (typeof openid !== "string" || !openid) throw reply;
	return openid;
}

/** "1.0.12" as "010012". */
function versionDigits(version: string): string {
	return version
		.split(".")
		.map((part) => (Number(part) < 10 ? `0${part}` : part))
		.join("");
}
