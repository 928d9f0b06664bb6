import { ITEM_TYPE, upToDate } from "../../../core";
import { Component, component, type Label, type Node } from "../../../engine";
import { AssetCfg } from "../../../tables";
import { UIAssetHeroInfo, UIAssetInfo, type UIIcon } from "../../../ui";
import { MgrPass } from "../MgrPass";

/** How a reward stands. */
interface RewardState {
	readonly isReached: boolean;
	readonly isReceived: boolean;
	readonly isLocked?: boolean;
}

/** One reward of a level. */
@component("UIPassLevelIcon")
export class UIPassLevelIcon extends Component {
	icon!: UIIcon;
	countLabel!: Label;
	/** Covers a reward of a level ahead. */
	unactiveNode!: Node;
	receivedNode!: Node;
	/** Only premium rewards have one. */
	lockNode: Node | null = null;
	/** Shines behind a reward that waits. */
	lightNode!: Node;

	setReward({ id, count }: { readonly id: number; readonly count: number }): void {
		this.icon.icon = AssetCfg.Instance.get(id)!.icon;
		this.countLabel.string = count > 1 ? String(count) : "";
	}

	setState({ isReached, isReceived, isLocked = false }: RewardState): void {
		this.unactiveNode.active = !isReached;
		this.receivedNode.active = isReceived;
		this.lightNode.active = isReached && !isReceived;
		if (this.lockNode) this.lockNode.active = isLocked;
	}
}

/** A level of the pass, with its premium and its free reward. A tap takes the reward, or tells what it is. */
@component("UIPassLevelItem")
export class UIPassLevelItem extends Component {
	premiumIcon!: UIPassLevelIcon;
	normalIcon!: UIPassLevelIcon;
	levelLabel!: Label;
	/** The line that runs through all levels up to the player's. */
	line!: Node;

	private level = 0;

	override onLoad(): void {
		this.premiumIcon.node.on("click", () => this.take("premium", this.premiumIcon.node), this);
		this.normalIcon.node.on("click", () => this.take("normal", this.normalIcon.node), this);
	}

	setLevel(level: number): void {
		this.level = level;
		this.levelLabel.string = String(level);
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const isReached = this.level <= MgrPass.Instance.level;
		const { premiumReceived = false, normalReceived = false } = MgrPass.Instance.getLevelData(this.level) ?? {};
		this.premiumIcon.setReward(MgrPass.Instance.rewardOf("premium", this.level));
		this.normalIcon.setReward(MgrPass.Instance.rewardOf("normal", this.level));
		const isLocked = !MgrPass.Instance.premiumActive;
		this.premiumIcon.setState({ isReached, isReceived: premiumReceived, isLocked });
		this.normalIcon.setState({ isReached, isReceived: normalReceived });
		this.line.active = isReached;
	}

	private take(side: "premium" | "normal", node: Node): void {
		const pass = MgrPass.Instance;
		const place = node.convertToWorldSpaceAR();
		const isTaken =
			side === "premium" ? pass.receivePremiumReward(this.level, place) : pass.receiveNormallReward(this.level, place);
		if (!isTaken) explain(pass.rewardOf(side, this.level).id, node);
	}
}

function explain(id: number, node: Node): void {
	const info = AssetCfg.Instance.get(id)!.type === ITEM_TYPE.Hero ? UIAssetHeroInfo : UIAssetInfo;
	void info.addPop(id, node);
}
