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
	let fetching = false;
	const fetchMaker = async () => {
		if (fetching || maker) return;
		fetching = true;
		try {
			maker = (await import("./rig")).makeRig;
			stage.eachNode((node) => node.getComponent(Skeleton)?.invalidate());
		} catch (error) {
			services.log.error("Figures cannot be drawn yet:", error);
		}
		fetching = false;
	};
	globalEvents.once(EngineEvent.SceneRuns, fetchMaker);
	setRigMaker((data) => {
		void fetchMaker();
		return maker?.(data) ?? null;
	});
}
