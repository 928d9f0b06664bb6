import type { TestProject } from "vitest/node";
import { serveBuild, serveNewBuild } from "../site/serveBuild";

declare module "vitest" {
	export interface ProvidedContext {
		/** Address of the game to play, ending with a slash. */
		site: string;
		/** The finished build that is served there. */
		folder: string;
		/** Whether the game carries its driver. */
		driver: boolean;
	}
}

/** Builds and serves the game with its driver; or serves the finished folder that the setting SITE names. */
export default async function serveSite(project: TestProject): Promise<() => Promise<void>> {
	const named = process.env.SITE;
	const server = named ? await serveBuild(named) : await serveNewBuild();
	project.provide("site", server.url);
	project.provide("folder", server.folder);
	project.provide("driver", named !== "dist");
	return server.close;
}
