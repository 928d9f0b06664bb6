import { BlockInputEvents, Label, ProgressBar, Widget } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { bar, heading, picture } from "../../ui/kit";
import { LowScreen } from "../../ui/LowScreen";
import { launchPicture } from "../scenes/launchPicture";
import { LoadingView } from "./LoadingView";

/** The kit's bar is 34 high; here it is 45. Texts are set twice as large and halved, so that they stay sharp. */
const BAR_SCALE = 45 / 34;
const BAR_LENGTH = 466 / BAR_SCALE;

export default prefab(
	"resources",
	"loading",
	node(
		"loading",
		{},
		[
			use(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
			use(BlockInputEvents),
			use(LoadingView, {
				progresslabel: at("upright/foot/percent", Label),
				progressBar: at("upright/foot/bar", ProgressBar),
				messageLabel: at("upright/foot/message", Label),
				messageTips: at("upright/foot/tips", Label),
				flame: at("upright/foot/bar/flame"),
			}),
		],
		[
			launchPicture(),
			// keeps its place in the picture on low screens
			node(
				"upright",
				{},
				[use(LowScreen), use(Widget, { top: 0, bottom: 0 })],
				[
					node(
						"foot",
						{ height: 45 },
						[use(Widget, { bottom: 147 })],
						[
							bar("bar", { width: BAR_LENGTH, color: "yellow", scale: BAR_SCALE }, [
								picture("flame", "bar-flame", { x: -BAR_LENGTH / 2, y: 9, scale: 0.86 }),
							]),
							heading("percent", { size: 60, scale: 0.5 }),
							heading("message", { size: 50, scale: 0.5, y: -49 }),
							heading("tips", { size: 50, scale: 0.5, y: 102, lang: "Loading_Tips", active: false }),
						],
					),
				],
			),
		],
	),
);
