import { GlobalEvent, MgrBase, PROP_TYPE, QUEST_ACTIVE_ID } from "../../../core";
import { component, globalEvents } from "../../../engine";
import { BlessData, type BlessRecord } from "../../../player";
import { BlessLevelCfg, BlessTypeCfg } from "../../../tables";
import type { Bless } from "./Bless";
import { BlessCtr } from "./BlessCtr";

const props: Readonly<Partial<Record<number, PROP_TYPE>>> = {
	1: PROP_TYPE.BlessCoins,
	2: PROP_TYPE.BlessAtk,
	3: PROP_TYPE.BlessSkill,
};

/** Blessings: bonuses that the player switches on for twenty minutes of play. Time away from the game doesn't count. */
@component("MgrBless")
export class MgrBless extends MgrBase {
	declare static Instance: MgrBless;

	blessCtrl!: BlessCtr;

	override load(): void {
		BlessData.Instance.load();
		this.startTimer(() => BlessData.Instance.countDown());
	}

	override initLoadData(): void {
		this.blessCtrl = this.addComponent(BlessCtr);
		for (const { type } of this.running()) this.addNewBless(type);
	}

	/** The attribute that a kind of blessing raises. */
	getBlessProp(type: number): PROP_TYPE {
		return props[type] ?? PROP_TYPE.NONE;
	}

	/** Adds a blessing as strong as the player has made it. */
	addNewBless(type: number): Bless {
		const { level } = BlessData.Instance.getData(type);
		const { addition } = BlessLevelCfg.Instance.get(type, level)!;
		return this.blessCtrl.addBless(type, this.getBlessProp(type), addition);
	}

	/** Starts twenty minutes of a blessing and brings it one step nearer to its next level. */
	switchOn(type: number): void {
		BlessData.Instance.getData(type);
		BlessData.Instance.addExp(type, 1);
		this.addNewBless(type);
		globalEvents.emit(GlobalEvent.BlessTakeEffect, type);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ReceiveBless);
	}

	getBless(type: number): Bless | undefined {
		return this.blessCtrl.getBless(type);
	}

	private running(): Readonly<BlessRecord>[] {
		const records = Object.values(BlessTypeCfg.Instance.cfg).map(({ type }) => BlessData.Instance.getData(type));
		return records.filter(({ remainTime }) => remainTime > 0);
	}
}
