import { ENHANCE_TYPE, GlobalEvent, GuidePlace, type PrefabEntry, SpecialGuideEnum, UIPrefabs } from "../../core";
import { type EventName, globalEvents } from "../../engine";
import { PartnerCfg, SkillCfg } from "../../tables";
import type { CardLook } from "../../ui";
import { MgrPartner } from "../MgrPartner";
import { MgrSkill } from "../MgrSkill";
import type { MgrSlotCards } from "../MgrSlotCards";

/** What tells partners from skills on their pages and in their popups. */
export interface CardFamily {
	readonly manager: MgrSlotCards;
	readonly rows: { get(id: number): CardLook | undefined };
	readonly enhanceType: ENHANCE_TYPE;
	/** Opens the popup that tells all about a card. */
	readonly detail: PrefabEntry;
	/** Has the page ask the player for a slot. */
	readonly selectSlot: EventName<[cardId: number]>;
	/** Places for the guide. */
	readonly guide: {
		/** The best card in the list, and the button that puts it into a slot. */
		readonly card: SpecialGuideEnum;
		readonly equip: SpecialGuideEnum;
		/** Improves all. */
		readonly improve: GuidePlace;
		/** The plus on the best card that stands in no slot. */
		readonly join: GuidePlace;
	};
}

export const partnerFamily: CardFamily = {
	get manager() {
		return MgrPartner.Instance;
	},
	rows: PartnerCfg.Instance,
	enhanceType: ENHANCE_TYPE.Panter,
	detail: UIPrefabs.PartnerDetail,
	selectSlot: GlobalEvent.PartnerOpenUIEquipSelectSlot,
	guide: {
		card: SpecialGuideEnum.TouchPartnerItem,
		equip: SpecialGuideEnum.TouchEquipPartnerButton,
		improve: GuidePlace.ImprovePartners,
		join: GuidePlace.JoinPartner,
	},
};

export const skillFamily: CardFamily = {
	get manager() {
		return MgrSkill.Instance;
	},
	rows: SkillCfg.Instance,
	enhanceType: ENHANCE_TYPE.Skill,
	detail: UIPrefabs.SkillDetail,
	selectSlot: GlobalEvent.SkillOpenUIEquipSelectSlot,
	guide: {
		card: SpecialGuideEnum.TouchSkillItem,
		equip: SpecialGuideEnum.TouchEquipSkillButton,
		improve: GuidePlace.ImproveSkills,
		join: GuidePlace.JoinSkill,
	},
};

/** Takes a card out of its slot, or puts it into a free one. When there is none, the page asks the player for a slot. */
export function toggleCard({ manager, selectSlot }: CardFamily, id: number): void {
	const slot = manager.getEquipedIdx(id);
	const free = manager.findEmptySolt();
	if (slot >= 0) manager.unequip(slot);
	else if (free >= 0) manager.equip(free, id);
	else globalEvents.emit(selectSlot, id);
}
