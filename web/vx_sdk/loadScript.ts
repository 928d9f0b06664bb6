/** Adds a script to the page and waits for it; `attributes` go onto its element. */
export function loadScript(address: string, isAsync = false, attributes: Record<string, string> = {}): Promise<void> {
	return new Promise((resolve, reject) => {
		const script = document.createElement("script");
		script.src = address;
		script.async = isAsync;
		for (const [name, value] of Object.entries(attributes)) script.setAttribute(name, value);
		script.addEventListener("load", () => resolve(), { once: true });
		script.addEventListener(
			"error",
			(event) => {
				console.error(event);
				reject(new Error(`Failed to load ${address}`));
			},
			{ once: true },
		);
		(document.head ?? document.documentElement).append(script);
	});
}
