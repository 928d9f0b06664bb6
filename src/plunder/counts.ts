import { redDotCounts } from "../core";
import { MgrRob } from "./MgrRob";

/** The menu leads to the island when somebody there waits beside a full building. */
redDotCounts.calcFullBuildings = () => MgrRob.Instance.showRedPoint();
