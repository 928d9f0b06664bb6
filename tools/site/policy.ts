import { createHash } from "node:crypto";
import { type ProjectSettings, readProjectSettings } from "./settings";

/** What a page may load and run, on top of its own site. */
interface Needs {
	/** Whether it shows a page of the site in a frame. */
	frames?: boolean;
	settings?: ProjectSettings;
}

/**
 * Gives a finished page its security policy: scripts of the site, those that stand in the page itself, and those of the
 * services that the settings name. Servers that only answer requests get no more than that. Nothing makes code out of texts.
 */
export function withPolicy(page: string, { frames = false, settings = readProjectSettings() }: Needs = {}): string {
	const { analytics, miniGamePreview, webHook, server, trustedHosts } = settings;
	const services = originsOf([analytics.address, miniGamePreview, ...trustedHosts]);
	const servers = originsOf([webHook, server.address]);
	const policy = {
		"default-src": ["'none'"],
		"script-src": ["'self'", ...inlineScripts(page).map(hashOf), ...services],
		"style-src": ["'self'", "'unsafe-inline'"],
		"img-src": ["'self'", "data:", "blob:", ...services],
		"font-src": ["'self'"],
		"media-src": ["'self'", "blob:"],
		"connect-src": ["'self'", "data:", "blob:", ...services, ...servers],
		"frame-src": frames ? ["'self'", ...services] : services,
		"base-uri": ["'none'"],
		"form-action": ["'none'"],
	};
	const text = Object.entries(policy)
		.filter(([, sources]) => sources.length > 0)
		.map(([kind, sources]) => `${kind} ${sources.join(" ")}`)
		.join("; ");
	return page.replace(
		/<meta charset="utf-8">/,
		(tag) => `${tag}\n<meta http-equiv="Content-Security-Policy" content="${text}">`,
	);
}

function originsOf(addresses: string[]): string[] {
	return [...new Set(addresses.filter(Boolean).map((address) => new URL(address, "https://localhost").origin))];
}

function inlineScripts(page: string): string[] {
	return [...page.matchAll(/<script(?![^>]*\ssrc=)[^>]*>([\s\S]*?)<\/script>/g)].map(([, code]) => code!);
}

function hashOf(code: string): string {
	return `'sha256-${createHash("sha256").update(code).digest("base64")}'`;
}
