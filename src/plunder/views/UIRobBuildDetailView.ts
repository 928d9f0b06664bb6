/*
 * Shows one building in a popup, with its output, the hero at work there and the price of its next
 * level, and lets the player raise it or send for a hero. reuse fixes which building is meant;
 * what is painted after that comes from MgrRob and the config tables, so the view keeps no copy of
 * level or hero. A press on the level button ends in tryLvup, by a click or through the held press
 * that lateUpdate drives. A successful raise is announced with GlobalEvent.LvUpBuild and the
 * closing with GlobalEvent.RobDetailClose, and the building items on the map answer both.
 */
import {
	AudioPlayer,
	fact,
	GlobalEvent,
	HeldPress,
	MgrUi,
	NumberPlus,
	ROB_BUILDTYPE_COLOR,
	SpecialGuideEnum,
	textOf,
	UIPrefabs,
	upToDate,
} from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type Sprite,
	type SpriteFrame,
} from "../../engine";
import { AnalyticsManager } from "../../platform";
import { neighbours, UserData } from "../../player";
import { AssetCfg, BuildingLevelCfg, HeroCfg } from "../../tables";
import { paintPrice, Shake, shortOf, shutButton, Toast, type UIIcon, VIEW_ANIM_EVENT } from "../../ui";
import { NOBODY } from "../buildings";
import { MgrRob } from "../MgrRob";
import { AT_HOME, ELSEWHERE, showHome, TOO_LITTLE } from "./homeTag";

const { TouchBuildLevelUp, TouchPutHeroButton, TouchCloseLevelUpView, TouchRobLevelButton } = SpecialGuideEnum;

/** One building: what it makes, who works there, and what its next level costs. */
@component("UIRobBuildDetailView")
export class UIRobBuildDetailView extends Component {
	/** Level and name. */
	titleLabel!: Label;
	typeName!: Label;
	typeIcon!: UIIcon;
	buildDescLabel!: Label;
	/** How long a cycle takes, what it brings, and how much the building holds. */
	perSpeedDesc!: Label;
	perSpeedLabel!: Label;
	maxStorageLabel!: Label;
	coinIcon1!: UIIcon;
	coinIcon2!: UIIcon;
	/** Covers the hero's place until the building stands. */
	heroSuoNode!: Node;
	heroNode!: Node;
	/** The level that a hero should have here. */
	heroLvLabel!: Label;
	heroNameLabel!: Label;
	heroTypeIcon!: UIIcon;
	heroIcon!: UIIcon;
	heroBuff!: Sprite;
	/** Full output, and less. */
	heroBuffFrames: SpriteFrame[] = [];
	addHeroBtn!: Button;
	lvUpBtn!: Button;
	lvUpWord!: Label;
	lvUpPriceIcon!: UIIcon;
	lvUpPriceLabel!: Label;
	maxLvDescLabel!: Label;
	closeBtn!: Button;

	/**
	 * Holds NOBODY until reuse has run. The lookups below assert that a building is found, so a
	 * real id has to be set before the first refresh.
	 */
	buildingId = NOBODY;

	private readonly hold = new HeldPress(() => this.tryLvup());

	/** Shows a building; also another one while it is open. */
	override reuse({ buildingId }: { readonly buildingId: number }): void {
		// Ends the hold before the id changes, because tryLvup reads buildingId at each call and a
		// press begun on the old building would go on paying for the new one.
		this.lvupEnd();
		this.buildingId = buildingId;
	}

	/** Who works there. */
	get curHeroId(): number {
		return MgrRob.Instance.getBuildInfo(this.buildingId)!.heroId;
	}

	override onLoad(): void {
		this.closeBtn.node.on("click", this.onClose, this);
		this.addHeroBtn.node.on("click", this.onAddHeroClick, this);
		const { guide } = neighbours;
		guide.pointAt(TouchBuildLevelUp, this.lvUpBtn.node);
		guide.pointAt(TouchPutHeroButton, this.addHeroBtn.node);
		guide.pointAt(TouchCloseLevelUpView, this.closeBtn.node);
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
		this.checkBtn();
	}

	override onDisable(): void {
		this.lvupEnd();
	}

	override lateUpdate(dt: number): void {
		// The held press gets its time from here, so it can't go on while the component is
		// disabled.
		this.hold.update(dt);
	}

	refresh(): void {
		fact(this, () => this.buildingId);
		this.refreshBuild();
		this.refreshHero();
	}

