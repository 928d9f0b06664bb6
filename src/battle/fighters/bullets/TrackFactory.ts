/*
 * Picks the track component for a bullet's type and puts it on the bullet's node, reusing one that
 * is already there.
 */
import { BULLET_TRACK, Singleton } from "../../../core";
import type { ComponentClass, Node } from "../../../engine";
import { battlefield } from "../battlefield";
import type { ITrack } from "./ITrack";
import { TrackDrop } from "./TrackDrop";
import { TrackFlyCoins } from "./TrackFlyCoins";
import { TrackJump } from "./TrackJump";
import { TrackLine } from "./TrackLine";

/**
 * The record type demands an entry for each track type, so a new one without a class doesn't
 * compile.
 */
const kinds: Readonly<Record<BULLET_TRACK, ComponentClass<ITrack>>> = {
	[BULLET_TRACK.Line]: TrackLine,
	[BULLET_TRACK.Jump]: TrackJump,
	[BULLET_TRACK.Drop]: TrackDrop,
	[BULLET_TRACK.Fly]: TrackFlyCoins,
};

/** Gives bullets their paths. Pooled bullets keep every track they once had. */
@Singleton
export class TrackFactory {
	static get Instance(): TrackFactory {
		return Singleton.get(TrackFactory);
	}

	create(node: Node, type: BULLET_TRACK): ITrack {
		const kind = kinds[type];
		const track = node.getComponent(kind) ?? node.addComponent(kind);
		// Set at each shot, since a reused track would otherwise keep its former owner.
		if (track instanceof TrackFlyCoins) track.owner = battlefield.current?.hero ?? null;
		return track;
	}
}
