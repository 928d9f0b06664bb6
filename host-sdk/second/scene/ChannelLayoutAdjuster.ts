import type { CanvasComponent, EngineNode } from "../../common/engine";
import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { UiPatcher } from "./UiPatcher";

const TALL = 2400 / 1080;

/** Places of the main screen that some channels want in another size. */
export const ADJUSTED_PATHS = {
	top: "hud/top",
	money: "hud/top/money",
	title: "game/title",
	sides: ["hud/top/left", "hud/top/right", "game/leader"],
};

/**
 * Small changes to the screens for single channels, which the end of the channel item names. They are made anew in each
 * scene, and always to the same sizes.
 */
export class ChannelLayoutAdjuster {
	static logTag = "VxLayout";

	static install(): void {
		page.VxEngine?.director.onSceneLaunched(() => {
			SdkUtil.logAds(ChannelLayoutAdjuster.logTag, "install");
			ChannelLayoutAdjuster.applyAll();
		});
	}

	static applyAll(): void {
		const { director, view } = page.VxEngine!;
		const { scene } = director;
		const tail = SdkUtil.getChannelTail();
		SdkUtil.logScene(ChannelLayoutAdjuster.logTag, "applyAll", "frame", view.frameSize);
		SdkUtil.logScene(ChannelLayoutAdjuster.logTag, "applyAll", "scene", scene);
		if (!scene) return;
		ChannelLayoutAdjuster.rulePairScale(scene, tail);
		ChannelLayoutAdjuster.ruleSingleScale(scene, tail);
		ChannelLayoutAdjuster.ruleTripleScale(scene, tail);
		ChannelLayoutAdjuster.ruleFitScene(scene, tail);
	}

	static isTallFrame(): boolean {
		const { width, height } = page.VxEngine!.view.frameSize;
		return height / width > TALL;
	}

	/** For pages with rounded corners: the upper edge draws in, but the money stays as large as it was. */
	static rulePairScale(scene: EngineNode, tail: string): void {
		if (tail !== "corners" || !ChannelLayoutAdjuster.isTallFrame()) return;
		const top = UiPatcher.instance.findByPath(scene, ADJUSTED_PATHS.top);
		const money = UiPatcher.instance.findByPath(scene, ADJUSTED_PATHS.money);
		if (!top || !money) return;
		top.scale = 0.8;
		money.scale = 1.25;
	}

	/** For large screens that are seen from afar. */
	static ruleSingleScale(scene: EngineNode, tail: string): void {
		if (tail !== "afar") return;
		const title = UiPatcher.instance.findByPath(scene, ADJUSTED_PATHS.title);
		SdkUtil.logScene(ChannelLayoutAdjuster.logTag, "ruleSingleScale", "title", title);
		if (title) title.scale = 1.2;
	}

	/** For pages that lay buttons of their own over the sides. */
	static ruleTripleScale(scene: EngineNode, tail: string): void {
		if (tail !== "sides" || !ChannelLayoutAdjuster.isTallFrame()) return;
		for (const path of ADJUSTED_PATHS.sides) {
			const side = UiPatcher.instance.findByPath(scene, path);
			if (side) side.scale = 0.8;
		}
	}

	/** The mine editor is drawn for one size of screen; here all of it shows on others too. */
	static ruleFitScene(scene: EngineNode, tail: string): void {
		if (tail !== "editor" || scene.name !== "MineEdit") return;
		for (const canvas of UiPatcher.instance.collectChildComponents(scene)) ChannelLayoutAdjuster.fitToFrame(canvas);
	}

	static fitToFrame(canvas: CanvasComponent): void {
		const { visibleSize } = page.VxEngine!.view;
		const { width, height } = canvas.designResolution;
		const factor = Math.min(visibleSize.width / width, visibleSize.height / height);
		canvas.node.scale = Math.min(Math.max(factor, 200 / width), 20000 / width);
	}
}
