import { RankActData } from "../../../player";
import { MgrRankAct } from "../MgrRankAct";
import { MYSELF } from "../rivals";

export function open(): void {
	const record = RankActData.Instance.getData(1);
	for (const [index, player] of record.playersData.entries()) player.point = 120 * (index % 7) + 10 * index;
	record.playersData.find(({ id }) => id === MYSELF)!.point = 640;
	MgrRankAct.Instance.openRankActView(1);
}
