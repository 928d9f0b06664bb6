import { AssetMgr, AudioPlayer, BUNDLE_NAMES, GAME_SPINE_PATH, GlobalEvent, Language, Stage } from "../../../core";
import {
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type Skeleton,
	services,
	stopTweens,
	tween,
} from "../../../engine";
import { EnemyCfg, HeroCfg } from "../../../tables";
import { bossName } from "../../levels/levelName";

const HERO_FOLDER = `${GAME_SPINE_PATH}/plimber`;
const BOSS_FOLDER = `${GAME_SPINE_PATH}/monster`;
const UNKNOWN_BOSS = "monster1";

/** How far to the right both wait, and how far apart they leave. */
const ENTRANCE = 600;
const EXIT = 450;

interface Opponents {
	readonly heroId: number;
	readonly bossId: number;
}

/** Hero and boss meet, face each other and leave for the fight. The boss wave waits for the end of it. */
@component("UIBossBattleTip")
export class UIBossBattleTip extends Component {
	leftSp!: Skeleton;
	rightSp!: Skeleton;
	vsNode!: Node;
	/** The ground on which they meet, and their names on it. */
	arena!: Node;
	names!: Node;
	heroName!: Label;
	bossName!: Label;

	private heroId = 0;
	private bossId = 0;
	private leftX = 0;
	private rightX = 0;
	/** Tells this opening from one that was closed while its figures were loading. */
	private openings = 0;
	private leave = (): void => {};

	override reuse({ heroId, bossId }: Opponents): void {
		this.heroId = heroId;
		this.bossId = bossId;
	}

	override onLoad(): void {
		this.leftX = this.leftSp.node.x;
		this.rightX = this.rightSp.node.x;
	}

	override onEnable(): void {
		globalEvents.emit(GlobalEvent.BossEntrance, true);
		const entrance = new Promise<void>((resolve) => {
			this.leave = resolve;
		});
		Stage.Instance?.waitFor(entrance);
		for (const node of [this.leftSp.node, this.rightSp.node, this.vsNode, this.names]) {
			stopTweens(node);
			node.opacity = 0;
		}
		this.leftSp.node.x = this.leftX + ENTRANCE;
		this.rightSp.node.x = this.rightX + ENTRANCE;
		stopTweens(this.arena);
		this.arena.scaleY = 0;
		void this.play();
	}

	override onDisable(): void {
		globalEvents.emit(GlobalEvent.BossEntrance, false);
		this.leave();
		this.openings++;
	}

	private async play(): Promise<void> {
		const opening = this.openings;
		const hero = HeroCfg.Instance.get(this.heroId);
		const boss = EnemyCfg.Instance.get(this.bossId);
		await Promise.all([
			dress(this.leftSp, HERO_FOLDER, hero?.uiAnim),
			dress(this.rightSp, BOSS_FOLDER, boss?.uiAnim || UNKNOWN_BOSS),
		]);
		if (opening !== this.openings) return;
		void AudioPlayer.Instance.playEffect("Audios/versus");
		const size = boss?.multi ?? 1;
		this.rightSp.node.scaleX = -size;
		this.rightSp.node.scaleY = size;
		// The hero is hidden behind the boss until they part.
		const heroNode = this.leftSp.node;
		void tween(heroNode)
			.to(0.3, { x: 0 }, { easing: "sineOut" })
			.wait(0.3)
			.set({ opacity: 255 })
			.to(0.1, { x: this.leftX })
			.wait(0.8)
			.to(0.15, { x: this.leftX - EXIT })
			.start();
		void tween(this.rightSp.node)
			.set({ opacity: 255 })
			.to(0.3, { x: 0 }, { easing: "sineOut" })
			.wait(0.3)
			.to(0.1, { x: this.rightX })
			.wait(0.8)
			.to(0.15, { x: this.rightX + EXIT })
			.start();
		const { vsNode } = this;
		void tween(vsNode)
			.wait(0.3)
			.set({ scale: 5 })
			.parallel(tween(vsNode).to(0.12, { opacity: 255 }), tween(vsNode).to(0.4, { scale: 1 }, { easing: "bounceOut" }))
			.wait(1)
			.call(() => this.node.emit("remove", this))
			.start();
		void tween(this.arena).to(0.15, { scaleY: 1 }, { easing: "backOut" }).wait(1.4).to(0.12, { scaleY: 0 }).start();
		void tween(this.names).wait(0.65).to(0.1, { opacity: 255 }).wait(0.75).to(0.1, { opacity: 0 }).start();
		this.heroName.string = Language.Instance.getLangByID(hero?.name ?? "");
		this.bossName.string = bossName(this.bossId);
	}
}

/** Gives a figure its looks. One that can't be loaded stays away; the show goes on. */
async function dress(figure: Skeleton, folder: string, name = ""): Promise<void> {
	try {
		figure.skeletonData = await AssetMgr.Instance.loadSkeleton(BUNDLE_NAMES.Game, folder, name);
		figure.play("standby", true);
	} catch (error) {
		services.log.warn("A figure of the boss's entrance is missing:", error);
	}
}
