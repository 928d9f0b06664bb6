/*
 * Starts the development server on the port that PORT names, and exits with 1 if that fails.
 */
import { startDevelopmentServer } from "./site/developmentServer";

/**
 * An empty PORT counts as unset, but "0" gets through to the range check and is refused.
 */
const port = process.env.PORT ? Number(process.env.PORT) : undefined;
if (port !== undefined && !(Number.isInteger(port) && port > 0 && port < 65536)) {
	console.error(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);
	process.exit(1);
}

try {
	const { url } = await startDevelopmentServer({ port });
	console.log(`\nTumblewick runs at ${url}\nA change in content/ or src/ shows there at once. Ctrl+C ends it.`);
} catch (error) {
	console.error(error instanceof Error ? error.message : error);
	process.exit(1);
}
