import { AudioPlayer } from "../../../core";
import type { Node } from "../../../engine";
import { showEffect } from "../attack/showEffect";
import { EntityBody } from "../entities/EntityBody";

/** The end of whoever is large, seen on the node of its view. */
export function goWithBang({ parent }: Node): void {
	void AudioPlayer.Instance.playEffect("Audios/boom");
	const body = parent!.getComponentInChildren(EntityBody)!.node;
	void showEffect("explosion1", body.convertToWorldSpaceAR(), { scale: 1.2 });
}
