/*
 * Lets the player pick a hero for one building and send him there or call him home. The building
 * and the first choice arrive through reuse, and onEnable then draws the building, the cards and
 * the buttons from them. Choosing a card changes only the view's own selection; MgrRob is changed
 * by the two buttons alone. After each of these steps the worker's place and the cards are drawn
 * again from MgrRob, and a button also tells the rest of the game through a global event.
 */
import { GlobalEvent, ROB_BUILDTYPE_COLOR, ROB_IMAGE_URL, SpecialGuideEnum, textOf } from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	instantiate,
	type Label,
	type Node,
	type Prefab,
	type Sprite,
	type SpriteFrame,
	type Toggle,
} from "../../engine";
import { HeroData, neighbours } from "../../player";
import { HeroCfg } from "../../tables";
import { shutButton, type UIIcon, VIEW_ANIM_EVENT } from "../../ui";
import { NOBODY } from "../buildings";
import { MgrRob } from "../MgrRob";
import { showHome } from "./homeTag";
import { UIRobHeroListItem } from "./UIRobHeroListItem";

const { TouchRobButton, TouchClosePutView } = SpecialGuideEnum;

interface Data {
	readonly buildingId: number;
	/** Chosen at first, −1 for nobody. */
	readonly heroId: number;
}

/** Chooses who works in a building. */
@component("UIRobAddHeroView")
export class UIRobAddHeroView extends Component {
	itemPrafeb!: Prefab;
	heroListContent!: Node;
	/** Who works there now, or the empty place. */
	heroIcon!: UIIcon;
	heroEmpty!: Node;
	/** Shown while the output is full. */
	heroBuff!: Node;
	heroAddRateLabel!: Label;
	addHeroBtn!: Button;
	removeHeroBtn!: Button;
	closeBtn!: Button;
	buildIcon!: UIIcon;
	titleLabel!: Label;
	lvLabel!: Label;
	maxLvLabelNode!: Node;
	lvBgSprite!: Sprite;
	/** Of an ordinary level, and of the highest. */
	lvBgFrame: SpriteFrame[] = [];
	typeName!: Label;
	typeIcon!: UIIcon;
	heroFitLabel!: Label;

	buildingId = NOBODY;
	curSelectHeroId = NOBODY;
	/**
	 * The card of the chosen hero, compared by node when the cards are refreshed.
	 */
	curHeroItem: Node | null = null;

	override reuse({ buildingId, heroId }: Data): void {
		this.buildingId = buildingId;
		this.curSelectHeroId = heroId;
	}

	override onLoad(): void {
		this.closeBtn.node.on("click", this.onClose, this);
		this.addHeroBtn.node.on("click", this.onUpHero, this);
		this.removeHeroBtn.node.on("click", this.onDownHero, this);
		neighbours.guide.pointAt(TouchRobButton, this.addHeroBtn.node);
		neighbours.guide.pointAt(TouchClosePutView, this.closeBtn.node);
	}

	/**
	 * The list comes before the buttons, because it may choose a hero itself, and refreshEquipUi
	 * compares the choice with the worker.
	 */
	override onEnable(): void {
		this.initBuild();
		this.initHeroList();
		this.refreshEquipUi();
	}

	/**
	 * The building has to be among the player's buildings already, as its info is used without a
	 * check. At the highest level a separate node takes the place of the number, and the second
	 * background frame is used.
	 */
	initBuild(): void {
		const rob = MgrRob.Instance;
		const { icon, goodLevel, name, buildingType } = rob.getBuildingCfg(this.buildingId);
		const { level } = rob.getBuildInfo(this.buildingId)!;
		const isMax = level >= rob.getBuildMaxLevel(this.buildingId);
		this.buildIcon.setIconUrl(`${ROB_IMAGE_URL}/${icon}`);
		this.titleLabel.string = textOf(name);
		this.heroFitLabel.string = textOf("fit_level", { value: goodLevel });
		this.lvLabel.string = String(level);
		this.lvLabel.node.active = !isMax;
		this.maxLvLabelNode.active = isMax;
		this.lvBgSprite.spriteFrame = this.lvBgFrame[isMax ? 1 : 0];
		showHome(buildingType, ROB_BUILDTYPE_COLOR[buildingType], this.typeIcon, this.typeName);
	}

