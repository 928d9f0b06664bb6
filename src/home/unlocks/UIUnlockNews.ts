import { AudioPlayer, GlobalEvent, Language, Stage, UNLOCKSYS_ID } from "../../core";
import {
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type Sprite,
	type SpriteFrame,
	tween,
} from "../../engine";
import { turnForever } from "../../ui";
import { isOld, type News, news } from "./news";

const POP = 0.3;
/** How long it is there to be read, and how long it stays then if nobody taps. */
const READ = 0.8;
const STAY = 0.7;
const FLY = 0.45;
const ICON_Y = 42;
const ICON_SIZE = 1.7;

/** Celebrates each system that opens, one after another, and shows where to find it. It stops nobody from playing on. */
@component("UIUnlockNews")
export class UIUnlockNews extends Component {
	card!: Node;
	/** Everything on the card but the picture. */
	body!: Node;
	rays!: Node;
	icon!: Sprite;
	nameLabel!: Label;
	/** The pictures of all news, by their names. */
	pictures: SpriteFrame[] = [];
	/** The main screen, below which all buttons are. */
	screen!: Node;

	/** For which the card has been there. */
	private seconds = 0;
	private leave = (): void => {};

	override onLoad(): void {
		this.card.active = false;
		globalEvents.on(GlobalEvent.SystemOpened, this.onOpened, this);
		globalEvents.on(GlobalEvent.TouchScreen, this.onTouch, this);
	}

	override onDestroy(): void {
		globalEvents.targetOff(this);
	}

	/** Nothing else is covered by it. */
	override update(dt: number): void {
		this.seconds += dt;
		const { isCovered } = Stage.Instance;
		this.card.opacity = isCovered ? 0 : 255;
		if (isCovered || this.seconds >= POP + READ + STAY) this.leave();
	}

	private onOpened(system: UNLOCKSYS_ID): void {
		const one = news.find((other) => other.system === system);
		if (one) this.announce(one);
	}

	private async tell(one: News): Promise<void> {
		const { card, body, rays } = this;
		const icon = this.icon.node;
		this.icon.spriteFrame = this.pictures.find(({ name }) => name === one.picture) ?? null;
		this.nameLabel.string = Language.Instance.getLangByID(`system_${UNLOCKSYS_ID[one.system]}`);
		icon.setPosition(0, ICON_Y);
		icon.scale = ICON_SIZE;
		body.opacity = 255;
		card.scale = 0.3;
		card.active = true;
		void AudioPlayer.Instance.playEffect("Audios/unlock");
		turnForever(rays, 8);
		void tween(card).to(POP, { scale: 1 }, { easing: "backOut" }).start();
		if (await this.isRead()) {
			void tween(body)
				.to(FLY / 2, { opacity: 0 })
				.start();
			await this.flyTo(this.screen.getChildByPath(one.button));
		} else this.announce(one);
		card.active = false;
	}

	private announce(one: News): void {
		Stage.Instance.whenQuiet(() => isOld(one) || this.tell(one));
	}

	/** Who plays on has read it, unless that was at once. */
	private async isRead(): Promise<boolean> {
		this.seconds = 0;
		await new Promise<void>((resolve) => {
			this.leave = resolve;
		});
		return this.seconds >= POP + READ;
	}

	private onTouch(): void {
		if (this.seconds >= POP + READ) this.leave();
	}

	/** The picture flies to its button, which jumps for joy. */
	private async flyTo(button: Node | null): Promise<void> {
		if (!button?.activeInHierarchy) return;
		const place = this.card.convertToNodeSpaceAR(button.convertToWorldSpaceAR());
		await tween(this.icon.node)
			.to(FLY, { ...place, scale: 1 }, { easing: "quadIn" })
			.start();
		void tween(button).to(0.08, { scale: 1.3 }).to(0.3, { scale: 1 }, { easing: "backOut" }).start();
	}
}
