import { EngineEvent, globalEvents } from "../../events";
import { services } from "../../services";
import { type RigMaker, Skeleton, setRigMaker } from "../../visuals/skeleton";
import type { Stage } from "../drawing/stage";

/**
 * Has figures drawn. What moves their bones is a large script: it is fetched when the first scene runs, or when a figure is
 * to be seen before. Until then figures are invisible, but their clips run.
 */
export function drawSkeletons(stage: Stage): void {
	let maker: RigMaker | null = null;
	let fetching: Promise<void> | null = null;
	const fetchMaker = async () => {
		try {
			maker = (await import("./rig")).makeRig;
			stage.eachNode((node) => node.getComponent(Skeleton)?.invalidate());
		} finally {
			fetching = null;
		}
	};
	const prepare = async () => {
		if (!maker) await (fetching ??= fetchMaker());
	};
	const tryToPrepare = () => {
		prepare().catch((error) => services.log.warn("Figures cannot be drawn yet:", error));
	};
	globalEvents.once(EngineEvent.SceneRuns, tryToPrepare);
	setRigMaker((data) => {
		if (!maker) tryToPrepare();
		return maker?.(data) ?? null;
	}, prepare);
}
