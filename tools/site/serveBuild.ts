import { rm } from "node:fs/promises";
import { preview } from "vite";
import { buildSite } from "./build";
import { soundContent } from "./soundContent";

export interface RunningServer {
	/** Address of the outer page, ending with a slash. */
	url: string;
	close(): Promise<void>;
}

export interface ServedBuild extends RunningServer {
	folder: string;
}

/** Serves a finished build below a path of its own, as a web server with other sites would. */
export async function serveBuild(folder: string): Promise<ServedBuild> {
	const server = await preview({
		configFile: false,
		appType: "mpa",
		base: "/games/tumblewick/",
		build: { outDir: folder },
		preview: { port: 0 },
	});
	return { url: server.resolvedUrls?.local[0] ?? "", folder, close: () => server.close() };
}

/** Builds the game as it stands, with its driver, and serves it until closed. */
export async function serveNewBuild(): Promise<ServedBuild> {
	const folder = `.cache/sites/${process.pid}`;
	await buildSite(folder, await soundContent(), { driver: true });
	const server = await serveBuild(folder);
	return {
		...server,
		async close() {
			await server.close();
			await rm(folder, { recursive: true });
		},
	};
}
