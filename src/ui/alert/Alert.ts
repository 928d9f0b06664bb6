import { AssetMgr, AssetPool, BUNDLE_NAMES, BundleMgr, Language } from "../../core";
import { UIAlert } from "../../core/const";
import { director, type Node, services } from "../../engine";
import { AlertView } from "./AlertView";

/** Opens the game's questions. Whoever opens one then declares its buttons on the view that it gets. */
export const Alert = {
	/** Loads the dialog into the node pools. The launcher does this at game entry. */
	load(done: () => void): void {
		BundleMgr.Instance.loadBundleAsync(BUNDLE_NAMES.Game)
			.then(() => AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, UIAlert.url))
			.then((prefab) => AssetPool.Instance.addPrefab(prefab, UIAlert.url))
			.catch((error: Error) => services.log.error("load AlertView error", error.message))
			.then(done);
	},

	open(message: string, title = Language.Instance.getLangByID("common_prompt_tooltip")): AlertView {
		if (AssetPool.Instance.getPrefab(UIAlert.url)) return show(message, title);
		// before the launcher has run: this one takes down the buttons until the real dialog is there
		const standIn = new AlertView();
		Alert.load(() => {
			if (AssetPool.Instance.getPrefab(UIAlert.url)) show(message, title).takeOver(standIn);
		});
		return standIn;
	},
};

function show(message: string, title: string): AlertView {
	const node = AssetPool.Instance.createObject(UIAlert.url) as Node;
	const alert = node.getComponent(AlertView)!;
	node.once(
		"remove",
		() => {
			node.removeFromParent();
			node.emit("removed", node);
			AssetPool.Instance.put(node);
		},
		Alert,
	);
	alert.reset();
	if (alert.title) alert.title.string = title;
	if (alert.message) alert.message.string = message;
	director.find("Canvas")?.addChild(node);
	return alert;
}
