const AVATARS = 4;

/** Adds a script to the page and waits for it; `attributes` go onto its element. */
function loadJsAsync(address: string, isAsync: boolean, attributes: Record<string, string> = {}): Promise<void> {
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

/** One of the folder's pictures for a player without one, always the same for the same text; add ".jpg" to load it. */
function getAvatarUrl(text: string): string {
	let sum = 0;
	for (let i = 0; i < text.length; i++) sum += text.charCodeAt(i);
	return `vx_sdk/avatars/avatar_${sum % AVATARS}`;
}

Object.assign(globalThis, { loadJsAsync, getAvatarUrl });
