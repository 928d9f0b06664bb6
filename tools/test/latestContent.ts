import type { TestProject } from "vitest/node";
import { soundContent } from "../site/soundContent";

/** Tests play with what the sources say now; those that are watched, with what they say after each change. */
export default async function buildLatestContent(project: TestProject): Promise<void> {
	if (!project.isRootProject()) return; // the others inherit this, and once is enough
	await soundContent();
	project.onTestsRerun(async () => void (await soundContent()));
}
