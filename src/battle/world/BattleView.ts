import { GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { Component, component, globalEvents, type Node } from "../../engine";
import { BattleWorld } from "./BattleWorld";

/** The button that records the fight; it stays in every mode. */
const RECORD_BUTTON = "btnRecord";

/** Shows parts of the battle screen in the campaign only. */
@component("BattleView")
export class BattleView extends Component {
	normalNodes: Node[] = [];

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ChangeGameMode, this.onChangeGameMode, this);
	}

	override onDisable(): void {
		globalEvents.off(GlobalEvent.ChangeGameMode, this.onChangeGameMode, this);
	}

	private onChangeGameMode(): void {
		const isNormal = BattleWorld.Instance.currGameModeType === GAME_LEVEL_TYPE.Normal;
		for (const node of this.normalNodes) {
			const record = node?.getChildByName(RECORD_BUTTON);
			if (record?.active) {
				node.active = true;
				for (const child of node.children) child.active = isNormal || child === record;
			} else if (node) {
				node.active = isNormal;
			}
		}
	}
}
