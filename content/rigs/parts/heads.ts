import { flat, large, line, oval, small } from "../kit/shapes";

/** A lantern with a face behind its glass. */
export const lanternHead =
	small("$gold", "M128 -2a15 15 0 1 1 -.1 0ZM128 7a7 7 0 1 0 .1 0Z") +
	large("$flame", "M78 64H180C192 90 192 126 182 150H76C66 126 66 90 78 64Z") +
	flat("#FFF3B8", oval(142, 116, 40, 34), 0.85) +
	large("$plate", "M56 68C64 44 96 28 128 28C162 28 192 44 200 68C172 80 84 80 56 68Z") +
	line("$plate:dark", 4, "M104 34C96 44 92 56 92 70M154 34C162 44 166 56 166 70", 0.35) +
	small(
		"$plate",
		"M72 72L84 74L80 146L68 146C62 122 64 94 72 72ZM184 72L176 74L180 146L188 146C196 122 194 94 184 72Z",
	) +
	small("$plate", "M62 142C96 152 160 152 194 142L196 156C160 168 96 168 60 156Z");
