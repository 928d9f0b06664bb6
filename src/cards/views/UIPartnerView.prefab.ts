/*
 * Lays out the menu page of partners from the parts shared by card pages. A bar of slots, a list
 * using the partner card and a footer go into cardPageParts, and the paths beginning with
 * "body/sheet/" lead UIPartnerView to them.
 */
import { UIPrefabs } from "../../core";
import { Button, Label } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { LowScreen, UISlot, UISlots } from "../../ui";
import { button, menuPage, sentence } from "../../ui/kit";
import { cardPageFields, cardPageParts, PARTNER_ITEM, slot, slotFields } from "./cardPage";
import { UIPartnerView } from "./UIPartnerView";

/**
 * Gives slot0 to slot4; a slot's index is also added to UNLOCKSYS_ID.Partner to find the system
 * that unlocks it.
 */
const SLOTS = 5;

export default prefab(
	"Game",
	UIPrefabs.PagePartner.url,
	menuPage(
		"UIPartnerView",
		{ title: "menu_partner", color: "#F08AB4" },
		[
			use(UIPartnerView, {
				...cardPageFields("body/sheet/"),
				slots: at("body/sheet/slots", UISlots),
				ownedAtkValue: at("body/sheet/footer/owned", Label),
				btnClose: at("body/top/close", Button),
			}),
		],
		cardPageParts({
			slotBar: use(UISlots),
			slots: Array.from({ length: SLOTS }, (_, index) => slot(`slot${index}`, use(UISlot, slotFields))),
			template: PARTNER_ITEM,
			components: [use(LowScreen)], // skills lie on a page that shrinks as a whole
			footer: [
				sentence("owned", { x: -342, size: 31, align: "left", box: [330, 44] }),
				button("enhance", { x: 186, y: 4, width: 330, size: "medium", lang: "btn_enhance_all" }),
			],
		}),
	),
);
