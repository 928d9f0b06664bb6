/*
 * Builds the overlay that Wait shows: a root that covers the screen and blocks input, a dim
 * ground, a wheel that makes one turn in four seconds, and a plate with the message. The message
 * must stay a direct child of the plate, since Wait hides the label's parent when the text is
 * empty, and the path "plate/message" has to follow any renaming. Its text is set at size 50 and
 * halved.
 */
import { UIWait } from "../../core";
import { BlockInputEvents, FrameClips, Label, ParticleSystem, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { COVER, heading, kitFrame, picture, stretched } from "../../ui/kit";
import { Wait } from "./Wait";

export default prefab(
	"resources",
	UIWait.url,
	node(
		"Waiting",
		COVER,
		[use(BlockInputEvents), use(Wait, { messageLabel: at("plate/message", Label) })],
		[
			node("ground", { ...COVER, color: "#000000", opacity: 100 }, [
				use(Sprite, { sizeMode: "custom", spriteFrame: kitFrame("white") }),
			]),
			node(
				"spinner",
				{ y: 30, width: 116, height: 116 },
				[use(ParticleSystem)],
				[
					node("wheel", { width: 150, height: 150, color: "#FFE45C" }, [
						use(Sprite, { sizeMode: "custom", spriteFrame: kitFrame("rays") }),
						use(FrameClips, {
							playOnLoad: true,
							clips: [
								{
									duration: 4,
									loop: true,
									tracks: [
										{
											property: "angle",
											keys: [
												[0, 0],
												[4, -360],
											],
										},
									],
								},
							],
						}),
					]),
					picture("flame", "bar-flame", { scale: 1.1 }),
				],
			),
			stretched("plate", "toast", { y: -81, width: 470, height: 64 }, [
				heading("message", { size: 50, scale: 0.5, box: [860, 80] }),
			]),
		],
	),
);
