import style from "./loading.css?inline";
import picture from "./loading.svg?raw";

const FADE_MS = 250;

/** The bar over the page while the game loads. It never steps back, and once removed it stays away. */
class LoadingBar {
	private element: HTMLElement | null = null;
	private percent = 0;
	private removed = false;

	/** Takes 0 to 100. Callers overlap, so a value below one already shown changes nothing. */
	show(percent: number): void {
		if (this.removed) return;
		if (percent > this.percent) this.percent = Math.min(percent, 100);
		this.element ??= this.draw();
		this.element.style.setProperty("--done", String(this.percent / 100));
		this.element.setAttribute("aria-valuenow", String(Math.round(this.percent)));
	}

	remove(): void {
		this.removed = true;
		const element = this.element;
		if (!element) return;
		this.element = null;
		element.style.opacity = "0";
		setTimeout(() => element.remove(), FADE_MS);
	}

	private draw(): HTMLElement {
		const element = document.createElement("div");
		element.id = "vx-loading";
		element.setAttribute("role", "progressbar");
		element.innerHTML = `<style>${style}</style>${picture}`;
		document.body.append(element);
		return element;
	}
}

export const loadingBar = new LoadingBar();
