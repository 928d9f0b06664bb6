/*
 * Maps the name of each attribute to its sign, a thing that may carry a second one as a mark. The
 * attributes fall into two groups that differ in the page given to onPage, and the export joins
 * them into one table.
 */
import { thing } from "../../../../../../drawing/emblem";
import { onPage } from "../../../../../../drawing/picture";

/** What the main screen trains comes with it. */
const trained = onPage("main", {
	prop_attack: thing("sword"),
	prop_health: thing("heart"),
	prop_recovery: thing("heart", "plus"),
	prop_speed: thing("boot"),
	prop_crit: thing("burst"),
	prop_critdamage: thing("criticalBlow"),
	prop_double: thing("twoSwords"),
	prop_triple: thing("threeSwords"),
});

/**
 * The rest goes to a page of its own, apart from the main screen's. Moving an entry between the
 * groups changes its page, not its name.
 */
const others = onPage("attributes", {
	prop_walk: thing("soles"),
	prop_coins: thing("coin", "plus"),
	prop_skill: thing("flame", "spark"),
	prop_partnerspeed: thing("paw", "bolt"),
	prop_boss: thing("skull", "sword"),
	prop_cooldown: thing("hourglass"),
	prop_blesscoins: thing("coin", "star"),
	prop_blessattack: thing("sword", "star"),
	prop_blessskill: thing("flame", "star"),
	prop_exp: thing("openBook", "star"),
	prop_strike: thing("boxingGlove"),
	prop_mending: thing("plasters"),
	prop_swift: thing("swiftWing"),
	prop_strong: thing("strongArm"),
	prop_partner: thing("paw", "sword"),
	prop_archer: thing("bow"),
	prop_plainattack: thing("plainSword"),
	prop_plainhealth: thing("plainHeart"),
	prop_addedattack: thing("sword", "plus"),
	prop_bosstime: thing("stopwatch", "skull"),
	prop_pickaxe: thing("pickaxe", "bolt"),
	prop_pickaxes: thing("pickaxe", "plus"),
	prop_cubes: thing("waxCube", "plus"),
	prop_research: thing("testTube", "bolt"),
	prop_frenzy: thing("firefly"),
	prop_shield: thing("shield"),
});

/**
 * In a spread the later group wins, so a name that stood in both would silently lose its place on
 * the main page. At present no name does.
 */
export default { ...trained, ...others };
