import { BattleWorld, HeroView } from "../../battle";
import {
	type Amount,
	AssetMgr,
	AudioPlayer,
	BUNDLE_NAMES,
	COLOR_WHITE,
	IMAGE_ICON_PATH,
	Language,
	NumberPlus,
	PROP_TYPE,
	UNLOCKSYS_ID,
	upToDate,
} from "../../core";
import {
	type Button,
	Component,
	component,
	type Label,
	type Node,
	Sprite,
	type SpriteFrame,
	stopTweens,
	tween,
} from "../../engine";
import { attributeText, HeldUpgrade, MgrUser, UnlockCtrl, UserData, UserProp } from "../../player";
import { PropCfg, SysUnlockCfg } from "../../tables";
import { paintPrice, Toast } from "../../ui";

/** Stats that are systems of their own. */
const systems: Readonly<Partial<Record<PROP_TYPE, UNLOCKSYS_ID>>> = {
	[PROP_TYPE.DoubleShot]: UNLOCKSYS_ID.DoubleShotAtribute,
	[PROP_TYPE.TripleShot]: UNLOCKSYS_ID.TripleShotAtribute,
};

/** How long a gain stays beside the value after the last level that was bought. */
const GAIN_STAYS = 0.9;

/** One stat: what it is worth now, and the button that buys levels, faster and faster while it is held. */
@component("UserPropItem")
export class UserPropItem extends Component {
	iconSprite!: Sprite;
	/** The ground of the icon, and its pictures in the order of the stats. */
	tile!: Sprite;
	tiles: SpriteFrame[] = [];
	levelUpButton!: Button;
	nameLabel!: Label;
	/** The same on the lock, which covers the row. */
	lockedNameLabel!: Label;
	lockTipLabel!: Label;
	levelLabel!: Label;
	valueLabel!: Label;
	coinLabel!: Label;
	/** What the last levels have brought, beside the value; hidden after a moment. */
	gain!: Node;
	gainLabel!: Label;
	/** Coin and price. */
	price!: Node;
	/** The button's faces, at rest and pressed: when the coins reach, and when they don't. */
	openFaces: SpriteFrame[] = [];
	shortFaces: SpriteFrame[] = [];

	type = PROP_TYPE.ATK;
	private upgrade: HeldUpgrade | null = null;
	private isWithinReach: boolean | null = null;
	/** The value before the levels that the gain counts. */
	private valueBefore: Amount | null = null;

	override onLoad(): void {
		const button = this.levelUpButton.node;
		button.on("hold-start", this.onHold, this);
		button.on("hold-end", () => this.upgrade?.end(), this);
	}

	override onEnable(): void {
		this.hideGain();
		if (this.upgrade) this.showAll();
	}

	override onDisable(): void {
		this.upgrade?.end();
	}

	override lateUpdate(dt: number): void {
		this.upgrade?.update(dt);
	}

	init(type: PROP_TYPE): void {
		this.type = type;
		this.upgrade = new HeldUpgrade(type, {
			onBought: () => this.celebrate(),
			onShort: () => Toast.warn(Language.Instance.getLangByID("Not enough Coins!")),
		});
		const { name, color = COLOR_WHITE, icon } = PropCfg.Instance.get(type)!;
		this.nameLabel.string = Language.Instance.getLangByID(name);
		this.nameLabel.node.color = color;
		this.lockedNameLabel.string = this.nameLabel.string;
		this.iconSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		this.tile.spriteFrame = this.tiles[type - 1] ?? null;
		this.showAll();
	}

	/** Whether no further level can be bought. */
	get isAtEnd(): boolean {
		return UserProp.Instance.isMaxLevel(this.type, UserProp.Instance.getData(this.type)?.level);
	}

	refresh(): void {
		this.levelLabel.string = `Lv ${UserProp.Instance.getData(this.type)?.level}`;
		this.valueLabel.string = attributeText(this.type, valueInForce(this.type));
		this.coinLabel.string = NumberPlus.format(UserProp.Instance.lvupCoins(this.type));
		this.price.active = !this.isAtEnd;
		this.levelUpButton.shut("over", this.isAtEnd);
		this.levelUpButton.node.getChildByName("max")!.active = this.isAtEnd;
	}

	private showAll(): void {
		for (const show of [this.refresh, this.showPrice, this.showLock]) upToDate(this, show);
	}

	/** Levels that follow one another count as one gain. */
	private onHold(): void {
		this.valueBefore ??= MgrUser.Instance.calcProp(this.type);
		this.upgrade?.begin();
	}

	private showPrice(): void {
		const isWithinReach = UserProp.Instance.levelUpEnable(this.type) && !this.isAtEnd;
		if (isWithinReach === this.isWithinReach) return; // a pressed button stays down
		this.isWithinReach = isWithinReach;
		const [face, pressed] = isWithinReach ? this.openFaces : this.shortFaces;
		this.levelUpButton.getComponent(Sprite)!.spriteFrame = face!;
		this.levelUpButton.pressedSprite = pressed!;
		paintPrice(this.coinLabel, isWithinReach);
	}

	private showLock(): void {
		const system = systems[this.type];
		const isOpen = system === undefined || UnlockCtrl.Instance.isUnlock(system);
		UnlockCtrl.Instance.refreshUnlockNodeState(isOpen, this.node);
		const row = system && SysUnlockCfg.Instance.getUnlockDataBySysType(system);
		if (row) this.lockTipLabel.string = UnlockCtrl.Instance.getUnclockTips(row);
	}

	/** Levels were bought: everybody shall see and hear it. */
	private celebrate(): void {
		this.refresh();
		this.showGain();
		if (!UserData.Instance.modeLow) {
			void BattleWorld.Instance?.hero?.getComponentInChildren(HeroView)?.playLvup();
		}
		void AudioPlayer.Instance.playEffect("Audios/levelup_prop");
	}

	private showGain(): void {
		const gain = NumberPlus.sub(MgrUser.Instance.calcProp(this.type), this.valueBefore ?? "0");
		this.gainLabel.string = `+${gainText(this.type, gain)}`;
		this.gain.active = true;
		this.unschedule(this.hideGain);
		this.scheduleOnce(this.hideGain, GAIN_STAYS);
		const value = this.valueLabel.node;
		stopTweens(value);
		value.scale = 1.2;
		void tween(value).to(0.15, { scale: 1 }).start();
	}

	private readonly hideGain = (): void => {
		this.gain.active = false;
		this.valueBefore = null;
	};
}

/** Recovery grows by less than one with each level: a rounded gain would promise more than comes. */
function gainText(type: PROP_TYPE, gain: string): string {
	const isSmall = type === PROP_TYPE.HPRecovery && !NumberPlus.compare(gain, 10);
	return isSmall ? String(Number(NumberPlus.toFixed(gain, 1))) : attributeText(type, gain);
}

/** What the hero has at the moment; to his attack speed, what lasts only a while is added apart. */
function valueInForce(type: PROP_TYPE): Amount {
	return type === PROP_TYPE.ASPD ? MgrUser.Instance.calcTotalAspd() : MgrUser.Instance.calcProp(type);
}
