/*
 * Holds the one share row, with `share_invitation` as its title.
 */
import type { Tables } from "../../src/tables";

export default { 1: { title: "share_invitation" } } satisfies Tables["share"];
