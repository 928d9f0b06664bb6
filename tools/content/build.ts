import { buildContent, ContentError } from ".";
import { weighFirstFight } from "./firstFight";
import { printFirstFight, printReport } from "./report";

const start = performance.now();
try {
	printReport(await buildContent(), (performance.now() - start) / 1000);
	printFirstFight(await weighFirstFight());
} catch (error) {
	if (!(error instanceof ContentError)) throw error;
	printReport(error.content, (performance.now() - start) / 1000);
	console.error(error.message);
	process.exitCode = 1;
}
