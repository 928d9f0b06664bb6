import { buildContent } from ".";
import { printReport } from "./report";

const start = performance.now();
const content = await buildContent();
printReport(content, (performance.now() - start) / 1000);
