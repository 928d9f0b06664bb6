/** Whom a gift is for: the squad, for this parade, or the ring, for good. */
export const SIDE_COLORS = { squad: "#2A8BE0", ring: "#D9821E" } as const;
