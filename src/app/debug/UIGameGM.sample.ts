import "./UIGameGM";

/** The panel needs no data. */
export function fill(): void {}
