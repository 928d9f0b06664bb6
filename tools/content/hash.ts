import { createHash } from "node:crypto";

/** A short text that changes with its content. */
export function hashOf(...content: (string | Uint8Array)[]): string {
	const hash = createHash("sha256");
	for (const part of content) hash.update(part).update("\0");
	return hash.digest("hex").slice(0, 16);
}
