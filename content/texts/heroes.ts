/*
 * Joins hero names derived from the world with one shortage message.
 */
import { heroes, namesOf, type Texts } from "../world";

export default {
	...namesOf("hero", heroes),
	"Not enough Experience Shard": { en: "You are out of Glow Shards.", zh: "微光碎片用完了。" },
} satisfies Texts;
