import { flat, large, line, small, star } from "../kit/shapes";

/** Hats for the head at 128,106; their brims lie around 66. */
export const hats = {
	witch:
		large(
			"$hat",
			"M78 70C84 40 96 10 124 -12C138 -24 164 -24 182 -8C188 0 182 8 174 6C162 2 154 6 154 14C160 32 170 46 176 66C150 88 100 90 78 70Z",
		) +
		small("$gold", "M76 60C104 78 148 76 175 56l4 14C150 92 100 92 74 74Z") +
		large("$brim", "M46 84C40 72 56 66 72 68C104 86 152 84 180 64C198 58 212 66 206 78C180 106 84 114 46 84Z") +
		small("#FFF3B0", star(118, 50, 20, 10)),
};
void flat;
void line;
