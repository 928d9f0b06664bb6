import { type Connect, createServer, type Plugin } from "vite";
import { CONTENT_FOLDER, watchContent } from "../content";
import { siteFiles } from "./files";
import type { RunningServer } from "./serveBuild";
import { settingsScript } from "./settings";
import { soundContent } from "./soundContent";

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

/** Serves the game from its sources; the page loads again when code or content changes. */
export async function startDevelopmentServer(options: { port?: number } = {}): Promise<RunningServer> {
	let { versions } = await soundContent();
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
	const stopWatching = watchContent((content) => {
		versions = content.versions;
		server.ws.send({ type: "full-reload" });
	});
	await server.listen();
	return {
		url: server.resolvedUrls?.local[0] ?? "",
		async close() {
			await stopWatching();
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
			response.end(path === "game.html" ? withReload(String(content)) : content);
		} catch (error) {
			next(error);
		}
	};
	return {
		name: "tumblewick-site",
		configureServer: (server) => void server.middlewares.use(answer),
	};
}

/** Adds the script that loads the page again after a change. */
function withReload(page: string): string {
	return page.replace("<head>", '<head>\n<script type="module" src="/@vite/client"></script>');
}
