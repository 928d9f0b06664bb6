/**
 * Gives a class fields with these defaults that report every new value. The class names them with `declare`:
 * `declare fontSize: number; static { watchedFields(Label.prototype, { fontSize: 28 }, (label) => label.invalidate()); }`
 */
export function watchedFields<T extends object, K extends keyof T & string>(
	prototype: T,
	defaults: Pick<T, K>,
	changed: (self: T) => void,
): void {
	for (const name of Object.keys(defaults) as K[]) {
		const hidden = Symbol(name);
		Object.defineProperty(prototype, hidden, { value: defaults[name], writable: true });
		Object.defineProperty(prototype, name, {
			configurable: true,
			get(this: Record<symbol, unknown>) {
				return this[hidden];
			},
			set(this: Record<symbol, unknown>, value: unknown) {
				if (value === this[hidden]) return;
				this[hidden] = value;
				changed(this as T);
			},
		});
	}
}
