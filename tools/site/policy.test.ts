/*
 * Puts made-up services and servers into the settings and reads back from the finished page which
 * policy directives name each host.
 */
import { expect, test } from "vitest";
import { withPolicy } from "./policy";
import { readProjectSettings } from "./settings";

test("only services run scripts and fill frames; servers get requests", () => {
	const page = withPolicy('<meta charset="utf-8">', {
		settings: {
			...readProjectSettings(),
			analytics: { address: "https://tag.example/tag.js", appId: "" },
			miniGamePreview: "",
			webHook: "https://hook.example/new",
			server: { address: "https://server.example" },
			trustedHosts: ["https://ads.example"],
		},
	});
	// Each piece between semicolons holds one directive, so its first `-src` word names the kind;
	// the lists expected below follow the order in which `withPolicy` writes them.
	const kindsFor = (host: string) =>
		page
			.split(";")
			.filter((line) => line.includes(host))
			.map((line) => /[a-z]+-src/.exec(line)![0]);
	for (const host of ["hook", "server"]) expect(kindsFor(`${host}.example`)).toEqual(["connect-src"]);
	for (const host of ["tag", "ads"])
		expect(kindsFor(`${host}.example`)).toEqual(["script-src", "img-src", "connect-src", "frame-src"]);
});
