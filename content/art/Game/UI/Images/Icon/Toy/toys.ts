/*
 * Pairs each toy with a ready drawing. The name passed to thing alone decides what is shown; the
 * key is only the name under which the picture is exported.
 */
import { thing } from "../../../../../../drawing/emblem";

export default {
	toy_wick: thing("woodenSword"),
	toy_nettle: thing("noddingFlower"),
	toy_tam: thing("drum"),
	toy_thistle: thing("ragHedgehog"),
	toy_cooper: thing("littleBarrel"),
	toy_swan: thing("bathSwan"),
	toy_belle: thing("musicBox"),
	toy_pestle: thing("bubblePipe"),
	toy_stella: thing("starMobile"),
	toy_flint: thing("tinTrain"),
	toy_puddle: thing("paperBoat"),
	toy_lantern: thing("toyKnight"),
	toy_wisp: thing("bedsheetGhost"),
	toy_ember: thing("queenOfCards"),
	toy_luna: thing("mothKite"),
	toy_dawn: thing("sunTop"),
};
