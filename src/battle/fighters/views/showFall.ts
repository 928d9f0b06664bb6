import { AudioPlayer } from "../../../core";
import { showEffect } from "../attack/showEffect";
import { IEntity } from "../entities/IEntity";
import type { IEntityView } from "./IEntityView";

/** What goes with an enemy's last clip: the large ones end with a bang. */
export function showFall({ node }: IEntityView): void {
	const { isBoss, body } = node.parent!.getComponent(IEntity)!;
	void AudioPlayer.Instance.playEffect(isBoss ? "Audios/boom" : "Audios/pop");
	if (isBoss) void showEffect("explosion1", body.node.convertToWorldSpaceAR(), { scale: 1.2 });
}
