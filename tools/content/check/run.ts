import check from "../jobs/checkTables";
import readArt from "../jobs/readArt";
import readData from "../jobs/readData";
import readTrees from "../jobs/readTrees";

/** Checks the tables without building anything, and lists what is still to be made. */
const { faults, pending } = await check({
	art: await readArt("content"),
	data: await readData("content"),
	trees: await readTrees("src"),
});
for (const what of pending) console.log(`to come: ${what}`);
for (const { at, what } of faults) console.error(`${at}: ${what}`);
console.log(`${faults.length} faults; ${pending.length} things to come.`);
process.exitCode = faults.length ? 1 : 0;
