/** Whom a gift is for: the squad, for this parade, or the ring, for good. To be read on dark ground. */
export const SIDE_COLORS = { squad: "#01B4FF", ring: "#FFCA59" } as const;
