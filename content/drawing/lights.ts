/** A four-pointed star, 40 units wide at size 1. */
export function sparkle(x: number, y: number, size: number, fill = "#fff", opacity = 1): string {
	const see = opacity < 1 ? ` opacity="${opacity}"` : "";
	return `<path transform="translate(${x} ${y}) scale(${size})" fill="${fill}"${see} d="M0 -20Q3 -3 20 0Q3 3 0 20Q-3 3 -20 0Q-3 -3 0 -20Z"/>`;
}

/** Beams from a point, as wide as the gaps between them. */
export function rays(x: number, y: number, length: number, count: number, opacity: number, fill = "#fff"): string {
	const point = (turn: number) => {
		const angle = (turn / count) * 2 * Math.PI;
		return `${(x + length * Math.cos(angle)).toFixed(1)} ${(y + length * Math.sin(angle)).toFixed(1)}`;
	};
	const beams = Array.from({ length: count }, (_, i) => `M${x} ${y}L${point(i)}L${point(i + 0.45)}Z`);
	return `<path fill="${fill}" opacity="${opacity}" d="${beams.join("")}"/>`;
}
