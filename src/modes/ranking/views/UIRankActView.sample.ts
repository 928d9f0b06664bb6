/*
 * Gives ranking 1 uneven points before its window opens: index 6 gets 720 + 60 = 780, index 7 only
 * 70.
 */
import { RankActData } from "../../../player";
import { MgrRankAct } from "../MgrRankAct";
import { MYSELF } from "../rivals";

export function open(): void {
	RankActData.Instance.change(1, (ranking) => {
		ranking.bossLevel = 7;
		const { playersData } = ranking;
		for (const [index, player] of playersData.entries()) player.point = 120 * (index % 7) + 10 * index;
		playersData.find(({ id }) => id === MYSELF)!.point = 640;
	});
	MgrRankAct.Instance.openRankActView(1);
}
