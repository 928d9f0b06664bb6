import { emblem, flatIcon, iconOf, sword } from "../../../../../../drawing/emblem";
import { ICONS } from "../../../../../../drawing/icons";
import { onPage, picture } from "../../../../../../drawing/picture";

const ours = (name: keyof typeof ICONS, mark?: string) =>
	picture(
		64,
		64,
		`<g class="ink">${ICONS[name]}</g>${mark ? `<g class="ink">${flatIcon(mark, { x: 32, y: 32, size: 34 })}</g>` : ""}`,
	);

/** What the main screen trains comes with it. */
const trained = onPage("main", {
	prop_attack: ours("sword"),
	prop_health: ours("heart"),
	prop_recovery: iconOf("mending-heart"),
	prop_speed: ours("boot"),
	prop_crit: ours("burst"),
	prop_critdamage: iconOf("collision", { with: "flexed-biceps" }),
	prop_double: emblem(flatIcon("dagger", { x: -6, y: 4, size: 56 }), flatIcon("dagger", { x: 14, y: 4, size: 56 })),
	prop_triple: emblem(
		flatIcon("dagger", { x: -14, y: 8, size: 50 }),
		flatIcon("dagger", { x: 24, y: 8, size: 50 }),
		flatIcon("dagger", { x: 4, y: -2, size: 56 }),
	),
});

const others = onPage("attributes", {
	prop_walk: iconOf("footprints"),
	prop_coins: ours("coin", "plus"),
	prop_skill: ours("flame", "sparkles"),
	prop_partnerspeed: ours("paw", "high-voltage"),
	prop_boss: ours("skull", "dagger"),
	prop_cooldown: iconOf("hourglass-not-done"),
	prop_blesscoins: ours("coin", "glowing-star"),
	prop_blessattack: ours("sword", "glowing-star"),
	prop_blessskill: ours("flame", "glowing-star"),
	prop_exp: iconOf("open-book", { with: "glowing-star" }),
	prop_strike: iconOf("oncoming-fist"),
	prop_mending: iconOf("adhesive-bandage"),
	prop_swift: iconOf("wing"),
	prop_strong: iconOf("flexed-biceps"),
	prop_partner: ours("paw", "dagger"),
	prop_archer: iconOf("bow-and-arrow"),
	prop_plainattack: sword("#D9ECFF", "#8DB5EA", "#C9DCF5"),
	prop_plainhealth: iconOf("anatomical-heart"),
	prop_addedattack: ours("sword", "plus"),
	prop_bosstime: iconOf("stopwatch", { with: "skull" }),
	prop_pickaxe: iconOf("pick", { with: "high-voltage" }),
	prop_pickaxes: iconOf("pick", { with: "plus" }),
	prop_cubes: iconOf("honey-pot", { with: "plus" }),
	prop_research: iconOf("test-tube", { with: "high-voltage" }),
	prop_frenzy: iconOf("honeybee"),
	prop_shield: ours("shield"),
});

export default { ...trained, ...others };
