/*
 * Builds the content and reports on it with the seconds taken, then on the first fight; a
 * ContentError still gets its report, while other errors are thrown on.
 */
import { buildContent, ContentError } from ".";
import { startFiles, weighPictures } from "./firstFight";
import { printFirstFight, printReport } from "./report";

const start = performance.now();
try {
	const content = await buildContent();
	printReport(content, (performance.now() - start) / 1000);
	printFirstFight(weighPictures((await startFiles(content.versions)).fight));
} catch (error) {
	if (!(error instanceof ContentError)) throw error;
	printReport(error.content, (performance.now() - start) / 1000);
	console.error(error.message);
	process.exitCode = 1;
}
