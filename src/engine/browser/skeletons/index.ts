import { services } from "../../services";
import { type RigMaker, setRigMaker } from "../../visuals/skeleton";

/** Has figures drawn. What moves their bones is large, and fetched only when the first figure is to be seen. */
export function drawSkeletons(): void {
	let maker: RigMaker | null = null;
	let isAsked = false;
	setRigMaker((data) => {
		if (!isAsked) {
			isAsked = true;
			import("./rig").then(
				({ makeRig }) => {
					maker = makeRig;
				},
				(error) => {
					// The next figure tries again.
					isAsked = false;
					services.log.error("Figures cannot be drawn:", error);
				},
			);
		}
		return maker?.(data) ?? null;
	});
}