	initHeroList(): void {
		const { buildingType } = MgrRob.Instance.getBuildingCfg(this.buildingId);
		this.heroListContent.removeAllChildren();
		this.curHeroItem = null;
		for (const { id } of Object.values(HeroCfg.Instance.getAll())) {
			// With nobody chosen, the first hero of the table is taken, even one the player
			// doesn't own; the send button is then locked.
			if (this.curSelectHeroId === NOBODY) this.curSelectHeroId = id;
			const entry = instantiate(this.itemPrafeb);
			this.heroListContent.addChild(entry);
			const item = entry.getComponent(UIRobHeroListItem)!;
			item.setHero(id);
			item.initUI(buildingType);
			item.toggle.isChecked = id === this.curSelectHeroId;
			if (item.toggle.isChecked) this.curHeroItem = entry;
			// Listening starts after the card has its first checked state, so setting that state
			// can't run onToggle in the middle of building the list.
			entry.on("toggle", this.onToggle, this);
		}
		this.refrehHeroList();
	}

	/**
	 * The rate is a share of the full output: at 0.9 the label tells of a loss of "10.0%", and
	 * from 1 upwards the arrow shows instead.
	 */
	refreshEquipUi(): void {
		const { heroId } = MgrRob.Instance.getBuildInfo(this.buildingId)!;
		const hasHero = heroId !== NOBODY;
		const rate = MgrRob.Instance.getHeroAddRate(this.buildingId);
		this.heroIcon.node.active = hasHero;
		this.heroEmpty.active = !hasHero;
		if (hasHero) this.heroIcon.icon = HeroCfg.Instance.get(heroId)!.icon;
		this.heroBuff.active = rate >= 1;
		this.heroAddRateLabel.node.active = hasHero && rate < 1;
		this.heroAddRateLabel.string = textOf("rob_hero_reward", { value: `${(100 * (1 - rate)).toFixed(1)}%` });
		// One of the two buttons is active at a time. Calling home is offered only when the chosen
		// hero is the one at work; any other choice offers sending, also when somebody else holds
		// the place.
		const isChosenAtWork = hasHero && heroId === this.curSelectHeroId;
		this.addHeroBtn.node.active = !isChosenAtWork;
		this.removeHeroBtn.node.active = isChosenAtWork;
	}

	/**
	 * Goes through all cards and not just the chosen one, since sending a hero to a taken place
	 * changes the workplace of two heroes.
	 */
	refrehHeroList(): void {
		for (const entry of this.heroListContent.children) {
			const item = entry.getComponent(UIRobHeroListItem)!;
			const heroId = item.getHeroId();
			item.showWorkplace(MgrRob.Instance.getBuildByHero(heroId));
			item.toggle.shut("over", entry === this.curHeroItem);
			item.toggle.shut("locked", !isOwned(heroId));
		}
		shutButton(this.addHeroBtn, "locked", !isOwned(this.curSelectHeroId));
	}

	onToggle(toggle: Toggle): void {
		this.curHeroItem = toggle.node;
		// Unchecking a card leaves nobody chosen. No hero is owned under that id, so the refresh
		// below locks the send button.
		this.curSelectHeroId = toggle.isChecked ? toggle.getComponent(UIRobHeroListItem)!.getHeroId() : NOBODY;
		this.refreshEquipUi();
		this.refrehHeroList();
	}

	onUpHero(): void {
		const { buildingId, curSelectHeroId } = this;
		// The same condition that locks the button, kept here so that a hero who isn't owned can't
		// reach MgrRob by another way.
		if (!isOwned(curSelectHeroId)) return;
		MgrRob.Instance.changeBuildHero(buildingId, curSelectHeroId);
		this.refreshEquipUi();
		this.refrehHeroList();
		// Sent last, so listeners find the hero already at work.
		globalEvents.emit(GlobalEvent.AddRobHero, curSelectHeroId, buildingId);
	}

	onDownHero(): void {
		const { buildingId } = this;
		// The id is read before the hero is taken off, because the event still has to name him
		// afterwards. He also stays chosen, so the send button comes back for him.
		const { heroId } = MgrRob.Instance.getBuildInfo(buildingId)!;
		MgrRob.Instance.unEquipHero(heroId);
		this.refreshEquipUi();
		this.refrehHeroList();
		globalEvents.emit(GlobalEvent.RemoveRobHero, heroId, buildingId);
	}

	/**
	 * Only asks for closing; whoever listens to this event on the node does the rest.
	 */
	onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

/**
 * A hero without data and a hero of level 0 both count as not owned.
 */
function isOwned(heroId: number): boolean {
	return (HeroData.Instance.getData(heroId)?.level ?? 0) > 0;
}
