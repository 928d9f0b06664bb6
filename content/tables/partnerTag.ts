/*
 * Gives each partner tag a row under its id, holding only its name.
 */
import type { Tables } from "../../src/tables";
import { nameId, partnerTags } from "../world";

export default Object.fromEntries(
	partnerTags.map((tag) => [tag.id, { name: nameId("tag", tag) }]),
) satisfies Tables["partnerTag"];
