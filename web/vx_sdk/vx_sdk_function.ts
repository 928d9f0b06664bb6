import { loadScript } from "./loadScript";

const AVATARS = 4;

/** One of the folder's pictures for a player without one, always the same for the same text; add ".jpg" to load it. */
function getAvatarUrl(text: string): string {
	let sum = 0;
	for (let i = 0; i < text.length; i++) sum += text.charCodeAt(i);
	return `vx_sdk/avatars/avatar_${sum % AVATARS}`;
}

Object.assign(globalThis, { loadJsAsync: loadScript, getAvatarUrl });
