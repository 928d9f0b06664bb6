/*
 * Builds the tag of a partner and the detail popups for partners, skills and gear. Each popup
 * starts from detailPopup, which brings the card, its quality and two buttons, and adds its own
 * rows, placed from the top by index. The views get their nodes by path, the shared ones through
 * detailFields, so renaming a row also means changing the paths that lead to it.
 */
import { LanguageLabel, UIPrefabs } from "../../core";
import { Label, Layout, RichText, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIPool } from "../../ui";
import { heading, inset, stretched, TEXT } from "../../ui/kit";
import { BARE_DETAIL, DETAIL, detailFields, detailPopup, valueRow } from "./cardDetails";
import { UIGearDetailView } from "./UIGearDetailView";
import { UIPartnerDetailView, UIPartnerTag } from "./UIPartnerDetailView";
import { UISkillDetailView } from "./UISkillDetailView";

/**
 * The tag is registered under this path and the partner popup's pool refers to it by the same one,
 * so both have to use this constant.
 */
const TAG = "UI/UIPrefabs/UIPartnerTag";
/**
 * Fits between the rows and the buttons of a popup 640 high. The third row has its middle at 320 -
 * 184 - 2 × 76 = -16 and ends at -50, the band reaches from -80 to -172, and the buttons have
 * their middle at -240.
 */
const BAND = { y: -126, width: DETAIL.width - 76, height: 92 };

function cooldownRow(): NodeSource {
	const source = valueRow("cooldown", { lang: "cards_cooldown", index: 0, height: DETAIL.height });
	// The row must contain a node named "value" that has a component list; without it the module
	// would fail while loading, since the prefabs are built there. The LanguageLabel is added to
	// that node because cdTimeLabel is looked up on it.
	const value = source.children!.find(({ name }) => name === "value")!;
	value.components!.push(use(LanguageLabel, { dataID: "cards_seconds" }));
	return source;
}

/**
 * The skill popup has only two rows, so its text box can be higher than the band: 116 around -118,
 * from -60 to -176. In the gear popup the row "worn" gets no language id, because its name label
 * is wired as typeLabel for the view to fill. The row "difference" is wired as a whole and also by
 * its value and arrow, so the view can reach each of them separately.
 */
export default [
	prefab(
		"Game",
		TAG,
		stretched(
			"UIPartnerTag",
			"tag",
			{
				width: 150,
				height: 46,
				color: "#8A5BE8",
				components: [use(UIPartnerTag, { nameLabel: at("name", Label) })],
			},
			[heading("name", { size: 26, box: [130, 36] })],
		),
	),
	prefab(
		"Game",
		UIPrefabs.PartnerDetail.url,
		detailPopup(
			"UIPartnerDetailView",
			DETAIL,
			[
				use(UIPartnerDetailView, {
					...detailFields,
					atkValue: at("panel/attack/value", Label),
					aspdValue: at("panel/speed/value", Label),
					tagLayout: at("panel/tags", Layout),
					tagPool: at("panel/tags", UIPool),
				}),
			],
			[
				valueRow("attack", { lang: "ATK", index: 0, height: DETAIL.height }),
				valueRow("speed", { lang: "cards_speed", index: 1, height: DETAIL.height }),
				valueRow("owned", { lang: "cards_owned_ATK", index: 2, height: DETAIL.height }),
				node("tags", { y: BAND.y, width: BAND.width, height: BAND.height }, [
					use(Layout, { align: "center", spacingX: 14 }),
					use(UIPool, { prefab: prefabRef(TAG) }),
				]),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.SkillDetail.url,
		detailPopup(
			"UISkillDetailView",
			DETAIL,
			[
				use(UISkillDetailView, {
					...detailFields,
					descLabel: at("panel/about/text", RichText),
					cdTimeLabel: at("panel/cooldown/value", LanguageLabel),
				}),
			],
			[
				cooldownRow(),
				valueRow("owned", { lang: "cards_owned_ATK", index: 1, height: DETAIL.height }),
				inset("about", { ...BAND, height: 116, y: -118 }, [
					node("text", { color: TEXT }, [
						use(RichText, { face: "text", fontSize: 25, lineHeight: 30, align: "center", wrapWidth: BAND.width - 44 }),
					]),
				]),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.GearDetail.url,
		detailPopup(
			"UIGearDetailView",
			BARE_DETAIL,
			[
				use(UIGearDetailView, {
					...detailFields,
					typeLabel: at("panel/worn/name", Label),
					equipValueLabel: at("panel/worn/value", Label),
					addationNode: at("panel/difference"),
					equipAddationLabel: at("panel/difference/value", Label),
					arrawSprite: at("panel/difference/arrow", Sprite),
				}),
			],
			[
				valueRow("worn", { index: 0, height: BARE_DETAIL.height }),
				valueRow("owned", { lang: "cards_owned_bonus", index: 1, height: BARE_DETAIL.height }),
				valueRow("difference", { lang: "cards_difference", index: 2, height: BARE_DETAIL.height }, [
					node("arrow", { x: -2, y: 2, width: 36, height: 36 }, [
						use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Icon/icon_arrow_up") }),
					]),
				]),
			],
		),
	),
];
