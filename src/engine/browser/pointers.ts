import { touch } from "../touch";
import { view } from "../view";

/** Hands the fingers, or the mouse, on the canvas to the game. */
export function listenToPointers(canvas: HTMLCanvasElement): void {
	const place = ({ clientX, clientY }: PointerEvent): [x: number, y: number] => {
		const frame = canvas.getBoundingClientRect();
		const scale = view.designSize.width / frame.width;
		return [(clientX - frame.left - frame.width / 2) * scale, (frame.top + frame.height / 2 - clientY) * scale];
	};
	canvas.addEventListener("pointerdown", (event) => {
		if (event.pointerType === "mouse" && event.button !== 0) return;
		// A finger that leaves the canvas still belongs to it.
		canvas.setPointerCapture(event.pointerId);
		touch.begin(event.pointerId, ...place(event), event.timeStamp);
	});
	canvas.addEventListener("pointermove", (event) => touch.move(event.pointerId, ...place(event)));
	canvas.addEventListener("pointerup", (event) => touch.end(event.pointerId, ...place(event), event.timeStamp));
	canvas.addEventListener("pointercancel", (event) => touch.cancel(event.pointerId));
}
