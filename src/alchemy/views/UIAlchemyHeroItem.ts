import { component, type Label, type ProgressBar } from "../../engine";
import { UIHeroListItem } from "../../ui";
import { MgrAlchemy } from "../MgrAlchemy";

/** The recipe of a hero, and how much of him is there. */
@component("UIAlchemyHeroItem")
export class UIAlchemyHeroItem extends UIHeroListItem {
	progress!: ProgressBar;
	progressText!: Label;

	setHeroId(id: number): void {
		this.setHero(id);
		const percent = MgrAlchemy.Instance.getHeroProgress(id);
		this.progress.progress = percent / 100;
		this.progressText.string = `${percent}%`;
		this.setEquiped(id === MgrAlchemy.Instance.getCurHeroId());
	}
}
