import { director } from "../../engine";
import { UIAssetHeroInfo } from "./UIAssetInfo";

export function open(): void {
	void UIAssetHeroInfo.addPop(41101, director.find("Canvas")!);
}
