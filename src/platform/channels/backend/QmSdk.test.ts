/*
 * Checks the client of the game's server without a network: a mock takes the place of the page's
 * post, so that tests see address, headers and body and choose the answer. The digest is compared
 * with Node's own, which also yields the expected signatures.
 */
import { createHash } from "node:crypto";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { startTestGame } from "../../../core/testing";
import { type PageServices, setPage, storage } from "../../../engine";
import { SdkBridge } from "../../SdkBridge";
import { QmSdk, QmSdkConfig } from "./QmSdk";
import { SHA256 } from "./SHA256";

/**
 * One instance serves all tests, so it is configured anew before each.
 */
const server = QmSdk.instance;
const post = vi.fn<PageServices["post"]>();
const sha256 = (text: string) => createHash("sha256").update(text).digest("hex");

function configure(values: Partial<QmSdkConfig>): void {
	// Values that are left out keep what the settings say.
	server.init(Object.assign(new QmSdkConfig(), values));
}

beforeEach(async () => {
	await startTestGame({ now: 1_700_000_000_000 });
	vi.spyOn(SdkBridge, "getIsNetConnect").mockResolvedValue(true);
	setPage({ post });
	post.mockReset().mockResolvedValue(JSON.stringify({ msg: "ok", data: { openid: "open-1" } }));
	configure({ serverUrl: "https://server.test", clientSecret: "secret" });
});

// Padding needs nine bytes of a 64-byte block: 55 characters still fit into one block, 56 need a
// second, and 64 fill one exactly. The last text has characters of two and three bytes.
it.each(["", "abc", "a".repeat(55), "a".repeat(56), "a".repeat(64), "é水".repeat(99)])("digests %j", (text) => {
	expect(SHA256(text)).toBe(sha256(text));
});

// A line end of two characters is digested as a single "\n", unlike in a plain SHA-256.
it("digests both kinds of line ends alike", () => {
	expect(SHA256("a\r\nb")).toBe(sha256("a\nb"));
});

it("exchanges a login code for the open id", async () => {
	expect(await server.getPlayerOpenId("code-1")).toBe("open-1");
	expect(post).toHaveBeenCalledWith("https://server.test/utils/api/v1/wxGetOpenID", '{"jsCode":"code-1"}', {
		headers: { clientId: "zarn-wx" },
		withCredentials: true,
	});
});

it("signs with the values in the order of their names", async () => {
	storage.setItem("userOpenId", "open-1");
	storage.setItem("localVersion", "1.0.12");
	await server.updateUserVersion();
	const [, body, { headers } = {}] = post.mock.calls[0];
	const { requestId, timestamp, sign } = headers!;
	expect(body).toBe('{"openId":"open-1","version":"010012"}');
	// The clock in milliseconds, followed by a random number below 10000, so one to four more
	// digits.
	expect(requestId).toMatch(/^1700000000000\d{1,4}$/);
	expect(timestamp).toBe("1700000000");
	// Secret and `solt` lead, and `solt` equals the client id, hence "zarn-wx" twice. Then come
	// clientId, openId, requestId, timestamp and version, sorted by name, with the body's fields
	// among the headers.
	expect(sign).toBe(sha256(["secret", "zarn-wx", "zarn-wx", "open-1", requestId, timestamp, "010012"].join("|")));
});

it("has a message sent after whole seconds", async () => {
	// 90500 ms are 90 whole seconds, and one is added: 91. The fields arrive as text and are sent
	// as an object.
	await server.sendSubscribeMsg("template-1", '{"thing1":{"value":"a"}}', 90500);
	expect(JSON.parse(post.mock.calls[0][1])).toMatchObject({
		req: { data: { thing1: { value: "a" } }, template_id: "template-1", touser: "" },
		triggerTime: 91,
	});
});

describe("refuses", () => {
	// The last column is what the promise rejects with: the parsed reply, or the bare text if it
	// cannot be parsed.
	it.each([
		["an answer that is none", "", ""],
		["an answer that is no record", "<html>", "<html>"],
		["another message", '{"msg":"no"}', { msg: "no" }],
		["a player without an id", '{"msg":"ok","data":{"openid":""}}', { msg: "ok", data: { openid: "" } }],
	])("%s", async (_name, answer, reason) => {
		post.mockResolvedValue(answer);
		await expect(server.getPlayerOpenId("code-1")).rejects.toEqual(reason);
	});

	it("what fails on the way", async () => {
		post.mockRejectedValue(new Error("timeout"));
		// The error itself ends in the log; the caller gets the empty answer that stands for it.
		await expect(server.getPlayerOpenId("code-1")).rejects.toBe("");
	});

	it("to ask without a network, an address or, where it must sign, a secret", async () => {
		configure({ serverUrl: "https://server.test" });
		await expect(server.ttGetPayerOpenId("code-1")).rejects.toBe("");
		configure({});
		await expect(server.getPlayerOpenId("code-1")).rejects.toBe("");
		// Restores the address, so that only the network is lacking.
		configure({ serverUrl: "https://server.test" });
		vi.spyOn(SdkBridge, "getIsNetConnect").mockResolvedValue(false);
		await expect(server.getPlayerOpenId("code-1")).rejects.toBe("");
		// All three refusals come before anything is sent.
		expect(post).not.toHaveBeenCalled();
	});
});
