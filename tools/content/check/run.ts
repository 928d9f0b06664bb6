import readArt from "../jobs/readArt";
import readData from "../jobs/readData";
import readTrees from "../jobs/readTrees";
import { checkTables } from ".";
import { takeInventory } from "./takeInventory";

/** Checks the tables without building anything, and lists what is still to be made. */
const [data, art, trees] = [await readData("content"), await readArt("content"), await readTrees("src")];
const { faults, pending } = checkTables(data.tables, takeInventory(data, art, trees));
for (const what of pending) console.log(`to come: ${what}`);
for (const { at, what } of [...data.faults, ...faults]) console.error(`${at}: ${what}`);
console.log(`${faults.length} faults; ${pending.length} things to come.`);
process.exitCode = faults.length ? 1 : 0;
