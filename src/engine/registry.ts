import type { Component } from "./component";
import { reportMissing } from "./services";

export type ComponentClass<T extends Component = Component> = new () => T;
/** Also abstract classes: good for finding, not for adding. */
export type ComponentKind<T extends Component = Component> = abstract new (...args: any[]) => T;

const classes = new Map<string, ComponentClass>();
const names = new Map<ComponentKind, string>();

/** Registers a component class under a name that survives minification. Higher execution orders update later. */
export function component(name: string, options: { executionOrder?: number } = {}) {
	return <T extends ComponentClass>(kind: T): void => {
		classes.set(name, kind);
		names.set(kind, name);
		if (options.executionOrder !== undefined) kind.prototype.executionOrder = options.executionOrder;
	};
}

export function componentClass(name: string): ComponentClass | null {
	return classes.get(name) ?? null;
}

/** Every class that has a name. */
export function componentClasses(): Iterable<ComponentClass> {
	return classes.values();
}

export function componentName(kind: ComponentKind): string {
	return names.get(kind) ?? kind.name;
}

/** The class that is meant; an unknown name is logged and gives null. */
export function resolveClass<K extends ComponentKind>(kind: K | string): K | ComponentClass | null {
	if (typeof kind !== "string") return kind;
	const found = componentClass(kind);
	if (!found) reportMissing(`There is no component "${kind}"`);
	return found;
}
