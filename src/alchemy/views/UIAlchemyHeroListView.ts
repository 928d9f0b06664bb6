/*
 * Lists the heroes with their progress and lets the player pick one. The id given by the opener is
 * checked at first; a tap on a row only moves the check, and the select button sends the id as
 * AlchemySelectedHero and closes, so the opener has to listen for that event.
 */
import { GlobalEvent } from "../../core";
import { type Button, component, globalEvents, type Label, type Node } from "../../engine";
import type { HeroRow } from "../../tables";
import { type ListView, ListViewAdapter, VIEW_ANIM_EVENT } from "../../ui";
import { MgrAlchemy } from "../MgrAlchemy";
import { UIAlchemyHeroItem } from "./UIAlchemyHeroItem";

/** Chooses the hero who is to be made next. */
@component("UIAlchemyHeroListView")
export class UIAlchemyHeroListView extends ListViewAdapter<HeroRow> {
	listView!: ListView;
	btnSelect!: Button;
	/** Finished heroes of all. */
	heroNum!: Label;

	private _heroId = -1;

	override reuse({ heroId }: { readonly heroId: number }): void {
		this._heroId = heroId;
	}

	override onLoad(): void {
		this.listView.setAdapter(this);
		this.btnSelect.node.on("click", this.select, this);
	}

	override onEnable(): void {
		const heroes = MgrAlchemy.Instance.getHeroListData();
		this.heroNum.string = `${MgrAlchemy.Instance.getFinishedHeroNum()}/${heroes.length}`;
		this.setDataSet(heroes);
		this.listView.notifyUpdate();
	}

	override updateView(widget: Node, _index: number, { id }: HeroRow): void {
		const item = widget.getComponent(UIAlchemyHeroItem)!;
		item.setHeroId(id);
		item.toggle.isChecked = id === this._heroId;
		// A widget comes here again with every update of the list, so its former listener goes
		// first; otherwise one toggle would call choose several times, with old ids among them.
		widget.targetOff(this);
		widget.on("toggle", () => this.choose(id), this);
	}

	private choose(heroId: number): void {
		this._heroId = heroId;
		this.listView.notifyUpdate();
	}

	private select(): void {
		globalEvents.emit(GlobalEvent.AlchemySelectedHero, this._heroId);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
