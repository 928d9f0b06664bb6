/** Small things of the art guide, 64 by 64, without the ink line around them. */
export const ICONS = {
	coin: `
		<circle class="c1" cx="32" cy="32" r="24" fill="#FFC62E"/>
		<circle cx="32" cy="32" r="16" fill="#F09A1E"/>
		<circle cx="33" cy="33" r="14.5" fill="#FFD95A"/>
		<path fill="#F09A1E" d="M33 20 q10 12 8 19 q-2 7 -9 7 q-8 -1 -8 -8 q0 -6 9 -18Z"/>`,
	gem: `
		<path class="c1" fill="#5BD7FF" d="M16 12 H48 L60 28 L32 58 L4 28Z"/>
		<path fill="#B8F3FF" d="M16 12 L22 28 H4Z M32 12 L22 28 H42Z"/>
		<path fill="#2E9DF0" d="M22 28 H42 L32 58Z M48 12 L42 28 H60Z"/>`,
	sword: `
		<path class="c1" fill="#D9ECFF" d="M50 4 L60 4 L60 14 L30 46 L18 34Z"/>
		<path fill="#8DB5EA" d="M58 6 L27 40 L24 38Z"/>
		<path class="c1" fill="#FFC62E" d="M10 32 l5 -5 22 22 -5 5Z"/>
		<path class="c1" fill="#B5643C" d="M16 40 l8 8 -10 11 -9 -9Z"/>`,
	heart: `
		<path class="c1" fill="#FF5470" d="M32 58 C8 42 2 30 5 19 C9 6 25 5 32 18 C39 5 55 6 59 19 C62 30 56 42 32 58Z"/>
		<ellipse cx="18" cy="20" rx="6" ry="4.5" fill="#fff" opacity=".85" transform="rotate(-35 18 20)"/>`,
	shield: `
		<path class="c1" fill="#5B9BFF" d="M32 4 Q44 12 58 12 C60 36 52 52 32 61 C12 52 4 36 6 12 Q20 12 32 4Z"/>
		<path fill="#FFE07A" d="M32 14 Q40 19 50 20 C50 36 44 46 32 52Z"/>
		<path fill="#FFF3C0" d="M32 14 Q24 19 14 20 C14 36 20 46 32 52Z"/>`,
	boot: `
		<path class="c1" fill="#F08A3C" d="M20 6 H42 V30 C56 34 61 42 60 54 H18 C14 38 20 24 20 6Z"/>
		<path class="c1" fill="#FFF3DC" d="M16 4 H45 V14 H16Z"/>
		<path class="c1" fill="#8E4B32" d="M16 52 H61 V60 H16Z"/>
		<path class="c1" fill="#E9FAFF" d="M20 24 C10 26 2 20 2 12 C10 16 14 14 20 16 Z M20 36 C10 38 4 34 3 27 C10 29 14 27 20 28Z"/>`,
	burst: `
		<path class="c1" fill="#FFB52E" d="M32 2 L40 18 L57 10 L50 27 L63 36 L46 41 L48 59 L33 48 L18 60 L19 42 L1 36 L15 26 L8 9 L25 17Z"/>
		<path fill="#FFF3B8" d="M32 18 L37 27 L47 25 L42 33 L47 41 L37 40 L32 48 L28 39 L17 39 L23 32 L18 24 L28 26Z"/>`,
	clover: `
		<path fill="none" stroke="#2E9A5A" stroke-width="6" stroke-linecap="round" d="M34 34 Q36 50 46 58"/>
		<g fill="#4FD57C">
		<path class="c1" d="M32 32 C10 34 8 18 14 12 C20 6 28 10 32 32Z"/>
		<path class="c1" d="M32 32 C34 10 48 6 54 13 C58 20 54 32 32 32Z"/>
		<path class="c1" d="M32 32 C54 32 58 44 52 50 C44 56 34 50 32 32Z"/>
		<path class="c1" d="M32 32 C30 52 18 56 12 50 C6 42 12 32 32 32Z"/>
		</g>`,
	helm: `
		<path class="c1" fill="#FF7A3C" d="M30 16 C30 2 42 0 50 4 C58 10 56 20 46 20Z"/>
		<path class="c1" fill="#C9DCF5" d="M6 40 C4 20 18 10 33 10 C50 10 60 22 58 40 V52 Q50 60 42 56 V42 H22 V56 Q12 60 6 52Z"/>
		<path class="c1" fill="#FFC62E" d="M4 34 Q32 24 60 34 V43 Q32 33 4 43Z"/>
		<path fill="#3B1F4A" d="M22 43 Q32 39 42 43 V56 H22Z"/>`,
	bag: `
		<path class="c1" fill="#8E4B32" d="M20 18 C18 2 46 2 44 18 L38 20 C38 10 26 10 26 20Z"/>
		<path class="c1" fill="#D9813F" d="M8 24 Q32 8 56 24 L60 52 Q32 66 4 52Z"/>
		<path class="c1" fill="#F2A658" d="M7 22 Q32 8 57 22 L56 38 Q32 46 8 38Z"/>
		<rect class="c1" x="25" y="32" width="14" height="16" rx="4" fill="#FFD95A"/>`,
	paw: `
		<path class="c1" fill="#FFA7C4" d="M32 28 C46 28 54 42 52 51 C50 60 40 58 32 56 C24 58 14 60 12 51 C10 42 18 28 32 28Z"/>
		<g fill="#FFA7C4">
		<ellipse class="c1" cx="10" cy="29" rx="7.5" ry="9.5"/>
		<ellipse class="c1" cx="24" cy="15" rx="8" ry="10.5"/>
		<ellipse class="c1" cx="41" cy="15" rx="8" ry="10.5"/>
		<ellipse class="c1" cx="55" cy="29" rx="7.5" ry="9.5"/>
		</g>`,
	gate: `
		<path class="c1" fill="#9AA9D6" d="M4 60 V22 H14 V14 H22 V22 H28 V10 H36 V22 H42 V14 H50 V22 H60 V60Z"/>
		<path fill="#3B1F4A" d="M19 60 V44 Q32 24 45 44 V60Z"/>
		<path fill="#FFB52E" d="M33 38 q9 11 7 18 q-2 6 -8 6 q-7 -1 -7 -7 q0 -6 8 -17Z"/>`,
	shop: `
		<path class="c1" fill="#F6D9A8" d="M9 30 H55 V58 H9Z"/>
		<path fill="#8E4B32" d="M16 58 V40 H30 V58Z"/>
		<rect x="36" y="38" width="14" height="11" rx="2" fill="#7BDDF8"/>
		<path class="c1" fill="#FF5F6E" d="M8 8 H56 L62 28 Q58 36 50 34 Q44 38 38 34 Q32 38 26 34 Q20 38 14 34 Q6 36 2 28Z"/>
		<path fill="#FFF5E4" d="M20 8 H30 V35 Q22 38 15 34Z M40 8 H48 L51 34 Q46 37 40 35Z"/>`,
	chest: `
		<path class="c1" fill="#C4703C" d="M4 28 H60 V56 H4Z"/>
		<path class="c1" fill="#E8934A" d="M4 30 C4 10 12 8 20 8 H44 C52 8 60 10 60 30Z"/>
		<path class="c1" fill="#FFC62E" d="M2 26 H62 V34 H2Z M12 9 h8 V56 h-8Z M44 9 h8 V56 h-8Z"/>
		<rect class="c1" x="25" y="24" width="14" height="17" rx="4" fill="#FFE27A"/>`,
	flame: `
		<path class="c1" fill="#FF7A2E" d="M34 2 C38 16 58 24 56 42 C54 56 42 62 32 62 C18 62 8 54 8 40 C8 30 16 28 18 18 C24 20 26 24 27 28 C34 22 36 12 34 2Z"/>
		<path fill="#FFD84A" d="M33 26 C36 36 46 38 45 47 C44 56 36 58 31 58 C22 58 18 52 19 45 C20 40 26 38 26 34 C30 34 34 30 33 26Z"/>`,
	bolt: `
		<path class="c1" fill="#FFE04A" d="M36 2 L10 36 H28 L22 62 L54 24 H35Z"/>`,
	lock: `
		<path class="c1" fill="#8FA0C8" d="M18 30 V20 C18 2 46 2 46 20 V30 H38 V20 C38 12 26 12 26 20 V30Z"/>
		<rect class="c1" x="10" y="28" width="44" height="32" rx="8" fill="#FFC62E"/>
		<path fill="#3B1F4A" d="M32 37 a5 5 0 0 1 3 9 l2 8 h-10 l2 -8 a5 5 0 0 1 3 -9Z"/>`,
	star: `
		<path class="c1" fill="#FFD23E" d="M32 3 L41 22 L62 25 L46 39 L51 60 L32 49 L13 60 L18 39 L2 25 L23 22Z"/>`,
	up: `
		<path class="c1" fill="#6BE25A" d="M32 4 L60 34 H44 V60 H20 V34 H4Z"/>`,
	skull: `
		<path class="c1" fill="#FFF5E4" d="M32 5 C52 5 61 18 59 33 C58 42 50 44 48 46 V57 Q32 62 16 57 V46 C14 44 6 42 5 33 C3 18 12 5 32 5Z"/>
		<ellipse cx="21" cy="31" rx="7" ry="8" fill="#3B1F4A"/>
		<ellipse cx="43" cy="31" rx="7" ry="8" fill="#3B1F4A"/>
		<path fill="#3B1F4A" d="M32 38 l4 7 h-8Z"/>`,
	cog: `
		<path class="c1" fill="#DCE6F8" fill-rule="evenodd" d="M26 2 H38 L40 11 L47 14 L55 9 L62 19 L56 26 V34 L63 41 L56 52 L47 50 L40 54 L37 62 H26 L24 54 L17 50 L8 53 L2 43 L8 35 V28 L2 20 L9 10 L17 14 L24 11Z M32 21 a11 11 0 1 0 .1 0Z"/>`,
} as const;
