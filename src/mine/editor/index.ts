/** The editor of the mine's layouts. Nothing in the game needs it: developers load it on demand. */
export { UIMineEditSpItem, UIMineEditTileItem } from "./pickers";
export { UIMineTileEdit } from "./UIMineTileEdit";
