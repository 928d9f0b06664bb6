import blades from "./clips/blades";
import brew from "./clips/brew";
import eye from "./clips/eye";
import frenzy from "./clips/frenzy";
import hits from "./clips/hits";
import peal from "./clips/peal";
import plant from "./clips/plant";
import quake from "./clips/quake";
import sky from "./clips/sky";
import snow from "./clips/snow";
import spirit from "./clips/spirit";
import stubs from "./clips/stubs";
import thorns from "./clips/thorns";
import triumph from "./clips/triumph";
import { joined, onPage } from "./kit/effect";

/** All clips that skills and blows share. */
export default joined(
	onPage("blows", hits),
	plant,
	thorns,
	blades,
	peal,
	brew,
	sky,
	quake,
	eye,
	snow,
	stubs,
	frenzy,
	spirit,
	triumph,
);
