import { director, instantiate, type Node, Prefab } from "../../../src/engine";
import { prefab } from "../../../src/engine/prefab";
import { doubleSpeed } from "../../../src/home/rewards/doubleSpeed";
import { UIDoubleSpeed } from "../../../src/home/rewards/UIDoubleSpeed";
import { Alert, AlertView } from "../../../src/ui";
import { filmOffers } from "./filmOffers";
import { type Habit, isOpen, TAP, VISIT } from "./habit";

/** Takes everything that the game gives for a film, one after another, as soon as it is offered. */
export function takingFilms(): Habit {
	agreeToFilms();
	return async () => {
		for (const { opens, find, seconds = VISIT } of filmOffers) {
			const ask = (opens === undefined || isOpen(opens)) && find();
			if (!ask) continue;
			await ask();
			return seconds;
		}
		return 0;
	};
}

/** Keeps the battle at double speed, by its button. */
export function speedingUp(): Habit {
	let button: Node | undefined;
	return () => {
		if (!button) {
			button = instantiate(new Prefab(prefab("Game", "x2", doubleSpeed("x2")).root, "Game"));
			director.find("Canvas")!.addChild(button);
		}
		if (button.getComponent(UIDoubleSpeed)!.doubleActive) return 0;
		button.emit("click");
		return TAP;
	};
}

/** Some films are offered by a question, which nobody sees here. */
function agreeToFilms(): void {
	Alert.open = () => Object.assign(new AlertView(), { confirmAd: (agree?: () => void) => agree?.() });
}
