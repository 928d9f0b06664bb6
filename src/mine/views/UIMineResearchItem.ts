/*
 * Draws one research as a cell: its icon, its progress, a frame for its status and lines to the
 * researches before it. `setResearch` has to come first, since the rest reads the id that it
 * stores; the lines are drawn afterwards and refreshed apart from the cell. The info panel uses
 * the same component without lines.
 */
import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, Language, RedDotParam } from "../../core";
import { component, type Label, type Node, type Sprite, type SpriteFrame } from "../../engine";
import { MineResearchCfg } from "../../tables";
import { drawLink, lightLink } from "../../ui";
import { MgrMineResearch } from "../MgrMineResearch";
import { MINE_RESEARCH_STATUS } from "../research";

/** A research in the tree, with lines to what comes before it. */
@component("UIMineResearchItem")
export class UIMineResearchItem extends RedDotParam {
	progressText!: Label;
	iconSprite!: Sprite;
	statusSprite!: Sprite;
	activateSpriteFrame!: SpriteFrame;
	maxSpriteFrame!: SpriteFrame;
	/** Lies unseen in the item; each line is a copy. */
	linkLine: Node | null = null;

	/**
	 * 0 until `setResearch`; `refresh` needs an id that is in the table.
	 */
	mineResearchId = 0;
	/** One to each research that comes before. */
	lineLines: Node[] = [];

	override getRedDotParam(): number {
		return this.mineResearchId;
	}

	/** Shows another research. */
	setResearch(id: number): void {
		this.mineResearchId = id;
		this.setIcon(MineResearchCfg.Instance.get(id)!.icon);
		this.refresh();
	}

	refresh(): void {
		const { level, status } = MgrMineResearch.Instance.getData(this.mineResearchId);
		const { maxLevel } = MineResearchCfg.Instance.get(this.mineResearchId)!;
		this.setProgress(level, maxLevel);
		this.setStatus(status === MINE_RESEARCH_STATUS.Close, status === MINE_RESEARCH_STATUS.MaxLevel);
	}

	setStatus(isClosed: boolean, isFinished: boolean): void {
		// A closed research has the same frame as an open one; only the grey below tells them
		// apart.
		this.statusSprite.spriteFrame = isFinished ? this.maxSpriteFrame : this.activateSpriteFrame;
		for (const sprite of [this.statusSprite, this.iconSprite]) sprite.setState(isClosed ? "gray" : "normal");
	}

	setIcon(icon: string): void {
		this.iconSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
	}

	setProgress(level: number, highest: number): void {
		// Level 3 of 5 reads "3/5"; 5 of 5 reads as the word for "Max".
		this.progressText.string = level === highest ? Language.Instance.getLangByID("Max") : `${level}/${highest}`;
	}

	/** Draws a line to each of these, behind both. */
	creatLineLines(before: readonly Node[]): void {
		// `before` has to be in the order of the table's `pre`, because each line is later matched
		// to its research by index. The item needs its `linkLine` here.
		this.lineLines = before.map((to) => drawLink(this.linkLine!, this.node, to));
		this.refreshLinkLineStatus();
	}

	/**
	 * The light depends on the other research, not on this one, so it has to be refreshed when any
	 * of those changes.
	 */
	refreshLinkLineStatus(): void {
		const { pre } = MineResearchCfg.Instance.get(this.mineResearchId)!;
		for (const [index, line] of this.lineLines.entries()) {
			const { status } = MgrMineResearch.Instance.getData(pre[index]);
			// Being open is not enough: a research before this one that stands at 4 of 5 leaves
			// its line unlit.
			lightLink(line, status === MINE_RESEARCH_STATUS.MaxLevel);
		}
	}
}
