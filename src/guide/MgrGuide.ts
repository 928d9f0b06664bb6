import {
	AssetPool,
	BUNDLE_NAMES,
	form,
	GlobalEvent,
	GuideConditionType,
	GuideEvent,
	Kept,
	MgrBase,
	type PrefabEntry,
	UIPrefabs,
} from "../core";
import { component, globalEvents, type Node } from "../engine";
import { canBeDone, QuestChain } from "../quests";
import { GuideCfg } from "../tables";
import { GuideMgr } from "./GuideMgr";
import { guidePlaces } from "./places";
import type { GuideData } from "./steps/MainLine";

const progressForm = form.json(form.byName(form.fields({ stage: form.number(), step: form.number() })));

/** Keeps the guide's progress and its layers, and starts the lessons that belong to quests. */
@component("MgrGuide")
export class MgrGuide extends MgrBase {
	declare static Instance: MgrGuide;

	readonly guideDataKey = "guideData";
	private readonly kept = new Kept(this.guideDataKey, progressForm);

	/** Before that, nobody knows what the player has done. */
	private hasBegun = false;
	/** The last quest whose lesson was given, if it has one. */
	private questId = 0;

	/** The layers are there before anything can ask for a step. */
	override async load(): Promise<void> {
		guidePlaces.clear();
		await this.addLayer(UIPrefabs.GuideUI);
		const mask = await this.addLayer(UIPrefabs.MaskUI);
		await this.addLayer(UIPrefabs.GuideTextUI);
		globalEvents.on(
			GlobalEvent.ShowMask,
			(isShown: boolean) => {
				mask.active = isShown;
			},
			this,
		);
	}

	override initLoadData(): void {
		GuideMgr.instance.init({
			saveHandler: (data) => this.SetGuide(data),
			guideData: this.GetGuide(),
			config: GuideCfg.Instance.getCfg(),
		});
		this.hasBegun = true;
		for (const event of [
			GlobalEvent.ChainQuestStatusChange,
			GlobalEvent.UnlockValueChange,
			GuideEvent.COMPLETE_SPECIAL_GUIDE,
		]) {
			globalEvents.on(event, this.teachForQuest, this);
		}
	}

	override update(dt: number): void {
		if (this.hasBegun) GuideMgr.instance.update(dt);
	}

	override onDestroy(): void {
		super.onDestroy();
		globalEvents.targetOff(this);
	}

	/** Leaves the player alone from now on: for tests and photographs. */
	skip(): void {
		GuideMgr.skipGuide = true;
		GuideMgr.instance.skipAll();
	}

	/** Nothing for a new player. */
	get guideData(): GuideData | null {
		return this.kept.isStored ? this.kept.value : null;
	}

	GetGuide(): GuideData | null {
		this.kept.load();
		return this.guideData;
	}

	SetGuide(data: GuideData): void {
		this.kept.value = data;
	}

	/** What costs something is taught by the quest that has just paid for it, as soon as its system is open. */
	private teachForQuest(): void {
		const { chainQuestId } = QuestChain.Instance;
		if (chainQuestId === this.questId) return;
		const quest = QuestChain.Instance.getData(chainQuestId);
		if (quest && !canBeDone(quest.activeId)) return;
		this.questId = chainQuestId;
		const lesson = GuideMgr.instance.getSpecialGuideEnum(GuideConditionType.Task_CAN_FINISH, chainQuestId);
		if (lesson) GuideMgr.instance.checkSpecial(lesson);
	}

	/** Layers listen from their first moment on, which they must see active. */
	private async addLayer({ url }: PrefabEntry): Promise<Node> {
		const layer = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, url);
		this.node.addChild(layer);
		layer.active = false;
		return layer;
	}
}
