/*
 * Plays a single page in this process: one start message in, its end sent back, then exit.
 */
import type { PageStart } from "./pages";
import { RandomPlayer } from "./RandomPlayer";

process.once("message", (start: PageStart) => {
	new RandomPlayer(start).play().then(
		(end) => process.send!(end, () => process.exit(0)),
		(error) => {
			// Exiting without a message makes the parent's promise reject.
			console.error(error);
			process.exit(1);
		},
	);
});
