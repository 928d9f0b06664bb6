type Class<T> = new () => T;
type WithInstance<T> = Class<T> & { getInstance(): T };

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
}

Singleton.get = <T>(kind: Class<T>): T => (kind as WithInstance<T>).getInstance();
