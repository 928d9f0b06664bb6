import { ICONS } from "./icons";

/** Things of this world that nobody else has drawn, 64 by 64; each entry is a part with an ink line of its own. */
export const THINGS = {
	/** A hazel twig that pulls its bearer along: two handles below, the trembling tip above. */
	dowsingFork: [
		`<path class="c1" fill="#C98A4C" d="M27 6Q32 1 37 6L37 24C44 32 54 44 60 54Q60 61 53 60C45 52 37 42 32 34C27 42 19 52 11 60Q4 61 4 54C10 44 20 32 27 24Z"/>
		<path fill="#F6D9A8" d="M28 6Q32 2 36 6L35 10H29Z"/>`,
		`<path class="c1" fill="#5FE08A" d="M37 22C38 10 48 5 60 7C60 19 50 26 37 22Z"/>`,
		`<path class="c1" fill="#7BDDF8" d="M13 5C17 11 21 15 21 20C21 25 17 28 13 28C9 28 5 25 5 20C5 15 9 11 13 5Z"/>`,
	],
	/** Powder in a twist of paper. */
	pinch: [
		`<path class="c1" fill="#B46CF0" d="M8 30C12 20 22 22 28 12C36 18 34 20 42 18C50 20 54 26 56 30Q32 42 8 30Z"/>`,
		`<path class="c1" fill="#FFF1D6" d="M2 24Q18 36 32 34Q46 36 62 24L37 60Q32 66 27 60Z"/>
		<path fill="#E9C998" d="M32 34Q46 36 62 24L37 60Q34 63 32 63Z"/><path fill="#C79BFF" d="M14 35L27 39L24 50Z"/>`,
		`<path class="c1" fill="#F3DCFF" d="M44 0L47 7L54 10L47 13L44 20L41 13L34 10L41 7Z"/><path class="c1" fill="#F3DCFF" d="M17 2L19 7L24 9L19 11L17 16L15 11L10 9L15 7Z"/>`,
	],
	/** Curls of silver, as they fall from a polished ring. */
	curls: [
		`<path fill="none" stroke="#A9B9DC" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" d="M8 54L6 49L5 44L6 39L9 36L13 33L17 32L21 33L25 35L28 38L29 41L29 45L27 48L25 50L22 52L19 52L17 51L15 50L13 47L13 45L13 43L15 41L16 40L18 40L19 40L20 41"/><path fill="none" stroke="#DDE6F5" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M8 54L6 49L5 44L6 39L9 36L13 33L17 32L21 33L25 35L28 38L29 41L29 45L27 48L25 50L22 52L19 52L17 51L15 50L13 47L13 45L13 43L15 41L16 40L18 40L19 40L20 41"/>`,
		`<path fill="none" stroke="#B9C8E8" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" d="M58 51L54 55L49 57L45 57L40 55L37 52L35 48L34 43L35 39L38 36L41 34L45 33L48 34L51 35L53 38L54 41L53 44L52 46L51 48L48 49L46 49L44 48L43 47L42 45L42 44L43 42"/><path fill="none" stroke="#E9F1FC" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M58 51L54 55L49 57L45 57L40 55L37 52L35 48L34 43L35 39L38 36L41 34L45 33L48 34L51 35L53 38L54 41L53 44L52 46L51 48L48 49L46 49L44 48L43 47L42 45L42 44L43 42"/>`,
		`<path fill="none" stroke="#D3DFF5" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" d="M33 36L28 35L23 32L20 28L18 23L19 18L21 14L24 10L28 9L32 9L36 10L39 12L41 16L41 19L41 22L39 25L36 27L34 27L31 27L29 26L28 24L27 22L27 20L28 18L29 17L30 17"/><path fill="none" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="M33 36L28 35L23 32L20 28L18 23L19 18L21 14L24 10L28 9L32 9L36 10L39 12L41 16L41 19L41 22L39 25L36 27L34 27L31 27L29 26L28 24L27 22L27 20L28 18L29 17L30 17"/>`,
	],
	banknote: [
		`<path class="c1" fill="#5FC46A" d="M2 14Q32 6 62 14V50Q32 42 2 50Z"/><ellipse cx="32" cy="30" rx="15" ry="14" fill="#D5F5C0"/>
		<path fill="#F4572E" d="M33 18C39 25 43 29 41 35C39 40 35 41 32 41C27 41 23 38 23 34C23 29 31 26 33 18Z"/><path fill="#2E8B4A" d="M7 18h7v7H7Z M50 17h7v7h-7Z M7 38h7v7H7Z M50 37h7v7h-7Z"/>`,
	],
	corkscrew: [
		`<path class="c1" fill="#C9DCF5" d="M28 14H36V24C48 24 50 32 40 35C52 37 50 45 39 47C47 49 44 55 36 56L32 63L27 56C36 54 40 51 30 49C16 47 16 39 28 37C36 35 38 33 30 33C14 32 14 24 28 23Z"/>`,
		`<path class="c1" fill="#D9813F" d="M6 4Q32 -1 58 4Q63 10 58 17Q32 21 6 17Q1 10 6 4Z"/>
		<path fill="#FFC62E" d="M27 1H37V20H27Z"/>`,
	],
	flask: [
		`<path class="c1" fill="#C9EAFF" d="M24 12H40V24C54 29 60 38 60 46C58 58 46 62 32 62C18 62 6 58 4 46C4 38 10 29 24 24Z"/>
		<path fill="#FFB52E" d="M10 36Q20 31 32 36T54 36C60 50 48 58 32 58C16 58 4 50 10 36Z"/>
		<path fill="#FFF3B8" d="M32 36l3.500 6.500 7.500 1-5.500 5 1.500 7.500-7-3.500-7 3.500 1.500-7.500-5.500-5 7.500-1Z"/>`,
		`<path class="c1" fill="#B5643C" d="M22 2H42V14H22Z"/>`,
	],
	/** The head of the horse on the merry-go-round. */
	horse: [
		`<path class="c1" fill="#8A94B4" d="M18 54C18 42 22 36 20 30L12 34Q6 32 8 26L20 14C24 8 30 8 34 6L37 12C48 16 52 34 48 54Z"/>
		<path fill="#F04A5C" d="M34 8C48 10 55 24 52 42L46 30L44 42L40 26L36 30L36 18Z"/>
		<circle cx="25" cy="20" r="3" fill="#3B1F4A"/>`,
	],
	sack: [
		`<path class="c1" fill="#E0B070" d="M22 18H42C56 28 62 42 58 54Q54 62 32 62Q10 62 6 54C2 42 8 28 22 18Z"/>
		<path fill="#D9603C" d="M33 28C40 36 44 40 43 47C42 53 37 55 32 55C26 55 21 52 21 46C21 40 29 36 33 28Z"/>
		<path fill="#FFD95A" d="M33 40C36 43 38 46 37 49C36 52 34 52 32 52C29 52 27 50 27 48C27 45 31 44 33 40Z"/>`,
		`<path class="c1" fill="#E0B070" d="M16 4Q24 8 32 3Q40 8 48 4L42 18H22Z"/><path class="c1" fill="#F04A5C" d="M19 15H45V22H19Z"/>`,
	],
	barrow: [
		`<g transform="translate(8 -6) scale(.5)">${ICONS.coin}</g><g transform="translate(29 -7) scale(.5)">${ICONS.coin}</g><g transform="translate(18 -13) scale(.5)">${ICONS.coin}</g>`,
		`<path class="c1" fill="#C4703C" d="M0 18L6 15L14 22H56L46 44H20Z"/><path fill="#E8934A" d="M16 24H53L50 30H19Z"/>`,
		`<path class="c1" fill="#8E4B32" d="M14 42H22L18 60H10Z"/>`,
		`<circle class="c1" cx="46" cy="50" r="12" fill="#8FA0C8"/><circle cx="46" cy="50" r="5" fill="#FFF5E4"/>`,
	],
	satchel: [
		`<path class="c1" fill="#8E4B32" d="M8 26C8 -4 56 -4 56 26H49C49 6 15 6 15 26Z"/>`,
		`<path class="c1" fill="#D9813F" d="M5 24H59V54Q56 61 32 61Q8 61 5 54Z"/>
		<path class="c1" fill="#F2A658" d="M4 21H60V34Q58 44 32 44Q6 44 4 34Z"/><path class="c1" fill="#FFD95A" d="M26 36H38V50H26Z"/>`,
	],
	strongbox: [
		`<path class="c1" fill="#7C8AB4" d="M5 26H59V58H5Z"/><path class="c1" fill="#A9B8DC" d="M5 28V18Q5 8 16 8H48Q59 8 59 18V28Z"/>
		<path class="c1" fill="#5A6488" d="M12 8H20V58H12Z M44 8H52V58H44Z"/>`,
		`<path class="c1" fill="#FFC62E" d="M24 22H40V42H24Z"/><path fill="#3B1F4A" d="M32 26a4 4 0 0 1 2.500 7l1.500 6h-8l1.500-6A4 4 0 0 1 32 26Z"/>`,
	],
	coach: [
		`<path class="c1" fill="#FFC62E" d="M20 10Q20 2 32 2Q44 2 44 10Z"/>`,
		`<path class="c1" fill="#8A5BE8" d="M8 12Q32 4 56 12L50 46Q32 54 14 46Z"/><path fill="#FFE9C4" d="M16 17Q22 15 29 15V29H18Z M48 17Q42 15 35 15V29H46Z"/>`,
		`<g fill="#C4703C"><circle class="c1" cx="15" cy="50" r="12"/><circle class="c1" cx="49" cy="50" r="12"/></g>
		<g fill="#FFE27A"><circle cx="15" cy="50" r="5"/><circle cx="49" cy="50" r="5"/></g>`,
	],
	slippers: [
		`<path class="c1" fill="#F04A5C" d="M22 8C34 4 44 10 48 16C58 18 64 26 61 32Q40 38 20 32C14 24 14 14 22 8Z"/><path fill="#8E2A4A" d="M22 13C30 8 38 13 40 19Q30 25 20 21Z"/>`,
		`<path class="c1" fill="#FF7A6E" d="M8 34C20 28 32 34 36 41C48 42 58 48 56 57Q32 65 6 58C1 50 1 40 8 34Z"/><path fill="#8E2A4A" d="M9 39C18 33 27 39 28 45Q17 51 7 47Z"/>`,
		`<circle class="c1" cx="52" cy="49" r="8" fill="#FFF5E4"/>`,
	],
	bellows: [
		`<path class="c1" fill="#8FA0C8" d="M52 4L62 12L48 28L39 21Z"/>`,
		`<path class="c1" fill="#B5643C" d="M44 16C52 24 50 42 40 50C30 60 20 58 16 52L8 62L2 57L10 47C4 42 4 32 13 23C22 14 36 10 44 16Z"/>
		<path fill="#F2A658" d="M41 20C46 27 44 38 36 45C28 53 20 52 17 47C12 43 12 35 19 28C26 20 36 16 41 20Z"/>
		<path fill="#FFD95A" d="M32 24a6 6 0 1 0 .1 0ZM22 36a5 5 0 1 0 .1 0Z"/>`,
	],
	wateringCan: [
		`<path class="c1" fill="#3F8FF0" d="M34 18C34 0 62 4 60 30C60 42 54 48 48 50L44 44C54 40 54 14 46 12C42 12 42 16 42 20Z"/>`,
		`<path class="c1" fill="#7CCBFF" d="M2 12L12 7L27 32V46Z"/><path class="c1" fill="#5FB2FF" d="M20 20H48L51 56Q35 63 19 56Z"/><path fill="#FFE27A" d="M20 30H49L49.500 37H20Z"/>`,
		`<path class="c1" fill="#FFC62E" d="M0 15L11 2L17 8L5 20Z"/>`,
	],
	gnome: [
		`<path class="c1" fill="#3F8FF0" d="M14 44Q32 36 50 44L56 60Q32 66 8 60Z"/>`,
		`<path class="c1" fill="#FFDDBF" d="M16 26H48V40Q32 48 16 40Z"/><g fill="#3B1F4A"><ellipse cx="25" cy="32" rx="2.500" ry="3.500"/><ellipse cx="39" cy="32" rx="2.500" ry="3.500"/></g>`,
		`<path class="c1" fill="#FFF5E4" d="M13 35Q22 41 32 37Q42 41 51 35C54 46 44 58 32 61C20 58 10 46 13 35Z"/><circle class="c1" cx="32" cy="37" r="5" fill="#FF9A8A"/>`,
		`<path class="c1" fill="#F04A5C" d="M36 1C42 10 50 20 54 29Q32 20 10 29C14 16 24 6 36 1Z"/>`,
	],
	signet: [
		`<path class="c1" fill="#C03044" d="M32 26C46 22 62 32 58 44C64 56 48 64 38 60C26 66 8 62 8 50C0 40 12 26 32 26Z"/><ellipse cx="33" cy="45" rx="17" ry="11" fill="#8E1A34"/>
		<path fill="#F0707C" d="M34 36C38 41 43 44 42 49C40 53 36 54 33 54C28 54 25 51 25 48C25 44 32 41 34 36Z"/>`,
		`<path class="c1" fill="#D9813F" d="M40 1Q52 -1 54 8L48 20H38L33 9Q34 3 40 1Z"/><path class="c1" fill="#FFC62E" d="M33 18H52L54 28H30Z"/>`,
	],
	anvil: [
		`<path class="c1" fill="#6A7598" d="M18 34H46L44 46L54 52V61H10V52L20 46Z"/>`,
		`<path class="c1" fill="#9AA9D0" d="M14 16H60V28Q56 38 42 38H24C22 32 10 32 2 20Q8 18 14 18Z"/><path fill="#D5E0F6" d="M16 18H58V23H17Z"/>`,
		`<path class="c1" fill="#FFC62E" d="M34 0L37 6L43 5L40 11L44 16H26L30 10L26 4L32 5Z"/>`,
	],
	whetstone: [
		`<path class="c1" fill="#B5643C" d="M4 44H60V52H54V62H46V52H18V62H10V52H4Z"/>`,
		`<circle class="c1" cx="32" cy="29" r="24" fill="#A9B4CC"/><circle cx="32" cy="29" r="16" fill="#C9D3E6"/><circle cx="32" cy="29" r="5" fill="#5A6488"/>`,
		`<path class="c1" fill="#D9ECFF" d="M40 2L63 10L60 17L38 12Z"/><path class="c1" fill="#FFC62E" d="M32 2L36 7L42 6L39 11L42 17L35 14L30 18L30 12L25 9L31 8Z"/>`,
	],
	railCart: [
		`<g transform="translate(10 -2) scale(.42)">${ICONS.gem}</g><g transform="translate(30 -4) scale(.46)">${ICONS.coin}</g>`,
		`<path class="c1" fill="#8FA0C8" d="M3 18H61L53 46H11Z"/><path fill="#5A6488" d="M3 18H61L59 26H5Z"/><path fill="#C9D6EC" d="M19 30H24L26 42H22Z M40 30H45L42 42H38Z"/>`,
		`<g fill="#C4703C"><circle class="c1" cx="20" cy="50" r="9"/><circle class="c1" cx="44" cy="50" r="9"/></g><path class="c1" fill="#6A7598" d="M0 58H64V63H0Z"/>`,
	],
	spiderHarp: [
		`<path class="c1" fill="#FFC62E" d="M8 6Q14 0 22 4C34 10 48 8 58 4L62 11C58 30 46 50 30 62L20 62C8 46 4 24 8 6ZM16 14C14 28 18 42 25 53C38 42 48 28 52 14C40 18 28 18 16 14Z"/>
		<path fill="#FFF5E4" d="M22 17H25V50L22 45Z M30 18H33V46H30Z M38 17H41V36H38Z M18 30H46V33H18Z"/>`,
		`<circle class="c1" cx="34" cy="32" r="7" fill="#8A5BE8"/><path fill="#8A5BE8" d="M24 24L30 28M44 24" /><g fill="#3B1F4A"><circle cx="32" cy="31" r="1.800"/><circle cx="37" cy="31" r="1.800"/></g>`,
	],
	chandelier: [
		`<path class="c1" fill="#FFC62E" d="M29 0H35V22H29Z"/>`,
		`<g fill="#FFF5E4"><path class="c1" d="M5 22H14V38H5Z"/><path class="c1" d="M27 18H37V36H27Z"/><path class="c1" d="M50 22H59V38H50Z"/></g>
		<g fill="#FF8A2E"><path d="M10 8Q15 15 10 22Q4 15 10 8Z"/><path d="M32 4Q38 11 32 18Q26 11 32 4Z"/><path d="M55 8Q60 15 55 22Q49 15 55 8Z"/></g>`,
		`<path class="c1" fill="#FFC62E" d="M1 35H18C20 42 26 44 27 36H37C38 44 44 42 46 35H63C62 50 46 54 36 52L32 63L28 52C18 54 2 50 1 35Z"/>`,
	],
	/** A candle stub with its feet first, and one that stands there burning. */
	stub: [
		`<path class="c1" fill="#B5643C" d="M14 50H28V61H10Q8 54 14 50Z M34 50H48Q56 54 54 61H34Z"/>`,
		`<path class="c1" fill="#FFF1D6" d="M14 24Q32 16 50 24V50Q32 58 14 50Z"/><path fill="#FFD99A" d="M14 24Q32 32 50 24L50 34Q46 40 43 33Q38 42 34 34Q28 40 24 33Q18 38 14 32Z"/>
		<g fill="#3B1F4A"><ellipse cx="26" cy="42" rx="2.800" ry="4.500"/><ellipse cx="40" cy="42" rx="2.800" ry="4.500"/></g>`,
		`<path class="c1" fill="#FF8A2E" d="M33 0C36 8 44 10 43 18C42 24 37 26 32 26C26 26 22 23 22 18C22 11 30 9 33 0Z"/><path fill="#FFE04A" d="M32 11Q39 17 35 22Q29 24 28 19Q28 15 32 11Z"/>`,
	],
	/** Lit, and on its way down. */
	fallingCandle: [
		`<path class="c1" fill="#FFC62E" d="M2 26L14 32L12 37L0 33Z M18 2L26 14L21 17L13 6Z"/>`,
		`<path class="c1" fill="#FFF1D6" d="M20 14L40 26L22 54Q12 56 5 47Q2 40 6 36Z" transform="rotate(180 32 32)"/>
		<path fill="#FFD99A" d="M59 17L53 27L34 15L42 10Q52 8 59 17Z"/>`,
		`<path class="c1" fill="#FF7A2E" d="M24 36C40 36 44 50 36 57C28 65 10 62 6 62C10 54 12 38 24 36Z"/><path fill="#FFE04A" d="M25 43C33 43 36 50 31 54C26 58 18 57 15 57C17 52 18 44 25 43Z"/>`,
	],
	pebbles: [
		`<path class="c1" fill="#8FA0C8" d="M3 44C4 32 16 28 26 34C34 40 34 54 26 59C16 64 2 58 3 44Z"/>`,
		`<path class="c1" fill="#B9A48C" d="M33 50C33 38 44 32 54 38C64 44 62 58 52 61C42 64 33 60 33 50Z"/>`,
		`<path class="c1" fill="#C9D6EC" d="M16 18C18 4 36 0 46 9C54 18 50 32 38 34C24 36 14 30 16 18Z"/>`,
		`<path class="c1" fill="#FFC62E" d="M2 6L13 12L11 17L0 12Z M2 20L10 23L9 27L1 25Z"/>`,
	],
	/** A firefly who has had enough. */
	firefly: [
		`<path class="c1" fill="#DFF4FF" d="M34 26C30 6 44 -2 54 4C62 10 54 24 40 30Z M28 26C22 8 8 6 4 14C2 24 16 30 26 30Z"/>`,
		`<path class="c1" fill="#FFE04A" d="M12 44C12 32 24 26 36 28L40 54C26 64 12 56 12 44Z"/><path fill="#FF9A2E" d="M20 32L26 30L27 58L20 56Z"/>`,
		`<circle class="c1" cx="45" cy="41" r="17" fill="#8A4FC8"/><path fill="#FFF5E4" d="M36 36L46 41V48Q36 48 36 36Z M60 36L50 41V48Q60 48 60 36Z"/><g fill="#3B1F4A"><circle cx="43" cy="44" r="2.500"/><circle cx="53" cy="44" r="2.500"/><path d="M33 31L47 37L46 40L33 35Z M62 31L49 37L50 40L62 35Z"/></g>`,
	],
	/** A match for an arrow. */
	matchArrow: [
		`<path class="c1" fill="#F6D9A8" d="M14 45L38 20L44 26L20 51Z"/>`,
		`<path class="c1" fill="#5B9BFF" d="M2 48L16 42L22 49L16 63L11 54Z"/>`,
		`<path class="c1" fill="#FF7A2E" d="M62 2C62 18 62 34 48 36C36 38 28 28 32 18C36 10 50 8 62 2Z"/><path fill="#FFE04A" d="M55 11C55 20 54 28 47 29C41 30 37 25 40 20C43 16 50 15 55 11Z"/>`,
	],
	thundercloud: [
		`<path class="c1" fill="#FFE04A" d="M34 26L16 48H28L22 64L50 40H37L46 26Z"/>`,
		`<path class="c1" fill="#7C8AC8" d="M16 36C0 36 -1 20 11 17C12 2 32 -3 39 9C52 6 62 14 58 24C62 32 54 36 48 36Z"/>`,
	],
	sledgehammer: [
		`<path class="c1" fill="#C4703C" d="M2 55L31 24L39 32L9 62Q1 63 2 55Z"/>`,
		`<path class="c1" fill="#8FA0C8" d="M18 14L34 0L63 30L48 45Q40 42 34 36L26 28Q20 22 18 14Z"/><path fill="#C9D6EC" d="M22 14L34 4L40 10L28 22Z"/>`,
		`<path class="c1" fill="#FFC62E" d="M52 44L55 51L62 52L57 57L58 63L52 60L46 63L47 57L42 52L49 51Z"/>`,
	],
	/** A toy gun, and the cork that has just left it. */
	corkGun: [
		`<path class="c1" fill="#5FB2FF" d="M2 26H40V40H28L25 60H10L13 40H2Z"/><path fill="#FFD65C" d="M6 30H40V35H6Z"/>`,
		`<path class="c1" fill="#F04A5C" d="M38 22H47V44H38Z"/>`,
		`<path class="c1" fill="#D9A066" d="M52 24L63 27V39L52 42Z"/><path class="c1" fill="#FFC62E" d="M50 8L56 18L52 20L46 11Z M50 58L56 48L52 46L46 55Z"/>`,
	],
	/** A snail who carries somebody with a light. */
	lampSnail: [
		`<path class="c1" fill="#F2C48C" d="M2 60Q0 48 14 46H44C46 34 42 30 42 22Q44 14 52 16Q62 18 60 32C58 48 54 60 42 61Z"/><g fill="#3B1F4A"><ellipse cx="49" cy="26" rx="2.500" ry="4"/><ellipse cx="57" cy="26" rx="2.500" ry="4"/></g>`,
		`<circle class="c1" cx="24" cy="38" r="20" fill="#C4703C"/><path fill="none" stroke="#8E4B32" stroke-width="5" stroke-linecap="round" d="M24 40a5 5 0 1 1 5 -5a11 11 0 1 1 -11 -9"/>`,
		`<path class="c1" fill="#FFF1D6" d="M17 9H31V23H17Z"/><path fill="#FF8A2E" d="M24 -3Q31 5 24 11Q17 5 24 -3Z"/>`,
	],
	rockslide: [
		`<path class="c1" fill="#6A7598" d="M0 62V30L14 16L30 34L44 62Z"/><path fill="#8FA0C8" d="M4 32L14 20L20 28L10 44Z"/>`,
		`<path class="c1" fill="#B9A48C" d="M26 12L40 6L50 14L47 27L33 30L24 22Z"/>`,
		`<path class="c1" fill="#9A8670" d="M44 34L55 30L63 38L60 50L48 52L41 44Z"/><path class="c1" fill="#C9B49C" d="M48 54L56 53L60 59L54 63L47 61Z"/>`,
	],
	waxBomb: [
		`<circle class="c1" cx="29" cy="38" r="25" fill="#7A4BC0"/><path fill="#C79BFF" d="M12 28Q17 18 28 17Q22 24 17 34Z"/>`,
		`<path class="c1" fill="#FFF1D6" d="M38 10L52 22L45 30L31 18Z"/><path fill="none" stroke="#F6D9A8" stroke-width="6" stroke-linecap="round" d="M46 15Q50 8 55 9"/>`,
		`<path class="c1" fill="#FFB52E" d="M57 0L59 5L64 6L60 10L61 16L56 13L51 15L52 9L49 5L55 5Z"/>`,
	],
	/** A paper plane that loses a bomb. */
	paperPlane: [
		`<path class="c1" fill="#FFF5E4" d="M62 4L2 20L20 30Z"/><path class="c1" fill="#DCE6F8" d="M62 4L20 30L26 46L34 36Z"/><path class="c1" fill="#FFFFFF" d="M62 4L32 33L48 42Z"/>`,
		`<circle class="c1" cx="19" cy="53" r="10" fill="#7A4BC0"/><path class="c1" fill="#FFB52E" d="M26 38L29 43L35 44L30 48L30 53L25 49L20 46L26 44Z"/>`,
	],
	/** An eye that opens in the air. */
	watchfulEye: [
		`<path class="c1" fill="#FFF5E4" d="M2 30Q32 -4 62 30Q32 64 2 30Z"/><circle cx="32" cy="29" r="15" fill="#8A5BE8"/><circle cx="32" cy="29" r="7" fill="#3B1F4A"/><circle cx="27" cy="23" r="4" fill="#FFFFFF"/>`,
		`<path class="c1" fill="#FFE04A" d="M44 36L34 50H42L38 64L56 46H47L52 36Z"/>`,
	],
	crackedGround: [
		`<path class="c1" fill="#B5643C" d="M0 38L12 30L24 34L28 44L22 52L28 62H6Q0 60 0 52Z"/><path class="c1" fill="#D9813F" d="M64 36L50 28L36 33L38 44L32 52L38 62H58Q64 60 64 52Z"/>`,
		`<path class="c1" fill="#FF7A2E" d="M30 60L24 50L31 42L26 30L32 22L30 4L40 20L36 32L41 42L34 50L38 60Z"/><path fill="#FFE04A" d="M32 54L30 49L35 42L31 31L34 24L36 32L37 42L32 49Z"/>`,
		`<path class="c1" fill="#8E4B32" d="M10 10L19 8L22 17L12 20Z M48 6L57 10L54 19L45 16Z"/>`,
	],
	/** Three cuts, faster than the blade. */
	cuts: [
		`<path class="c1" fill="#DDEBFF" d="M4 22Q30 18 58 2Q44 24 6 30Z"/>`,
		`<path class="c1" fill="#A9C9F2" d="M2 44Q34 38 63 18Q46 44 4 52Z"/>`,
		`<path class="c1" fill="#F4FBFF" d="M10 62Q38 56 60 40Q46 62 14 63Z"/>`,
	],
	snowflake: [
		`<path class="c1" fill="#8BE0FF" d="M28 2H36V14L44 8L48 13L36 22V25L39 27L53 19L52 9L59 9L60 16L66 20L62 27L50 32L62 38L65 44L59 48L59 55L52 55L53 45L39 37L36 39V42L48 51L44 56L36 50V62H28V50L20 56L16 51L28 42V39L25 37L11 45L12 55L5 55L5 48L-1 44L2 38L14 32L2 27L-1 20L5 16L5 9L12 9L11 19L25 27L28 25V22L16 13L20 8L28 14Z" transform="translate(2.500 2.500) scale(.92)"/><circle cx="32" cy="32" r="5" fill="#FFFFFF"/>`,
	],
} as const;
