import { component } from "../../../engine";
import { IAi } from "./IAi";

/** A house stands where it stands. */
@component("HouseAI")
export class HouseAI extends IAi {}
