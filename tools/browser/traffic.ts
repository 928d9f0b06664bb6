import type { Page } from "playwright-core";

/** A line to the internet. */
export interface Line {
	/** Mbit/s in each direction. */
	speed: number;
	/** Milliseconds until the first byte of an answer. */
	delay: number;
}

/** What has come over the line so far. */
export interface Traffic {
	/** Addresses in the order of their requests. */
	readonly requests: readonly string[];
	/** With headers, as compressed as they came. */
	readonly bytes: number;
}

/** Counts what a page loads, over a line as slow as that if one is given. */
export async function watchTraffic(page: Page, line?: Line): Promise<Traffic> {
	const traffic = { requests: [] as string[], bytes: 0 };
	const network = await page.context().newCDPSession(page);
	network.on("Network.requestWillBeSent", ({ request }) => {
		if (request.url.startsWith("http")) traffic.requests.push(request.url);
	});
	network.on("Network.responseReceived", ({ response }) => {
		traffic.bytes += Math.max(0, response.encodedDataLength);
	});
	network.on("Network.dataReceived", ({ encodedDataLength }) => {
		traffic.bytes += encodedDataLength;
	});
	await network.send("Network.enable");
	if (line) {
		const bytesPerSecond = (line.speed * 1e6) / 8;
		await network.send("Network.emulateNetworkConditions", {
			offline: false,
			latency: line.delay,
			downloadThroughput: bytesPerSecond,
			uploadThroughput: bytesPerSecond,
		});
	}
	return traffic;
}
