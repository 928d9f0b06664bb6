import { createServer, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import type { BrowserContext } from "playwright-core";

/** How a request may fail. */
export type Fault = "refused" | "cut off" | "silent";

/** Lets requests of a phone fail as a poor line does. */
export class BadLine {
	/** Hands out everything, but always breaks off in the middle. */
	private readonly breaking = createServer(({ url = "" }, response) => {
		this.breakOff(url, response).catch(() => response.destroy()); // the site has closed before
	});

	constructor(private readonly site: string) {}

	async open(): Promise<void> {
		await new Promise<void>((ready) => this.breaking.listen(0, "localhost", ready));
	}

	/** Lets the first request for each of these addresses fail. */
	async failOnce(phone: BrowserContext, fault: Fault, addresses: readonly string[]): Promise<void> {
		const left = new Set(addresses);
		const { port } = this.breaking.address() as AddressInfo;
		await phone.route(
			({ href }) => left.delete(href),
			async (route) => {
				const url = new URL(route.request().url());
				url.port = String(port);
				if (fault === "refused") await route.fulfill({ status: 503 });
				else if (fault === "cut off") await route.continue({ url: url.href });
			},
		);
	}

	close(): void {
		this.breaking.close();
		this.breaking.closeAllConnections();
	}

	private async breakOff(path: string, response: ServerResponse): Promise<void> {
		const answer = await fetch(new URL(path, this.site));
		const body = Buffer.from(await answer.arrayBuffer());
		const type = answer.headers.get("Content-Type") ?? "";
		response.writeHead(200, { "Content-Type": type, "Content-Length": body.length });
		response.write(body.subarray(0, body.length / 2), () => response.destroy());
	}
}
