/*
 * Hands seven rising owned figures and one growth share to the shared card level builder.
 */
import type { Tables } from "../../src/tables";
import { cardLevelTable } from "./curves/cards";

export default cardLevelTable({ owned: [1.5, 4, 10, 26, 70, 190, 520], growth: 0.25 }) satisfies Tables["gearLevel"];
