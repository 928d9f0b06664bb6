/*
 * Runs a small site of two nested pages and a few files through the hashing, and checks which
 * addresses change, that the named files exist under them, and how a change spreads.
 */
import { expect, test } from "vitest";
import { withHashes } from "./addresses";

const SITE = {
	"index.html": '<link rel="icon" href="icon.svg"><iframe src="game.html"></iframe>',
	"game.html":
		'<html data-build="%build%"><style>@font-face { src: url("fonts/a.woff2"); }</style><script src="sdk/first.js"></script>',
	"icon.svg": "<svg/>",
	"fonts/a.woff2": new Uint8Array([1, 2]),
	"sdk/first.js": "start()",
	"licences.txt": "free",
};

function build(changes: Partial<Record<keyof typeof SITE, string>> = {}): Map<string, string | Uint8Array> {
	return withHashes(new Map(Object.entries({ ...SITE, ...changes })));
}

test("pages and what no page names keep their addresses, and everything named is there", () => {
	const site = build();
	expect([...site.keys()].filter((path) => path in SITE).sort()).toEqual(["game.html", "index.html", "licences.txt"]);
	// Takes whatever stands in quotes and has a dot in it: icon and framed page from one page,
	// font and script from the other. The build hash has no dot and stays out.
	const named = [...`${site.get("index.html")}${site.get("game.html")}`.matchAll(/(?<=")[^"]+\.[^"]+(?=")/g)].map(
		String,
	);
	expect(named).toHaveLength(4);
	for (const address of named) {
		// The hash follows a dot in a file's name, or the equals sign of a page's query. The query
		// is no part of the path, so it is cut off before the lookup.
		expect(address).toMatch(/[.=][0-9a-f]{8}\b/);
		expect(site.has(address.replace(/\?.*/, ""))).toBe(true);
	}
});

test("a page names the hash that the page around it asks for", () => {
	const site = build();
	const hash = /data-build="(\w+)"/.exec(String(site.get("game.html")))?.[1];
	expect(site.get("index.html")).toContain(`game.html?v=${hash}"`);
});

test("a file that changes changes its address, and with it every page on the way there", () => {
	const [before, after] = [build(), build({ "sdk/first.js": "start(2)" })];
	for (const page of ["index.html", "game.html"]) expect(after.get(page)).not.toBe(before.get(page));
	// Pages keep their paths, and icon and font have not changed, so the script's old address is
	// the only one to vanish.
	const old = [...before.keys()].filter((path) => !after.has(path));
	expect(old).toEqual([expect.stringMatching(/^sdk\/first\./)]);
});
