import { AssetPool, Language } from "../../src/core";
import { LanguageData } from "../../src/core/language/LanguageData";
import { director, Label, type Node, RichText, Skeleton, TextAsset, VisualComponent } from "../../src/engine";
import { assets } from "../../src/engine/assets/assets";
import { MgrCfg } from "../../src/tables";
import { type ChangedTree, renewBundle } from "./bundles";
import { retouch } from "./trees";

/*
 * While the game is served from its sources, changed content comes into the running game: pictures, figures, sounds, texts,
 * tables, and how views and scenes look. Only a view that is built of other parts than before needs the page to load again.
 */
let taking = Promise.resolve();
import.meta.hot?.on("content-changed", (versions: Record<string, string>) => {
	taking = taking
		.then(() => takeContent(versions))
		.catch((error) => {
			console.warn("The page loads again, since the running game could not take the change:", error);
			location.reload();
		});
});

async function takeContent(versions: Record<string, string>): Promise<void> {
	const changed = assets.bundles.filter(({ name }) => name in versions && versions[name] !== assets.versions[name]);
	const renewals = await Promise.all(
		changed.map((bundle) => renewBundle(bundle, versions[bundle.name], director.sceneName)),
	);
	assets.versions = versions;
	const renewed = new Set(renewals.flatMap((renewal) => renewal.assets));
	const texts = [...renewed].filter((asset) => asset instanceof TextAsset);
	if (texts.some(({ path }) => path.startsWith("Cfgs/"))) await MgrCfg.Instance.load();
	for (const tree of renewals.flatMap(({ trees }) => trees)) retouchAll(tree);
	if (texts.some(({ path }) => path.startsWith("language/"))) renewTexts();
	for (const node of livingNodes()) {
		for (const part of node.getComponents(VisualComponent)) {
			if (part instanceof Skeleton && part.skeletonData && renewed.has(part.skeletonData)) takeFigure(part);
			part.invalidate();
		}
	}
}

/** Nodes that wait in a pool are made anew when they are needed; those on the screen change where they stand. */
function retouchAll({ asset, before }: ChangedTree): void {
	if (asset.kind === "prefab") AssetPool.Instance.clear(asset.path);
	const roots =
		asset.kind === "scene"
			? [director.scene!]
			: livingNodes().filter(({ __pool__, __url__ }) => __pool__ === asset.path || __url__ === asset.path);
	if (!roots.every((root) => retouch(root, [before, asset.data], asset.bundle))) {
		throw new Error(`"${asset.name}" has other parts now`);
	}
}

/** Views write many texts themselves: those are found by what they said before. */
function renewTexts(): void {
	const before = Object.entries(LanguageData.data);
	Language.Instance.pack.updateLanguage(LanguageData.current);
	const successors = new Map(before.map(([id, text]) => [text, LanguageData.data[id] ?? id]));
	for (const node of livingNodes()) {
		for (const label of [...node.getComponents(Label), ...node.getComponents(RichText)]) {
			label.string = successors.get(label.string) ?? label.string;
		}
	}
}

function takeFigure(skeleton: Skeleton): void {
	const data = skeleton.skeletonData;
	skeleton.skeletonData = null;
	skeleton.skeletonData = data;
}

function livingNodes(root: Node | null = director.scene): Node[] {
	return root ? [root, ...root.children.flatMap((child) => livingNodes(child))] : [];
}
