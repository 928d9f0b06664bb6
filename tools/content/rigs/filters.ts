const INK = "#3B1F4A";

/** Volume: a tinted shade on the side away from the light, a pale rim towards it. */
export function volume(
	id: string,
	shade: readonly [number, number],
	rim: readonly [number, number],
	side: 1 | -1 = 1,
	tint = ".88 0 0 0 0 0 .66 0 0 0 0 0 .8 0 .02",
): string {
	return `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
<feOffset in="SourceAlpha" dx="${-shade[0] * side}" dy="${-shade[1]}" result="lit"/>
<feColorMatrix in="SourceGraphic" values="${tint} 0 0 0 1 0"/>
<feComposite in2="lit" operator="out" result="shade"/>
<feOffset in="SourceAlpha" dx="${rim[0] * side}" dy="${rim[1]}" result="core"/>
<feColorMatrix in="SourceGraphic" values=".5 0 0 0 .5 0 .5 0 0 .5 0 0 .5 0 .48 0 0 0 1 0"/>
<feComposite in2="core" operator="out" result="rim"/>
<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="rim"/></feMerge></filter>`;
}

/** An even line around a whole part: its outline blurred, then cut off sharply. `room` is what it may fill around the part. */
export function outline(id: string, width: number, room: Room): string {
	const blur = width * 0.7;
	const region = `x="${-room.x}" y="${-room.y}" width="${1 + 2 * room.x}" height="${1 + 2 * room.y}"`;
	return `<filter id="${id}" ${region} color-interpolation-filters="sRGB">
<feGaussianBlur in="SourceAlpha" stdDeviation="${blur}"/>
<feComponentTransfer result="fat"><feFuncA type="linear" slope="${10 * blur}" intercept="${0.5 - 0.764 * blur}"/></feComponentTransfer>
<feFlood flood-color="${INK}"/><feComposite in2="fat" operator="in" result="line"/>
<feMerge><feMergeNode in="line"/><feMergeNode in="SourceGraphic"/></feMerge></filter>`;
}

/** Shares of a part's own width and height. */
interface Room {
	readonly x: number;
	readonly y: number;
}

/** Units that the line and its blur need around a part. */
const LINE_ROOM = 13;

interface Look {
	/** The side from which the light falls. */
	readonly light: "left" | "right";
	/** Width of the line around the part, class "edge"; 0 for none. */
	readonly line: number;
	/** Size of the part. A filter whose region leaves the picture would cut the part off. */
	readonly width: number;
	readonly height: number;
}

/** Light, shade and line for a drawing. Class "ink" puts a line around something inside a part. */
export function filters({ light, line, width, height }: Look): string {
	const side = light === "left" ? 1 : -1;
	return [
		"<style>.c1{filter:url(#c1)}.c2{filter:url(#c2)}.c3{filter:url(#c3)}.ink{filter:url(#ink)}.edge{filter:url(#edge)}</style>",
		volume("c1", [3, 4], [1.8, 2.4], side),
		volume("c2", [6, 8], [2.6, 3.4], side),
		volume("c3", [11, 15], [4, 5], side),
		outline("ink", 4.2, { x: 0.4, y: 0.4 }),
		line ? outline("edge", line, { x: LINE_ROOM / width, y: LINE_ROOM / height }) : "",
	].join("");
}
