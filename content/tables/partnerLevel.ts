/*
 * Hands the partners' owned values and growth to the shared card curve.
 */
import type { Tables } from "../../src/tables";
import { cardLevelTable } from "./curves/cards";

export default cardLevelTable({ owned: [1.5, 4, 10, 25, 60, 150, 400], growth: 0.25 }) satisfies Tables["partnerLevel"];
