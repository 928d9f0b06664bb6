/**
 * The quests of the first chain, in their order. Saves of that time know a quest by its place alone. Players with such saves
 * come back for years, so the places stay; in each stands the name that its quest has now, or of another one near it, where
 * whoever was at it goes on.
 */
export const oldChain = `
pop 3, attack 3, level 1, health 3, level 3, attack 10, level 5, gear 11, gearup 1, level 7, skills 11, skillup 1,
recovery 10, level 9, partners 11, health 30, level 12, attack 40, level 16, health 45, attack 70, level 19,
skills 22, gatefar 1, level 23, heroes 5, level 25, dig 20, research 1, level 27, piggyfar 1, attack 180, level 33,
level 36, grumble 1, speed 25, gear 44, level 46, relics 1, level 63, speed 60, dig 300, level 71, hollowfar 1,
heroes 40, gear 50, level 80, relics 2, research 8, level 83, double 5, level 95, piggyfar 3, level 107, paradefar 1,
heroes 65, level 121, gatefar 5, relics 7, level 135, attack 1300, dig 700, level 150, heroes 95, partners 120,
level 165, paradefar 3, research 24, level 180, double 150, hollowfar 9, heroes 125, level 200, skills 200,
level 210, relics 12, gatefar 15, level 220, heroes 200, level 230, dig 2200, critdamage 2500, level 240,
paradefar 6, level 250, research 42, relics 16, level 260, heroes 320, piggyfar 20, level 270, gear 400, level 280,
dig 4000, hollowfar 20, level 290, heroes 500, level 300, relics 20, level 310, level 320
`
	.trim()
	.split(/,\s+/);
