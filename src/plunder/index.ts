/** The buildings that heroes look after, and the land that they stand on. */
import "./counts";

export type { Building, Plunder } from "./buildings";
export { MgrRob } from "./MgrRob";
export { RobQuestState, RobQuestType } from "./RobQuests";
export * from "./views";
