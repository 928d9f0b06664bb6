import type { Part } from "../kit/figure";
import { flat, large, line, oval, puff, small, star } from "../kit/shapes";

// Things that only one character has.

export const onHand = (name: string, drawing: string): Part => ({ name, on: "armF", pivot: [84, 201], drawing });

export const drum: Part = {
	name: "drum",
	on: "body",
	pivot: [128, 180],
	loose: 0.3,
	drawing:
		line("$belt", 7, "M98 158L112 178M152 158L146 178") +
		large("$cloth", "M88 182C100 190 156 190 168 182L166 214C152 222 104 222 90 214Z") +
		line("$gold", 4, "M94 190L106 214L118 192L130 216L142 192L152 214L162 190") +
		small("$cream", "M86 180C88 168 168 168 170 180C168 192 88 192 86 180Z"),
};

export const goggles =
	small("$brass", "M110 117a18 20 0 1 0 36 0a18 20 0 1 0 -36 0ZM147 117a17 20 0 1 0 34 0a17 20 0 1 0 -34 0Z") +
	flat("#DFF6FF", oval(128, 117, 13, 16)) +
	flat("#DFF6FF", oval(164, 117, 12.5, 16));

export const kiteShield: Part = onHand(
	"shield",
	large("$shield", "M62 158C78 164 100 162 112 156C118 184 108 214 86 230C66 216 56 188 62 158Z") +
		small("$gold", star(87, 188, 17, 9)),
);

/** Two wings of a moth on one side, with their eyes. */
export const mothWings = (fill: string) =>
	large(fill, "M122 172C88 160 50 96 -2 74C-26 70 -24 108 -8 128C6 148 40 172 122 172Z") +
	large(fill, "M122 168C90 158 34 156 12 176C-2 196 18 226 48 224C86 218 112 196 122 168Z") +
	small("#FFE9A0", oval(18, 112, 15)) +
	flat("#C77BE8", oval(18, 112, 7)) +
	small("#FFE9A0", oval(42, 198, 9));

export const spectacles =
	line(
		"$gold",
		5,
		"M98 108a20 21 0 1 0 40 0a20 21 0 1 0 -40 0ZM146 106a18 20 0 1 0 36 0a18 20 0 1 0 -36 0ZM138 106H146",
	) + line("$gold", 4, "M98 106L84 100");

export const castle =
	small("$iron", "M72 44L126 30C134 28 138 44 130 48L78 62Z") +
	large("$stone", "M34 196L40 96H152L158 196C150 208 42 208 34 196Z") +
	large("$stone", "M30 104V68H52V80H68V68H88V80H104V68H124V80H140V68H162V104C150 112 42 112 30 104Z") +
	line("$stone:dark", 4, "M56 124H72M104 120H122M48 146H62M128 150H142M60 182H76M116 184H132", 0.4) +
	flat("#5A3F6E", "M82 202V160C82 142 112 142 112 160V202Z") +
	small("$cloth", "M94 70L92 22L128 12L126 32L98 40L99 70Z");

export const jarHat =
	large("$jar", "M78 56L84 4H158L166 50C150 66 96 70 78 56Z") +
	small("#E8605A", "M78 4C76 -10 166 -10 164 4C158 16 84 16 78 4Z") +
	small(
		"$honey",
		"M72 54C70 36 92 40 120 40C150 40 172 30 174 46C176 62 168 78 160 74C156 70 156 62 150 62C144 64 146 86 136 86C126 86 130 66 122 66C114 66 116 78 108 78C100 78 102 68 94 68C84 70 74 68 72 54Z",
	);

export const antler = (side: 1 | -1, x: number) =>
	`<g transform="translate(${x} 52) scale(${side} 1)">${
		small(
			"$timber",
			"M-6 6C-10 -14 -6 -30 4 -44C-2 -52 -6 -60 -4 -72C4 -74 8 -66 12 -56C20 -64 24 -74 24 -88C34 -90 38 -78 34 -64C44 -66 54 -72 58 -80C68 -76 62 -60 48 -54C30 -44 16 -30 8 6Z",
		) +
		[
			[-4, -74],
			[26, -92],
			[62, -76],
			[22, -48],
		]
			.map(([fx, fy]) => small("$blossom", puff(fx, fy, 9, 9, 5, 1.3)) + flat("$gold", oval(fx, fy, 4)))
			.join("")
	}</g>`;
