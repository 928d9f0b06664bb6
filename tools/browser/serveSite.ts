import type { TestProject } from "vitest/node";
import { startDevelopmentServer } from "../site/developmentServer";
import { serveBuild } from "../site/serveBuild";

declare module "vitest" {
	export interface ProvidedContext {
		/** Address of the game to play, ending with a slash. */
		site: string;
	}
}

/** Serves the game from its sources, or the finished folder that the setting SITE names. */
export default async function serveSite(project: TestProject): Promise<() => Promise<void>> {
	const folder = process.env.SITE;
	const server = folder ? await serveBuild(folder) : await startDevelopmentServer({ port: 0 });
	project.provide("site", server.url);
	return server.close;
}
