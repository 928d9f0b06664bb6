/*
 * Shows the outcome of one fight and sends the player back to its ranking. The result is handed
 * over through reuse and kept, because onEnable fills the labels from it and close still needs its
 * rankId.
 */
import { AudioPlayer, Language, NumberPlus } from "../../core";
import { type Button, Component, component, type Label, type Node } from "../../engine";
import { MgrRankAct } from "../../modes";
import { turnForever, VIEW_ANIM_EVENT } from "../../ui";

interface FightResult {
	readonly rankId: number;
	readonly isWin: boolean;
	/** What was paid: applause, then ribbons. */
	readonly reward: { readonly nums: readonly number[] };
}

/** What a fight at the fair has brought; it leads back to the ranking. */
@component("UIRankRewardView")
export class UIRankRewardView extends Component {
	btnClose!: Button;
	skinNode1!: Node;
	skinNode2!: Node;
	rankPointLabel!: Label;
	rankCointLabel!: Label;
	titleLabel!: Label;

	private result!: FightResult;

	/**
	 * Has to run before onEnable, which destructures the result and would throw without one.
	 */
	override reuse(result: FightResult): void {
		this.result = result;
	}

	override onLoad(): void {
		this.btnClose.node.on("click", this.close, this);
		this.node.on("anim-in-start", () => void AudioPlayer.Instance.playEffect("Audios/present"), this);
	}

	override onEnable(): void {
		const { isWin, reward } = this.result;
		// The order in nums decides the label: [112, 21] gives 112 points and 21 coins, while an
		// empty list gives 0 for both.
		const [points = 0, coins = 0] = reward.nums;
		this.rankPointLabel.string = NumberPlus.format(points);
		this.rankCointLabel.string = NumberPlus.format(coins);
		this.titleLabel.string = Language.Instance.getLangByID(isWin ? "rank_won" : "rank_lost");
		for (const node of [this.skinNode1, this.skinNode2]) {
			turnForever(node);
		}
	}

	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		MgrRankAct.Instance.openRankActView(this.result.rankId);
	}
}
