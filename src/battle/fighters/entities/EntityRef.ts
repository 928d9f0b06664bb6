import type { IEntity } from "./IEntity";

/** Remembers a fighter for as long as it is the same one: pooled nodes come back as others. */
export class EntityRef<T extends IEntity = IEntity> {
	private entity: T | null = null;
	private uid = -1;

	constructor(entity: T | null = null) {
		this.current = entity;
	}

	/** Null once the fighter has become another. */
	get current(): T | null {
		return this.entity?.uid === this.uid ? this.entity : null;
	}

	set current(entity: T | null | undefined) {
		this.entity = entity ?? null;
		this.uid = entity?.uid ?? -1;
	}

	/** The fighter, if it lives. */
	get alive(): T | null {
		const entity = this.current;
		return entity?.isAlive() ? entity : null;
	}
}
