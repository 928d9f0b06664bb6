/** What the store needs of views, and of features that are built on top of it or beside it. */
export interface StoreNeighbours {
	toys: {
		addToys(ids: readonly number[]): void;
		/** Whether the bag has room for so many more. */
		isCanSummonNewToys(count: number): boolean;
	};
}

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: StoreNeighbours = {
	toys: { addToys: nothing, isCanSummonNewToys: () => false },
};
