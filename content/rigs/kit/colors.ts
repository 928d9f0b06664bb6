/**
 * Colours by name. A value is one colour or the stops of a vertical gradient, lightest first: "#FFE873 #FFA32E@.4 #F4572E".
 * Drawings name them "$cloth"; "$cloth:far" is the same in the shade of a far limb, "$cloth:dark" a line on it,
 * "$cloth:light" a highlight. A value may be another colour's name: { hand: "$skin" }.
 */
export type Palette = Readonly<Record<string, string>>;

const INK = "#3B1F4A";

/** What most figures have in common. */
const COMMON: Palette = {
	ink: INK,
	white: "#FFFFFF",
	skin: "#FFDDBF",
	blush: "#FF8A8A",
	lip: "#8E2440",
	tongue: "#FF7E86",
	eye: "#34183F@.45 #9A4FB0",
	brow: "#B8452A",
	hairShade: "#E8877A",
	gold: "#FFCB3D",
	brass: "#FFE88A #F7B338@.55 #D07A22",
	steel: "#F4FBFF #A9C9F2",
	iron: "#AEBBD6 #6F7FA8",
	wood: "#A8683C",
	timber: "#E8A25C #B4653A",
	leather: "#B0623C",
	cream: "#FFF1D6",
	wax: "#FFF9E6 #F2D3A8",
	bone: "#FFF1D6",
	flame: "#FFE873 #FFA32E@.4 #F4572E",
	glow: "#FFF6C2",
	ruby: "#FF5E6C",
	leaf: "#9BF07A #36B56A",
	stem: "#2E9A5A",
};

/** Towards ink or white, by how much. */
const SHADES: Record<string, readonly [string, number]> = {
	far: [INK, 0.32],
	dark: [INK, 0.5],
	light: ["#FFFFFF", 0.5],
};

/** A colour between two, by how much it is the other. */
export function mix(color: string, other: string, share: number): string {
	const [a, b] = [color, other].map((hex) => Number.parseInt(hex.slice(1), 16));
	const channel = (shift: number) => Math.round(((a >> shift) & 255) * (1 - share) + ((b >> shift) & 255) * share);
	return `#${((channel(16) << 16) | (channel(8) << 8) | channel(0)).toString(16).padStart(6, "0").toUpperCase()}`;
}

/** Puts the colours into a drawing; gradients come back as definitions. */
export function paint(drawing: string, palette: Palette): { drawing: string; gradients: string } {
	const colors = { ...COMMON, ...palette };
	const gradients = new Map<string, string>();
	const painted = drawing.replace(/\$([a-zA-Z]\w*)(?::(\w+))?/g, (token, name: string, shade?: string) => {
		let value = colors[name];
		while (value?.startsWith("$")) {
			const [other, otherShade] = value.slice(1).split(":");
			shade ??= otherShade;
			value = colors[other];
		}
		if (!value || (shade && !SHADES[shade])) throw new Error(`No colour "${token}" in the palette`);
		const stops = value.split(" ").map((stop) => {
			const [color, offset] = stop.split("@");
			return { color: shade ? mix(color, ...SHADES[shade]) : color, offset };
		});
		if (stops.length === 1) return stops[0].color;
		const id = `g-${name}${shade ?? ""}`;
		const marks = stops.map(
			({ color, offset }, i) => `<stop offset="${offset ?? i / (stops.length - 1)}" stop-color="${color}"/>`,
		);
		gradients.set(id, `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${marks.join("")}</linearGradient>`);
		return `url(#${id})`;
	});
	// Renderers take such a fill for black without a word.
	const unnamed = painted.match(/(?:fill|stroke)="(#\w+[ @][^"]*)"/);
	if (unnamed) throw new Error(`Gradients need a name in the palette: "${unnamed[1]}"`);
	return { drawing: painted, gradients: [...gradients.values()].join("") };
}
