/** Every skill with a script of its own, so that their prefabs find them. */
export { Skill1004 } from "./Skill1004"; // Snapdragon
export { Skill1005 } from "./Skill1005"; // Stub Stampede
export { Skill1006 } from "./Skill1006"; // Brambles
export { Skill1007 } from "./Skill1007"; // Great Chop
export { Skill1008 } from "./Skill1008"; // Flying Rapier
export { Skill1009 } from "./Skill1009"; // Thunder Peal
export { Skill1010 } from "./Skill1010"; // Starfall
export { Skill1013 } from "./Skill1013"; // Bottled Bog
export { Skill21103 } from "./Skill21103"; // Stub Stomp
export { Skill22101 } from "./Skill22101"; // Firefly Frenzy
export { Skill22103 } from "./Skill22103"; // Thunderbolt
export { Skill23101 } from "./Skill23101"; // Giant Hammer
export { Skill23102 } from "./Skill23102"; // Cork Gunner
export { Skill24101 } from "./Skill24101"; // Rockslide
export { Skill24102 } from "./Skill24102"; // Wax Bomb
export { Skill24103 } from "./Skill24103"; // Stub Bomber
export { Skill25101 } from "./Skill25101"; // Fire Field
export { Skill25102 } from "./Skill25102"; // Demon Eye
export { Skill25103 } from "./Skill25103"; // Earthquake
export { Skill26101 } from "./Skill26101"; // Thousand Cuts
export { Skill26102 } from "./Skill26102"; // Blizzard
export { Skill26103 } from "./Skill26103"; // Lamp Spirit
