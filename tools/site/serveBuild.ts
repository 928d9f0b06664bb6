import { preview } from "vite";
import type { RunningServer } from "./developmentServer";

/** Serves a finished build below a path of its own, as a web server with other sites would. */
export async function serveBuild(folder: string): Promise<RunningServer> {
	const server = await preview({
		configFile: false,
		appType: "mpa",
		base: "/games/tumblewick/",
		build: { outDir: folder },
		preview: { port: 0 },
	});
	return { url: server.resolvedUrls?.local[0] ?? "", close: () => server.close() };
}
