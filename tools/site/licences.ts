import { readdirSync, readFileSync } from "node:fs";

/** Packages whose code or letters are part of the finished game, besides what they depend on themselves. */
const EXTRA = ["@fontsource/lilita-one", "@fontsource/baloo-2", "@fontsource/zcool-kuaile"];

interface Manifest {
	name: string;
	version: string;
	license?: string;
	author?: string | { name: string };
	dependencies?: Record<string, string>;
}

function readManifest(name: string): Manifest {
	return JSON.parse(readFileSync(`node_modules/${name}/package.json`, "utf8"));
}

/** The packages that the game ships, with all that they need in turn. */
function shippedPackages(): Manifest[] {
	const { dependencies } = JSON.parse(readFileSync("package.json", "utf8")) as Manifest;
	const waiting = [...Object.keys(dependencies ?? {}), ...EXTRA];
	const found = new Map<string, Manifest>();
	for (let name = waiting.shift(); name; name = waiting.shift()) {
		// type packages leave nothing in the finished game
		if (found.has(name) || name.startsWith("@types/") || name === "@webgpu/types") continue;
		const manifest = readManifest(name);
		found.set(name, manifest);
		waiting.push(...Object.keys(manifest.dependencies ?? {}));
	}
	return [...found.values()].sort((a, b) => a.name.localeCompare(b.name));
}

function licenceText({ name, license, author }: Manifest): string {
	const folder = `node_modules/${name}`;
	const file = readdirSync(folder).find((entry) => /^licen[cs]e/i.test(entry));
	if (file) return readFileSync(`${folder}/${file}`, "utf8").trim();
	if (license !== "MIT") throw new Error(`The package ${name} has no licence text to pass on`);
	const holder = (typeof author === "object" ? author.name : author) ?? `the authors of ${name}`;
	// our own licence is the same text under another name
	return readFileSync("LICENSE", "utf8")
		.trim()
		.replace(/^Copyright .*$/m, () => `Copyright (c) ${holder}`);
}

/** The notices that the licences of the shipped packages ask for. */
export async function licences(): Promise<string> {
	const letters = `Round Chinese letters\n\n${readFileSync("content/fonts/LICENSE", "utf8").trim()}`;
	const chapters = shippedPackages().map((shipped) => `${shipped.name} ${shipped.version}\n\n${licenceText(shipped)}`);
	return ["Tumblewick is made with the work of others:", ...chapters, letters].join(`\n\n${"-".repeat(80)}\n\n`);
}
