import { type Texts, toys } from "../world";

/** Toys carry their prefix in the key already. */
export default Object.fromEntries(toys.map(({ key, en, zh }) => [key, { en, zh }])) satisfies Texts;
