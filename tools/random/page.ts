import type { PageStart } from "./pages";
import { RandomPlayer } from "./RandomPlayer";

process.once("message", async (start: PageStart) => {
	const end = await new RandomPlayer(start).play();
	process.send!(end, () => process.exit(0));
});
