import {
	AssetPool,
	BUNDLE_NAMES,
	GlobalEvent,
	GuidePlace,
	MainPlace,
	PROP_TYPE,
	UIPrefabs,
	upToDate,
} from "../../core";
import { Component, component, globalEvents, type Node, ScrollView } from "../../engine";
import { pointAt, TaskWeakGuide } from "../../guide";
import { BASE_STATS, UserProp } from "../../player";
import { UserPropItem } from "./UserPropItem";

/** The list of the eight stats that coins can raise. Those at their last level stand at its end. */
@component("UserPropView")
export class UserPropView extends Component {
	content!: Node;

	private rows: UserPropItem[] = [];
	private loading: Promise<void> | null = null;

	override onEnable(): void {
		globalEvents.on(GlobalEvent.GuideScrollToFirst, this.scrollToFirst, this);
		this.loading ??= this.makeRows();
		upToDate(this, this.sort);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private async makeRows(): Promise<void> {
		const { url } = UIPrefabs.UserPropItem;
		for (const type of BASE_STATS) {
			const node = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, url);
			if (!this.isValid) return;
			this.content.addChild(node);
			const row = node.getComponent(UserPropItem)!;
			row.init(type);
			this.rows.push(row);
			this.guideTo(row);
		}
		upToDate(this, this.sort);
	}

	/** The guide's first step is the attack; later the quest chain asks for one stat after the other. */
	private guideTo({ type, levelUpButton }: UserPropItem): void {
		levelUpButton.addComponent(TaskWeakGuide).setTaskType(UserProp.Instance.getQuestActiveId(type));
		pointAt(GuidePlace.Stat + type, levelUpButton.node);
		if (type === PROP_TYPE.ATK) pointAt(MainPlace.AttackButton, levelUpButton.node);
	}

	/** Rows only change places: one that is being held stays held. */
	private sort(): void {
		const atEnd = this.rows.filter((row) => row.isAtEnd);
		const others = this.rows.filter((row) => !row.isAtEnd);
		for (const [place, { node }] of [...others, ...atEnd].entries()) node.siblingIndex = place;
	}

	private scrollToFirst(): void {
		this.getComponentInChildren(ScrollView)?.scrollToTop();
	}
}
