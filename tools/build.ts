/*
 * Builds the content, then the site from it; a ContentError prints only its message, and failure
 * sets exit code 1.
 */
import { buildContent, ContentError } from "./content";
import { buildSite } from "./site/build";

const driver = process.argv.includes("--driver");
const folder = driver ? "dist-test" : "dist";
try {
	await buildSite(folder, await buildContent(), { driver });
	console.log(`Built ${folder}/`);
} catch (error) {
	console.error(error instanceof ContentError ? error.message : error);
	process.exitCode = 1;
}
