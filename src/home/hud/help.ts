/*
 * Offers the idle chest as a help that counts 1 while it is full and 0 otherwise.
 */
import { WAYS } from "../../core";
import { helps, PRESENT } from "../../player";
import { isIdleChestFull } from "./startPopups";

helps.idleChest = {
	count: () => Number(isIdleChestFull()),
	worth: () => PRESENT,
	way: () => WAYS.emptyIdleChest,
};
