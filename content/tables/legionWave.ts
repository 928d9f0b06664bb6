import type { Tables } from "../../src/tables";
import { eachLevel } from "./curves/curve";

const ordinary = 1;
const strong = 2;

/** Every fifth wave is a strong one, and the crowd has one gift more to choose from. */
export default eachLevel(1, 15, (wave) =>
	wave % 5 === 0 ? { waveType: strong, propNum: 4 } : { waveType: ordinary, propNum: 3 },
) satisfies Tables["legionWave"];