	refreshBuild(): void {
		const rob = MgrRob.Instance;
		const building = rob.getBuildInfo(this.buildingId)!;
		const { buildingType, name, desc, time, outId, levelUpId, goodLevel } = rob.getBuildingCfg(this.buildingId);
		const { level } = building;
		showHome(buildingType, ROB_BUILDTYPE_COLOR[buildingType], this.typeIcon, this.typeName);
		this.titleLabel.string = `LV${level} ${textOf(name)}`;
		this.buildDescLabel.string = textOf(desc);
		this.perSpeedDesc.string = textOf("per_time_produce", { value: time });
		this.perSpeedLabel.string = NumberPlus.format(rob.getBaseOutCoin(building));
		this.maxStorageLabel.string = NumberPlus.format(rob.getBaseMaxStock(building));
		for (const icon of [this.coinIcon1, this.coinIcon2]) icon.icon = AssetCfg.Instance.get(outId)!.icon;
		this.heroLvLabel.string = `LV${goodLevel}`;

		// At the highest level the button gives way to a label. A button hidden under the finger
		// may not report the release, so the hold is ended here as well.
		const isMax = level >= rob.getBuildMaxLevel(this.buildingId);
		this.lvUpBtn.node.active = !isMax;
		this.maxLvDescLabel.node.active = isMax;
		if (isMax) this.lvupEnd();
		const canPay = rob.canLvUpBuild(this.buildingId);
		this.lvUpWord.string = textOf(level === 0 ? "rob_build" : "rob_raise");
		this.lvUpPriceIcon.icon = AssetCfg.Instance.get(levelUpId)!.icon;
		// The row of the present level holds the cost of leaving it: at level 3 this is the price
		// of going from 3 to 4. It is read at the highest level too, so the table needs a row for
		// that one.
		this.lvUpPriceLabel.string = NumberPlus.format(BuildingLevelCfg.Instance.getCfg(this.buildingId, level)!.levelCost);
		paintPrice(this.lvUpPriceLabel, canPay, { short: TOO_LITTLE });
		shutButton(this.lvUpBtn, "dear", !canPay, shortOf(levelUpId));
	}

	refreshHero(): void {
		const rob = MgrRob.Instance;
		const { curHeroId } = this;
		const hasHero = curHeroId !== NOBODY;
		// A rate of 1 or more counts as full output and picks frame 0; with a hero at 0.8 it would
		// be frame 1.
		const isFullRate = rob.getHeroAddRate(this.buildingId) >= 1;
		this.heroNode.active = hasHero;
		this.heroBuff.node.active = hasHero;
		if (hasHero) {
			const { icon, heroType, name } = HeroCfg.Instance.get(curHeroId)!;
			const isAtHome = heroType === rob.getBuildingCfg(this.buildingId).buildingType;
			this.heroIcon.icon = icon;
			showHome(heroType, isAtHome ? AT_HOME : ELSEWHERE, this.heroTypeIcon);
			this.heroNameLabel.string = textOf(name);
			this.heroBuff.spriteFrame = this.heroBuffFrames[isFullRate ? 0 : 1];
		}
		this.heroSuoNode.active = rob.getBuildInfo(this.buildingId)!.level === 0;
		// Output and storage are painted as short only when a hero is present and below the full
		// rate. An empty building keeps the normal colour, whatever its rate.
		for (const label of [this.perSpeedLabel, this.maxStorageLabel]) {
			paintPrice(label, isFullRate || !hasHero, { enough: AT_HOME, short: TOO_LITTLE });
		}
	}

	tryLvup(): void {
		const rob = MgrRob.Instance;
		const { buildingId } = this;
		const { levelUpId, buildingType } = rob.getBuildingCfg(buildingId);
		// Read before the raise, since the row is chosen by the current level; afterwards the same
		// lookup would give the price of the following step. The report below thus pairs the new
		// level with the price paid for it.
		const price = BuildingLevelCfg.Instance.getCfg(buildingId, rob.getBuildInfo(buildingId)!.level)!.levelCost;
		// A refused raise only shows what is short: no sound, no event and no report.
		if (!rob.LvUpBuild(buildingId)) {
			Toast.tip(shortOf(levelUpId));
			return;
		}
		void AudioPlayer.Instance.playEffect("Audios/levelup_gear");
		globalEvents.emit(GlobalEvent.LvUpBuild, buildingId);
		AnalyticsManager.getInstance().reportPlunderBuildingLevelUp({
			Plunder_BuildingLevel: rob.getBuildInfo(buildingId)!.level,
			Plunder_BuildingId: buildingId,
			Plunder_BuildingType: String(buildingType),
			PreciousCoin_Num: `${levelUpId}|${UserData.Instance.getItem(levelUpId)}`,
			PreciousCoin_Cost: price,
		});
	}

	/** Beginners tap once for each level; who knows the island may hold the button. */
	checkBtn(): void {
		const { node } = this.lvUpBtn;
		// onEnable comes here at every opening, so the old listeners go first; otherwise one tap
		// would raise the building several times. The choice between tap and hold stays as it is
		// until the next enabling.
		node.targetOff(this);
		if (!neighbours.guide.isCompleteSpecialGuide(TouchRobLevelButton)) {
			node.on("click", this.tryLvup, this);
			return;
		}
		node.on("hold-start", () => this.hold.begin(), this);
		node.on("hold-end", this.lvupEnd, this);
	}

	lvupEnd(): void {
		this.hold.end();
	}

	onAddHeroClick(): void {
		const { buildingId, curHeroId } = this;
		// A hero needs a finished building. At level 0 the tap shakes the level button instead, to
		// point at what has to be done first.
		if (MgrRob.Instance.getBuildInfo(buildingId)!.level === 0) {
			Toast.tip(textOf("RobBuildingLevel"));
			this.lvUpBtn.node.getComponent(Shake)!.play(0.2, 15, 15);
			return;
		}
		const data = { heroId: curHeroId, buildingId, enterType: 1 };
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRobAddHeroView, { data });
	}

	onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		// The selected building item waits for this event to unlock the map, move the view away
		// and drop its selection mark.
		globalEvents.emit(GlobalEvent.RobDetailClose);
	}
}
