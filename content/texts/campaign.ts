/*
 * Passes the world's moods on as texts, in a shallow copy.
 */
import { moods, type Texts } from "../world";

export default { ...moods } satisfies Texts;
