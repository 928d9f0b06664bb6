/** What flies through a fight. Rows of the table "bullet" are made from these; prefabs carry the `picture` name. */
export interface BulletEntry {
	readonly id: number;
	/** Who or what sends it. */
	readonly key: string;
	/** Name of its prefab and its drawing; several bullets may share one. */
	readonly picture: string;
	/** What one sees, drawn flying to the right; the same for all that share a picture. */
	readonly look: string;
}

const pictures = {
	slash: "crescent of orange sparks, left by a swung sword",
	drop: "fat blue water drop with a highlight",
	drumstick: "wooden drumstick, spinning",
	thorn: "green thorn, pointed, with a tiny leaf",
	hatchet: "hatchet with a red handle, spinning",
	feather: "white feather like a dart",
	chime: "three golden arcs of sound, one behind the other",
	flask: "round green flask with a cork, tumbling",
	star: "yellow five-pointed star with a short tail",
	coal: "glowing lump of coal, cracks of orange",
	glow: "ball of warm lantern light with a soft halo",
	wisp: "pale blue flame with two dark eyes",
	fireball: "round red fireball with a tail of flames",
	moondisk: "silver disk with a crescent cut into it",
	ray: "short golden beam, white in the middle",
	acorn: "brown acorn with its cap",
	pebble: "grey pebble",
	match: "burning match, head first",
	bubble: "soap bubble with a rainbow edge",
	boomerang: "orange boomerang, spinning",
	cannonball: "black iron ball with a highlight",
	bun: "steaming bun with a cross on top",
	quill: "brown quill pen with an ink drop at its tip",
	arrow: "arrow with green feathers",
	leaf: "curled green leaf, edge first",
	fork: "silver fork, prongs first",
	bee: "angry little bee",
	waxball: "cream wax ball, dripping",
	gust: "turquoise swirl of wind",
	dust: "puff of pale purple moth dust",
	spore: "red spore with a dotted cap",
	candle: "lit white candle, tumbling",
	ember: "drop of glowing orange wax",
	smoke: "grey smoke ring",
	darkstar: "midnight-blue star with a violet edge",
	spark: "white-hot spark with an orange tail",
	beam: "long beam of lantern light, fading at its end",
	crownfire: "red fireball that wears a small gold crown",
	crescent: "crescent of silver dust",
	sunrise: "half sun with rays, pink to gold",
	matcharrow: "long match as an arrow, its head on fire",
	lampflame: "violet flame in the shape of a little genie",
	sunlance: "golden spear of sunlight",
	comet: "round blue comet with a long white tail",
	phoenix: "phoenix of flame, wings spread",
} as const;

type Picture = keyof typeof pictures;

function bullet(id: number, key: string, picture: Picture): BulletEntry {
	return { id, key, picture, look: pictures[picture] };
}

export const bullets: readonly BulletEntry[] = [
	// thrown in ordinary attacks by heroes, partners and enemies
	bullet(1, "slash", "slash"),
	bullet(2, "drop", "drop"),
	bullet(3, "drumstick", "drumstick"),
	bullet(4, "thorn", "thorn"),
	bullet(5, "hatchet", "hatchet"),
	bullet(6, "feather", "feather"),
	bullet(7, "chime", "chime"),
	bullet(8, "flask", "flask"),
	bullet(9, "star", "star"),
	bullet(10, "coal", "coal"),
	bullet(11, "glow", "glow"),
	bullet(12, "wisp", "wisp"),
	bullet(13, "fireball", "fireball"),
	bullet(14, "moondisk", "moondisk"),
	bullet(15, "ray", "ray"),
	bullet(16, "acorn", "acorn"),
	bullet(17, "pebble", "pebble"),
	bullet(18, "match", "match"),
	bullet(19, "bubble", "bubble"),
	bullet(20, "boomerang", "boomerang"),
	bullet(21, "cannonball", "cannonball"),
	bullet(22, "bun", "bun"),
	bullet(23, "quill", "quill"),
	bullet(24, "arrow", "arrow"),
	bullet(25, "leaf", "leaf"),
	bullet(26, "fork", "fork"),
	bullet(27, "bee", "bee"),
	bullet(28, "waxball", "waxball"),
	bullet(29, "gust", "gust"),
	bullet(30, "dust", "dust"),
	bullet(31, "spore", "spore"),
	bullet(32, "candle", "candle"),
	bullet(33, "ember", "ember"),
	bullet(34, "smoke", "smoke"),
	bullet(35, "darkstar", "darkstar"),
	// sent by skills, whose keys they carry
	bullet(101, "sparkburst", "spark"),
	bullet(102, "hotcoals", "coal"),
	bullet(103, "downpour", "drop"),
	bullet(104, "beacon", "beam"),
	bullet(105, "willowisp", "wisp"),
	bullet(106, "royalfire", "crownfire"),
	bullet(107, "moondust", "crescent"),
	bullet(108, "daybreak", "sunrise"),
	bullet(121, "candledrop", "candle"),
	bullet(122, "pebbles", "pebble"),
	bullet(123, "arrows", "matcharrow"),
	bullet(124, "spirit", "lampflame"),
	bullet(125, "sunlance", "sunlance"),
	bullet(126, "comets", "comet"),
	bullet(127, "phoenix", "phoenix"),
];

/** What each fighter throws, by the fighter's key; those not listed here strike with what they hold. */
const shots: Readonly<Record<string, string>> = {
	// heroes
	wick: "slash",
	nettle: "drop",
	tam: "drumstick",
	thistle: "thorn",
	cooper: "hatchet",
	swan: "feather",
	belle: "chime",
	pestle: "flask",
	stella: "star",
	flint: "coal",
	puddle: "drop",
	lantern: "glow",
	wisp: "wisp",
	ember: "fireball",
	luna: "moondisk",
	dawn: "ray",
	// partners
	badger: "acorn",
	sparrow: "pebble",
	stub: "match",
	mage: "star",
	hedgehog: "thorn",
	frog: "bubble",
	rabbit: "boomerang",
	snail: "cannonball",
	baker: "bun",
	owl: "quill",
	fox: "arrow",
	mole: "pebble",
	stag: "leaf",
	jelly: "glow",
	tinker: "fork",
	bear: "bee",
	heron: "drop",
	golem: "waxball",
	dragonfly: "gust",
	salamander: "fireball",
	moonhare: "moondisk",
	// enemies
	mothling: "dust",
	puffcap: "spore",
	crowkin: "candle",
	hoodling: "pebble",
	emberdrip: "ember",
	ashmonk: "smoke",
	starbane: "darkstar",
};

/** The id of a bullet by its key. */
function bulletId(key: string): number {
	const entry = bullets.find((one) => one.key === key);
	if (!entry) throw new Error(`There is no bullet "${key}".`);
	return entry.id;
}

/** The bullet that a hero, partner or enemy throws; 0 for those that strike. */
export function shotOf({ key }: { readonly key: string }): number {
	return shots[key] ? bulletId(shots[key]) : 0;
}
