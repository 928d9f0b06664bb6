import { existsSync, readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative } from "node:path";

/** The rooms of the house from the ground up: each may import only itself and those before it. */
const ROOMS = [
	"web",
	"host-sdk",
	"src/engine",
	"src/core",
	"src/tables",
	"src/player",
	"src/platform",
	"src/ui",
	"src/battle",
	"src/modes",
	"src/heroes",
	"src/cards",
	"src/relics",
	"src/store",
	"src/quests",
	"src/events",
	"src/mine",
	"src/plunder",
	"src/alchemy",
	"src/guide",
	"src/home",
	"src/app",
	"content",
	"tools",
];

/** What stands on each other within a room, in the same order: skills see the field that they act on, never the world. */
const FLOORS = ["src/battle/fighters", "src/battle/skills", "src/battle/world"];

/** Files that may also import from these later rooms. */
const EXCEPTIONS: Record<string, string[]> = {
	// joins the page, the engine and the game
	"web/launch.ts": ["src/engine", "src/app", "tools"],
};

/** Nobody imports the types that every file sees, nor what a test opens in a browser. */
const BY_THEMSELVES = ["src/app/dataViews.ts", "src/engine/browser/easel.ts"];

/** Packages that draw; the game must also run where nothing is drawn. */
const DRAWING = /^(pixi\.js|pixi-dragonbones-runtime)/;

interface Import {
	file: string;
	room: string;
	/** Path inside the project, or a package's name. */
	target: string;
	targetRoom: string | undefined;
	/** It asks for more than types, and at once. */
	isLoaded: boolean;
}

function roomOf(path: string): string | undefined {
	return ROOMS.find((room) => path.startsWith(`${room}/`));
}

function importsOf(file: string): Import[] {
	const source = readFileSync(file, "utf8").replace(/^\s*(\/\/|\*|\/\*).*$/gm, "");
	const found = source.matchAll(
		/(?:\b(?:import|export)\s+(type\s)?[^;"'()]*\bfrom|\bimport)\s*(\()?\s*["']([^"']+)["']/g,
	);
	return [...found].map(([, type, isLate, name]) => {
		const target = name.startsWith(".") ? relative(".", join(dirname(file), name)) : name;
		return { file, room: roomOf(file) ?? "", target, targetRoom: roomOf(`${target}/`), isLoaded: !type && !isLate };
	});
}

/** The file that an import means. */
function fileAt(target: string): string | undefined {
	return [target, `${target}.ts`, `${target}/index.ts`].find((path) => knownFiles.has(path));
}

/** Files of the game that are there for nothing, because nobody loads them. The build reads prefabs and scenes by itself. */
function forgottenFiles(): string[] {
	const found = new Set([...BY_THEMSELVES, ...imports.map(({ target }) => fileAt(target))]);
	return files.filter(
		(file) => file.startsWith("src/") && !found.has(file) && !/\.(test|sample|prefab|scene)\.ts$/.test(file),
	);
}

/** Files that import each other in a circle, and thus find each other half loaded; none if there is no circle. */
function findCircle(): string[] {
	const left = new Map(files.map((file) => [file, [] as string[]]));
	for (const { file, target } of imports.filter(({ isLoaded }) => isLoaded)) {
		const found = fileAt(target);
		if (found) left.get(file)!.push(found);
	}
	const next = (file: string) => left.get(file)!.find((target) => left.has(target));
	for (let before = 0; before !== left.size; ) {
		before = left.size;
		for (const file of [...left.keys()]) if (!next(file)) left.delete(file);
	}
	const way: string[] = [];
	let file: string | undefined = [...left.keys()][0];
	while (file && !way.includes(file)) {
		way.push(file);
		file = next(file);
	}
	return file ? [...way.slice(way.indexOf(file)), file] : [];
}

function floorOf(path: string): number {
	return FLOORS.findIndex((floor) => path.startsWith(`${floor}/`));
}

function faultOf({ file, room, target, targetRoom }: Import): string | undefined {
	const test = file.endsWith(".test.ts");
	const floor = floorOf(file);
	if (floor >= 0 && floorOf(`${target}/`) > floor && !test && !file.endsWith("/testing.ts")) {
		return `${FLOORS[floor]} stands below it`;
	}
	if (DRAWING.test(target) && room.startsWith("src/") && !file.startsWith("src/engine/browser/")) {
		return "only src/engine/browser draws";
	}
	if (!targetRoom || targetRoom === room) return undefined;
	// A prefab is content that stands beside its view: the build reads it, the game's scripts don't hold it.
	if (file.endsWith(".prefab.ts") && target.startsWith("content/world/")) return undefined;
	if (ROOMS.indexOf(targetRoom) > ROOMS.indexOf(room)) {
		return EXCEPTIONS[file]?.includes(targetRoom) ? undefined : `${room} stands before ${targetRoom}`;
	}
	if (target.startsWith("src/engine/browser") && room.startsWith("src/")) return "only the boot starts the renderer";
	if (target.includes("/views/") && targetRoom !== "src/ui" && room !== "src/app" && !test && room !== "tools") {
		return "features speak through events, tables and managers, not through each other's views";
	}
	return undefined;
}

function filesOf(room: string): string[] {
	if (!existsSync(room)) return [];
	const files = readdirSync(room, { recursive: true, encoding: "utf8" });
	// browser tests play the whole game from outside
	return files
		.filter((file) => file.endsWith(".ts") && !file.endsWith(".browser.test.ts"))
		.map((file) => `${room}/${file}`);
}

/** The rooms that get to know those whom they only see from afar. */
function introductions(): Set<string> {
	const source = readFileSync("src/app/neighbours.ts", "utf8");
	return new Set([...source.matchAll(/\bneighbours\b[^}]*\} from "\.\.\/(\w+)"/g)].map(([, room]) => `src/${room}`));
}

const files = ROOMS.flatMap(filesOf);
const knownFiles = new Set(files);
const imports = files.flatMap(importsOf);
const faults = imports.flatMap((found) => {
	const fault = faultOf(found);
	return fault ? [`${found.file} imports ${found.target}: ${fault}`] : [];
});
for (const room of ROOMS.filter((room) => files.includes(`${room}/neighbours.ts`) && !introductions().has(room))) {
	if (room !== "src/app") faults.push(`${room}/neighbours.ts stays neutral: src/app/neighbours.ts leaves the room out`);
}
for (const file of forgottenFiles()) faults.push(`${file} is never loaded: import it in the index.ts of its room`);
const circle = findCircle();
if (circle.length > 0) faults.push(`These files import each other in a circle: ${circle.join(" → ")}`);
for (const fault of faults) console.error(fault);
console.log(`${files.length} files keep to their rooms but for ${faults.length} faults.`);
process.exitCode = faults.length ? 1 : 0;
