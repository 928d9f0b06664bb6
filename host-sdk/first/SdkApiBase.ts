import { type EngineNode, showRemotePicture } from "../common/engine";
import { page, pageFolder } from "./page";
import { SdkKit } from "./SdkKit";

const TAG = "VxSdk";

/** What `VxSdk` offers on every channel: switches for log and test mode, and pictures from the page's folder. */
export class SdkApiBase {
	setLogEnabled = (value: boolean): void => {
		SdkKit.setLogEnabled(value);
		SdkKit.log(TAG, "setLogEnabled", value);
		console.log("[vx] log", 1111, value, globalThis);
		const service = page.VxAdsService;
		if (!service?.setLogEnabled) return;
		SdkKit.log(TAG, "setLogEnabled", 2222);
		service.setLogEnabled(value);
	};

	enableTestMode(): void {
		SdkKit.enableTestMode();
	}

	init(): void {}

	getBaseUrl(): string {
		return pageFolder();
	}

	/** Shows a picture from the page's folder on a node of the running engine. */
	loadRemotePicture(node: EngineNode, path: string): void {
		SdkKit.log(TAG, "loadRemotePicture", node, path);
		const engine = page.VxEngine!;
		const { Sprite } = engine.classes;
		const picture = node.getComponent(Sprite) ?? node.addComponent(Sprite);
		showRemotePicture(engine, picture, this.getBaseUrl() + path, ".png");
	}
}
