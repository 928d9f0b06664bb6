/** What lists, cards and buttons say of everything that can be owned, worn and improved. */
export default {
	item_unowned: { en: "Not found", zh: "未拥有" },
	item_equiped: { en: "Equipped", zh: "已装备" },
	btn_equip: { en: "Equip", zh: "装备" },
	btn_remove: { en: "Take off", zh: "卸下" },
	title_enhance: { en: "Enhance", zh: "强化" },
};
