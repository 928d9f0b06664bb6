import { flat, large, line, oval, place, small } from "../kit/shapes";

/** Things on a monster's head, for the drop whose top lies at 104,46. */
export const toppers = {
	wick:
		flat("#6B4436", "M100 48q-3 -14 0 -28h7q-2 14 2 28Z") +
		small("$fire", "M108 -18C108 -6 124 2 123 17C121 32 88 32 87 16C87 4 104 0 108 -18Z"),
};
void large;
void line;
void oval;
void place;
