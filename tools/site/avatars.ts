import sharp from "sharp";
import { STORE } from "../content";
import { Workshop } from "../content/workshop";
import type { Actor } from "../gallery/stage";

const SIZE = 200;
/** Times the figure's size in battle. */
const ZOOM = 1.45;

interface Portrait {
	/** Who it shows, by their key in the world's lists. */
	of: string;
	/** Colours of the ground, from above. */
	ground: [string, string];
}

/** Pictures for players who have none of their own, by their place on the site. */
export const AVATARS: Record<string, Portrait> = {
	"vx_sdk/avatars/avatar_0.jpg": { of: "badger", ground: ["#E4FBCF", "#9ADF86"] },
	"vx_sdk/avatars/avatar_1.jpg": { of: "mage", ground: ["#FFF0C4", "#FFC25A"] },
	"vx_sdk/avatars/avatar_2.jpg": { of: "fox", ground: ["#D7F1FF", "#84C6F8"] },
	"vx_sdk/avatars/avatar_3.jpg": { of: "owl", ground: ["#F0DEFF", "#BE95F2"] },
	"vx_sdk/avatars/profile_pic.jpg": { of: "wick", ground: ["#D7F1FF", "#84C6F8"] },
};

let sitters: Promise<Actor[]> | null = null;

async function engageSitters(): Promise<Actor[]> {
	const { cast } = await import("../../content/rigs/cast");
	const { engage } = await import("../gallery/stage");
	const keys = Object.values(AVATARS).map((portrait) => portrait.of);
	const workshop = new Workshop(STORE);
	try {
		return await engage(
			cast.filter(({ key }) => keys.includes(key)),
			workshop,
		);
	} finally {
		workshop.close();
	}
}

/** Draws a portrait: the upper part of the figure as it stands in the game. */
export async function avatar(path: string): Promise<Uint8Array> {
	const { of, ground } = AVATARS[path];
	// loaded when needed: most who use the site's tools want no portraits
	const { Stage } = await import("../gallery/stage");
	sitters ??= engageSitters();
	const actor = (await sitters).find(({ member }) => member.key === of);
	if (!actor) throw new Error(`Nobody in the cast is called "${of}"`);
	const stage = new Stage(SIZE, SIZE, 2);
	stage.draw(actor, { clip: "standby", time: 0, x: SIZE * 0.46, y: SIZE * 0.09 - actor.box.y * ZOOM, size: ZOOM });
	const [above, below] = ground;
	const gradient = `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${above}"/><stop offset="1" stop-color="${below}"/></linearGradient>`;
	const back = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${gradient}<rect width="100%" height="100%" fill="url(#g)"/></svg>`;
	return sharp(Buffer.from(back))
		.composite([{ input: await stage.png(2) }])
		.jpeg({ quality: 88 })
		.toBuffer();
}
