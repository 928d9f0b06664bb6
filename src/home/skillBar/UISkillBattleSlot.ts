import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, SKILL_STATE } from "../../core";
import { Button, Component, component, type Label, type Node, type Sprite } from "../../engine";
import { SkillCfg } from "../../tables";
import { dropLock } from "../../ui";

/** Width of a skill's icon. */
const ICON_WIDTH = 60;

/** The button of one skill slot. It shows what the battle reports. */
@component("UISkillBattleSlot")
export class UISkillBattleSlot extends Component {
	iconSprite!: Sprite;
	/** Filled as far as the skill still has to cool down. */
	cdSprite!: Sprite;
	/** Filled as far as its effect still lasts. */
	durationSprite!: Sprite;
	/** Whole seconds until the skill is ready. */
	cdLabel!: Label;
	emptyNode!: Node;
	/** Covers a slot that is not open yet; its last child is the lock that falls off. */
	lockNode!: Node;
	/** The ground of the button: ready or cooling, and while the effect lasts. */
	normalSp!: Node;
	durationSp!: Node;

	slotIndex = 0;
	/** −1 for none. */
	skillId = -1;

	override onEnable(): void {
		this.showCooldown(0, 1);
		this.showDuration(0, 1);
	}

	/** Fills and state stay as they are: the battle reports them. */
	setSkill(id: number): void {
		this.skillId = id;
		this.emptyNode.active = id < 0;
		if (id < 0) {
			this.iconSprite.spriteFrame = null;
			this.clear();
			return;
		}
		const { icon } = SkillCfg.Instance.get(id)!;
		const frame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		this.iconSprite.spriteFrame = frame;
		if (frame) this.iconSprite.node.scale = ICON_WIDTH / frame.rawWidth;
	}

	clear(): void {
		this.showCooldown(0, 1);
		this.showDuration(0, 1);
		this.setStatus(SKILL_STATE.Idle);
	}

	setStatus(state: SKILL_STATE): void {
		const isActing = state === SKILL_STATE.Duration;
		const isCooling = state === SKILL_STATE.Cd;
		if (!isActing) this.getComponent(Button)!.shut("busy", isCooling);
		this.iconSprite.setState(isCooling ? "gray" : "normal");
		this.normalSp.active = !isActing;
		this.durationSp.active = isActing;
		if (isCooling) this.showDuration(0, 1);
		else this.showCooldown(0, 1);
	}

	showCooldown(left: number, total: number): void {
		this.cdSprite.fillRange = left / total;
		this.cdLabel.string = left > 0 ? String(Math.ceil(left)) : "";
	}

	showDuration(left: number, total: number): void {
		this.durationSprite.fillRange = left / total;
	}

	/** The lock rattles and falls off. `loosened` is called when it begins to fall. */
	dropLock(loosened?: () => void): Promise<boolean> {
		return dropLock(this.node, this.lockNode, loosened);
	}
}
