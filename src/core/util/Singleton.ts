type Class<T> = new () => T;
type WithInstance<T> = Class<T> & { getInstance(): T };

const forgetters: ((stays: (instance: unknown) => boolean) => void)[] = [];

/**
 * Gives a class one instance, made at its first use. By custom the class hands it out as `Instance`:
 *
 *     @Singleton
 *     class GearCfg {
 *         static get Instance(): GearCfg {
 *             return Singleton.get(GearCfg);
 *         }
 *     }
 */
export function Singleton<T>(kind: Class<T>): void {
	let instance: T | undefined;
	Object.defineProperty(kind, "getInstance", { value: () => (instance ??= new kind()) });
	forgetters.push((stays) => {
		if (!stays(instance)) instance = undefined;
	});
}

Singleton.get = <T>(kind: Class<T>): T => (kind as WithInstance<T>).getInstance();

/** Has classes make a new instance at their next use, but for those that stay: so that tests begin afresh. */
Singleton.forgetAll = (stays: (instance: unknown) => boolean): void => {
	for (const forget of forgetters) forget(stays);
};
