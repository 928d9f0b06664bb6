import { GlobalEvent, NumberPlus, QUEST_ACTIVE_ID, UNLOCKSYS_ID } from "../core";
import { component } from "../engine";
import { MgrUser } from "../player";
import { PartnerCfg, type PartnerInfo, PartnerLevelCfg } from "../tables";
import type { CatalogueEntry, Grant } from "./card";
import type { CardKind } from "./MgrCards";
import { MgrSlotCards, type SlotRow, slotOfSystem } from "./MgrSlotCards";

export interface PartnerProps {
	/** What one attack deals, before the player's bonuses for partners. */
	readonly atk: string;
	/** Percent that owning the partner gives. */
	readonly owned: string;
	/** Attacks a second. */
	readonly aspd: number;
}

/** The animals and neighbours who fight beside the hero. */
@component("MgrPartner")
export class MgrPartner extends MgrSlotCards {
	declare static Instance: MgrPartner;

	protected override readonly kind: CardKind = {
		saveKey: "user_partner_owned",
		rows: PartnerCfg.Instance,
		levels: PartnerLevelCfg.Instance,
		mergeCount: "PARTNERMAXLEVEL_NUM",
		activity: QUEST_ACTIVE_ID.EnhancePartner,
		events: {
			levelUp: GlobalEvent.PartnerLevelUp,
			levelUpAll: GlobalEvent.PartnerLevelUpAll,
			merge: GlobalEvent.PartnerTrans,
			mergeAll: GlobalEvent.PartnerTransAll,
			owned: GlobalEvent.PartnerOwnedChange,
		},
		afterGrants: ["save", "level-ups", "bonuses", "owned"],
		afterMerges: ["bonuses", "owned", "level-ups"],
	};
	protected override readonly slots: SlotRow = {
		saveKey: "user_partner_equipped",
		count: 5,
		firstSystem: UNLOCKSYS_ID.Partner,
		changed: GlobalEvent.PartnerEquipedChange,
		property: "WearPartner",
	};
	private readonly viewScales = new Map<number, number>();

	override initLoadData(): void {
		this.bonus.active();
		this.calcAllProp();
	}

	addPartner(id: number, count = 1): void {
		this.grant(id, count);
	}

	addPartners(grants: readonly Grant[]): void {
		this.grantAll(grants);
	}

	/** Every partner, and what the player has of each. */
	getAllPartners(): CatalogueEntry<PartnerInfo>[] {
		return this.catalogue(Object.values(PartnerCfg.Instance.cfg));
	}

	convertPartnerSysIdToSlotIndex(system: number): number {
		return slotOfSystem(system);
	}

	/** How many partners with this tag stand in a slot. */
	getEquipTagCnt(tag: number): number {
		return this.equippedIds.filter((id) => tagsOf(id).includes(tag)).length;
	}

	// Attributes

	/** Percent that owning all partners gives. */
	get allOwnedAtk(): string {
		return String(this.bonus.value);
	}

	/** How a partner fights at its level now, or would at level 1. */
	getProp(id: number): PartnerProps {
		const { atk, atkUP, aspd } = PartnerCfg.Instance.get(id)!;
		const level = this.getData(id)?.level ?? 1;
		const percent = NumberPlus.add(atk, NumberPlus.mul(atkUP, level - 1));
		return {
			atk: NumberPlus.div(NumberPlus.mul(MgrUser.Instance.calcAtk(), percent), 100),
			owned: this.calcOwnedProp(id, level),
			aspd,
		};
	}

	// Looks

	/** How much larger than usual a partner is: never smaller. */
	getPartnerViewScale(id: number): number {
		return Math.max(1, ...tagsOf(id).map((tag) => this.viewScales.get(tag) ?? 1));
	}

	setPartnerViewScale(tag: number, scale: number): void {
		this.viewScales.set(tag, scale);
	}
}

function tagsOf(id: number): readonly number[] {
	return PartnerCfg.Instance.get(id)?.flg ?? [];
}
