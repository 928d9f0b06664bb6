import { type Connect, createServer, type Plugin } from "vite";
import { CONTENT_FOLDER, watchContent } from "../content";
import { siteFiles } from "./files";
import type { RunningServer } from "./serveBuild";
import { settingsScript } from "./settings";

const DEFAULT_PORT = 5173;
const SCRIPTS = { settings: "settings.js", boot: "web/boot.ts", early: { modules: [], data: [] } };
const TYPES: Record<string, string> = {
	html: "text/html; charset=utf-8",
	js: "text/javascript; charset=utf-8",
	css: "text/css; charset=utf-8",
	svg: "image/svg+xml",
	jpg: "image/jpeg",
	txt: "text/plain; charset=utf-8",
	woff2: "font/woff2",
};

/** Serves the game from its sources. Changed content comes into the running game; for changed code the page loads again. */
export async function startDevelopmentServer(options: { port?: number } = {}): Promise<RunningServer> {
	const watch = await watchContent(({ versions: changed }) => {
		versions = changed;
		server.ws.send("content-changed", versions);
	});
	let { versions } = watch.content;
	const server = await createServer({
		configFile: false,
		appType: "custom",
		logLevel: "warn",
		publicDir: false,
		cacheDir: ".cache/vite",
		define: { __DRIVER__: "true" },
		optimizeDeps: { entries: ["web/boot.ts"] },
		server: {
			port: options.port ?? DEFAULT_PORT,
			strictPort: options.port !== undefined,
			fs: { deny: [".env*", "**/.git/**"] }, // by default enciphered texts (.cer) would be taken for certificates
		},
		plugins: [siteAt(() => versions)],
	});
	await server.listen();
	return {
		url: server.resolvedUrls?.local[0] ?? "",
		async close() {
			await watch.close();
			await server.close();
		},
	};
}

/** Answers for the pages and their own files, and finds the bundles; all other addresses are source files. */
function siteAt(versions: () => Record<string, string>): Plugin {
	const files = siteFiles(SCRIPTS, { driver: true });
	files.set(SCRIPTS.settings, async () => settingsScript(versions()));
	const answer: Connect.NextHandleFunction = async (request, response, next) => {
		const path = (request.url ?? "/").replace(/[?#].*$/, "").slice(1) || "index.html";
		const make = files.get(path);
		if (!make) {
			if (path.startsWith("assets/")) request.url = `/${CONTENT_FOLDER}/${path.slice("assets/".length)}`;
			next();
			return;
		}
		try {
			const content = await make();
			response.setHeader("Content-Type", TYPES[path.slice(path.lastIndexOf(".") + 1)]);
			response.setHeader("Cache-Control", "no-cache");
			response.end(path === "game.html" ? withUpdates(String(content)) : content);
		} catch (error) {
			next(error);
		}
	};
	return {
		name: "tumblewick-site",
		configureServer: (server) => void server.middlewares.use(answer),
	};
}

/** Adds the script that hears of changes. */
function withUpdates(page: string): string {
	return page.replace("<head>", '<head>\n<script type="module" src="/@vite/client"></script>');
}
