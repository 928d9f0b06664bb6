import { INK } from "../../../../../drawing/colors";
import { layered } from "../../../../../drawing/embed";
import { type Stand, standing } from "../../../../../drawing/guests";
import { picture } from "../../../../../drawing/picture";
import { enemies } from "../../../../../rigs/enemies";
import { heroes } from "../../../../../rigs/heroes";
import arena from "../../../Layers/scene101/arena";
import vault from "../../../Layers/scene102/vault";
import forge from "../../../Layers/scene103/forge";
import parade from "../../../Layers/scene104/parade";
import fair from "../../../Layers/scene105/fair";
import hollow from "../../../Layers/scene201/hollow";
import cave from "../house/cave";

const WIDTH = 690;
const HEIGHT = 156;
/** The whole place is drawn, though little of it is seen. */
const ROOM = 480;

interface View {
	/** The layers of the place. */
	readonly place: Readonly<Record<string, string>>;
	/** Where the window begins, on the screen of a fight. */
	readonly left: number;
	readonly top?: number;
	/** Who waits there. */
	readonly guests: string;
}

/** Where everybody's feet are. */
const FLOOR = 146;
/** How much smaller than in a fight everything looks from here. */
const ZOOM = 0.46;

/** What is behind a gate, as one sees it from the road. The title stands on the left, where it is calmer. */
function gate(name: string, { place, left, top = 190, guests }: View): string {
	return picture(
		WIDTH,
		HEIGHT,
		`<clipPath id="window"><rect width="${WIDTH}" height="${HEIGHT}" rx="20"/></clipPath>` +
			'<linearGradient id="g-calm"><stop offset="0" stop-color="#24123A" stop-opacity=".62"/><stop offset="1" stop-color="#24123A" stop-opacity="0"/></linearGradient>' +
			`<g clip-path="url(#window)"><g transform="scale(${ZOOM}) translate(${-left} ${-top})">${layered(place, name)}</g>` +
			`<rect width="430" height="${HEIGHT}" fill="url(#g-calm)"/>${guests}</g>` +
			`<rect x="1.5" y="1.5" width="${WIDTH - 3}" height="${HEIGHT - 3}" rx="18.5" fill="none" stroke="${INK}" stroke-width="3"/>`,
		{ margin: ROOM },
	);
}

const enemy = (name: string, stand: Stand) => standing(enemies[name], name, { y: FLOOR, ...stand });
const hero = (name: string, stand: Stand) => standing(heroes[name], name, { y: FLOOR, ...stand });

export default {
	"gate-gold": gate("vault", { place: vault, left: 0, guests: enemy("piggy", { x: 548, scale: 0.56, turned: true }) }),
	"gate-boss": gate("arena", {
		place: arena,
		left: 0,
		guests: enemy("umbra", { x: 616, scale: 0.36 }) + enemy("snuffer", { x: 492, y: 149, scale: 0.37 }),
	}),
	"gate-king": gate("forge", { place: forge, left: 0, guests: enemy("king", { x: 552, y: 148, scale: 0.38 }) }),
	"gate-cave": gate("hollow", {
		place: hollow,
		left: 0,
		guests:
			`<g transform="translate(486 8) scale(.52)">${layered({ arch: cave["shi1-0"] }, "cave")}</g>` +
			enemy("batkin", { x: 452, y: 88, scale: 0.36, turned: true }) +
			enemy("lampjaw", { x: 430, y: 150, scale: 0.34 }),
	}),
	"gate-parade": gate("parade", {
		place: parade,
		left: 0,
		guests: ["cooper", "belle", "wick"].map((name, i) => hero(name, { x: 420 + i * 96, scale: 0.46 })).join(""),
	}),
	"gate-fair": gate("fair", { place: fair, left: 0, guests: enemy("champion", { x: 548, y: 148, scale: 0.38 }) }),
};
