/*
 * Builds the popup shown after a defeat: a message on top and four rows of advice, each with an
 * icon, a text and a button. UIGameLost gets them by path and decides on opening which row stands
 * out and which buttons are shut.
 */
import { LanguageLabel, UIPrefabs } from "../../../core";
import { Button, Label, Sprite } from "../../../engine";
import { at, type NodeSource, prefab, use } from "../../../engine/prefab";
import { button, closeButton, gamePicture, kitFrame, popup, row, sentence } from "../../../ui/kit";
import { UIGameLost } from "./UIGameLost";

const WIDTH = 640;
const HEIGHT = 650;
const ROW = { width: 560, height: 104 };
const FIRST_ROW = 122;
/**
 * From one row's middle to the next, so 116 − 104 = 12 remain between them; the rows lie at 122,
 * 6, −110 and −226.
 */
const GAP = 116;

interface Advice {
	/** The row's text, and the name of its icon. */
	readonly lang: string;
	readonly icon: string;
}

/**
 * The order is a contract: UIGameLost finds its doors and acts by the same index.
 */
const advices: readonly Advice[] = [
	{ lang: "lost_train", icon: "sword" },
	{ lang: "lost_shop", icon: "shop" },
	{ lang: "lost_bless", icon: "star" },
	{ lang: "lost_gate", icon: "gate" },
];

function adviceRow({ lang, icon }: Advice, index: number): NodeSource {
	return row(`advice${index}`, { ...ROW, y: FIRST_ROW - index * GAP }, [
		gamePicture("icon", `UI/Images/Battle/advice-${icon}`, { x: -228, y: 3 }),
		sentence("text", { lang, x: -178, y: 4, align: "left", box: [290, 70], size: 27 }),
		button("go", { lang: "lost_go", color: "blue", size: "small", width: 140, x: 196, y: 4 }),
	]);
}

/**
 * The faces are picked by position too: the plain one before the best row's, and the blue pair at
 * 0 and 1 before the green pair at 2 and 3.
 */
export default prefab(
	"Game",
	UIPrefabs.GameLost.url,
	popup(
		"UIGameLost",
		{ width: WIDTH, height: HEIGHT, title: "lost_title", cross: closeButton("close") },
		[
			use(UIGameLost, {
				btnGo: at("panel/advice0/go", Button),
				btnGo1: at("panel/advice1/go", Button),
				btnGo2: at("panel/advice2/go", Button),
				btnGo3: at("panel/advice3/go", Button),
				btnClose: at("panel/close", Button),
				message: at("panel/message", Label),
				firstRow: at("panel/advice0/text", LanguageLabel),
				rows: advices.map((_, index) => at(`panel/advice${index}`, Sprite)),
				faces: [kitFrame("row"), kitFrame("row-own")],
				buttonFaces: ["blue", "blue-pressed", "green", "green-pressed"].map((face) => kitFrame(`button-${face}`)),
			}),
		],
		[sentence("message", { y: 218, wrap: 540 }), ...advices.map(adviceRow)],
	),
);
