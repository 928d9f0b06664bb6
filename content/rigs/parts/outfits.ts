import { flat, large, line, oval, small } from "../kit/shapes";

const chinShade = flat("#7A4BC0", "M98 160C112 178 142 178 152 160L146 146H104Z", 0.28);

/** What people wear between neck and knees, in place of Wick's tunic. */
export const outfits = {
	/** An apron with a pocket over a shirt. */
	apron:
		large("$shirt", "M104 148C94 166 88 188 86 206C108 216 144 216 164 206C162 188 154 166 146 148Z") +
		chinShade +
		small(
			"$apron",
			"M106 168C122 176 138 176 150 168C156 182 160 196 161 207C144 216 110 216 92 208C94 196 100 180 106 168Z",
		) +
		line("$apron:dark", 3.5, "M116 190C126 194 138 194 146 190V200C138 204 126 204 116 200Z", 0.5),

	/** A dress down to the boots, with a hem. */
	dress:
		large("$dress", "M106 148C98 170 82 196 74 214C100 228 152 228 178 214C170 196 154 170 146 148Z") +
		chinShade +
		small("$hem", "M78 206C104 218 148 218 174 206L180 216C152 232 98 232 72 216Z") +
		small("$belt", "M98 176C114 186 138 186 154 176L157 186C138 197 112 197 95 186Z"),

	/** Breastplate and skirt of plates. */
	armor:
		large("$plate", "M100 150C90 166 88 182 90 194C110 204 142 204 160 194C160 182 156 166 150 150Z") +
		chinShade +
		line("$plate:dark", 4, "M126 170V198", 0.35) +
		small("$trim", "M90 186C112 198 140 198 160 186L164 198C142 210 108 210 86 198Z") +
		small("$plate", "M86 196C108 206 142 206 164 196L168 210C150 216 138 214 126 218C114 214 100 216 82 210Z") +
		small("$gold", oval(126, 193, 8)),

	/** Buttoned to the knees, open at the front. */
	coat:
		large(
			"$coat",
			"M104 148C92 168 80 192 76 214C94 222 112 220 122 212L130 212C142 220 160 222 176 214C170 192 156 168 146 148Z",
		) +
		chinShade +
		line("$coat:dark", 4, "M126 172V210", 0.45) +
		small("$gold", oval(116, 180, 4.5)) +
		small("$gold", oval(116, 194, 4.5)) +
		small(
			"$trim",
			"M76 208C94 217 112 214 122 206V214C112 223 92 224 74 216ZM130 206C142 214 160 217 174 208L178 216C160 224 142 223 130 214Z",
		),

	/** A cloak in rags, for those without legs. */
	rags:
		large(
			"$rags",
			"M104 146C90 164 78 190 70 212L84 206L88 224L104 210L116 230L128 212L142 228L152 208L168 220L170 204L184 208C176 186 160 162 148 146Z",
		) +
		chinShade +
		line("$rags:dark", 4, "M108 180C104 190 100 198 98 204M144 180C148 188 152 196 154 202", 0.4),

	/** A scarf of thorns. */
	thorns: small(
		"$collar",
		"M88 150L78 136L98 142L104 128L116 140L128 126L138 140L152 128L154 142L174 136L166 152C172 166 158 174 127 174C98 174 82 166 88 150Z",
	),

	ruff: small(
		"$collar",
		"M84 152C76 140 92 134 100 140C106 130 122 132 126 138C132 130 146 132 152 140C162 134 176 142 168 152C178 162 164 174 154 168C148 178 132 178 126 171C118 178 104 178 98 168C86 174 74 162 84 152Z",
	),
	gorget: small("$trim", "M86 152C98 140 154 140 167 152C170 166 156 174 127 174C98 174 84 166 86 152Z"),
};
