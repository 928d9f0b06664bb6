/** One thing of the world with a name and a face. Tables, texts and pictures are all made from these lists. */
export interface Entry {
	readonly id: number;
	/** Short name that pictures, rigs and prefabs carry. */
	readonly key: string;
	readonly en: string;
	readonly zh: string;
	/** What one sees: the recipe of its picture in words. */
	readonly look: string;
}
