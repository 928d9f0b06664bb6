/*
 * Shows the running research and redraws its time, the wait for the next video and the price of
 * finishing now, ten times a second. `startLvup` and `complete` turn the node on and off, and the
 * ticking follows from that.
 */
import { countdown, Language, TimeUtil } from "../../core";
import { type Button, Component, component, type Label, type Node } from "../../engine";
import { UserData } from "../../player";
import { MineResearchCfg } from "../../tables";
import { busyWhile, showPrice } from "../../ui";
import { MgrMineResearch, NONE } from "../MgrMineResearch";

/**
 * In seconds. With five ticks to a dot, a new dot comes every half second.
 */
const TICK = 0.1;
/** Ticks between two dots after the title. */
const DOT_TICKS = 5;

/** Counts down while a research is under way, and offers two ways to shorten it. */
@component("UIMineResearchUpgrading")
export class UIMineResearchUpgrading extends Component {
	titleLabel!: Label;
	cdLabel!: Label;
	btnAdSkin!: Button;
	/** Lies over the video's button while the next video has to wait. */
	adCdNode!: Node;
	adCdLabel!: Label;
	btnFastSkin!: Button;
	fastValueLabel!: Label;

	/** The research that it shows, −1 for none. */
	upId = NONE;
	/**
	 * Counts the redraws of the title and is never set back; only its remainder matters.
	 */
	private repeat = 0;

	override onLoad(): void {
		this.btnAdSkin.node.on("click", this.onClickAd, this);
		// `upId` is read at the click, so the button follows whichever research is shown by then.
		this.btnFastSkin.node.on("click", () => MgrMineResearch.Instance.fastSkip(this.upId), this);
	}

	override onEnable(): void {
		this.schedule(this.refresh, TICK);
	}

	override onDisable(): void {
		this.unschedule(this.refresh);
	}

	startLvup(id: number): void {
		// Set first, as `refresh` returns at once on NONE. The node is shown last, so that it
		// appears with the right figures.
		this.upId = id;
		this.refresh();
		this.node.active = true;
	}

	complete(): void {
		this.upId = NONE;
		this.node.active = false;
	}

	/**
	 * An arrow function kept in a field: `schedule` and `unschedule` get the same function, and
	 * `this` holds inside it.
	 */
	private readonly refresh = (): void => {
		if (this.upId === NONE) return;
		const research = MgrMineResearch.Instance;
		const left = research.getLvupLastTime(this.upId);
		this.showTitle();
		this.cdLabel.string = countdown(1000 * left);
		const pause = research.getAdCd();
		this.adCdNode.active = pause > 0;
		this.adCdLabel.string = TimeUtil.msToHMS(pause * 1000);
		// Taken from the time left, so it has to be worked out again on each tick.
		const price = MineResearchCfg.Instance.getCompleteNeedDiams(this.upId, left);
		const isEnough = Number(UserData.Instance.diams) >= price;
		this.fastValueLabel.string = String(price);
		showPrice(this.btnFastSkin, this.fastValueLabel, isEnough);
	};

	private showTitle(): void {
		this.repeat++;
		const [verb, name] = ["Researching", MineResearchCfg.Instance.get(this.upId)!.name].map((id) =>
			Language.Instance.getLangByID(id),
		);
		// Counts 5 to 9 give one dot, 10 to 14 two, 15 to 19 three, and 20 starts again with none.
		this.titleLabel.string = `${verb} ${name}${".".repeat(Math.floor(this.repeat / DOT_TICKS) % 4)}`;
	}

	private onClickAd(): void {
		if (MgrMineResearch.Instance.getAdCd() > 0) return;
		// Covers the button at once; from the next tick on, `getAdCd` decides again.
		this.adCdNode.active = true;
		void busyWhile(this.btnAdSkin.node, MgrMineResearch.Instance.adSkip(this.upId));
	}
}
