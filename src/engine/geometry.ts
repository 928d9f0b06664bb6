export interface Vec2 {
	x: number;
	y: number;
}

export interface Size {
	width: number;
	height: number;
}

/** y points up; x and y are the lower left corner. */
export interface Rect extends Vec2, Size {}

export function rectContains(rect: Rect, point: Vec2): boolean {
	return point.x >= rect.x && point.x <= rect.x + rect.width && point.y >= rect.y && point.y <= rect.y + rect.height;
}

export function rectsMeet(a: Rect, b: Rect): boolean {
	return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}
