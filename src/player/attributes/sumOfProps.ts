import type { PROP_TYPE } from "../../core";

/** What these add to each attribute, in the order in which they came. */
export function sumOfProps(
	props: Iterable<{ readonly propId: PROP_TYPE; readonly value: number | string }>,
): Map<PROP_TYPE, number> {
	const sums = new Map<PROP_TYPE, number>();
	for (const { propId, value } of props) sums.set(propId, (sums.get(propId) ?? 0) + Number(value));
	return sums;
}
