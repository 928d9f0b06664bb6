import { AsyncQueue, MgrUi, UIPrefabs } from "../../core";
import { type Component, director, type Node, type Scene, stopTweens, touch, tween, wait } from "../../engine";

/** Seconds. The lock of a page that closes rattles on when the page is back; the light mustn't stay on for so long. */
const LONGEST_RATTLE = 0.5;

/** Shows a node in the light and everything else in the dark. */
interface FocusView extends Component {
	showFocusTo(node: Node): Promise<void>;
}

/** The lights of a scene come in turn. A restart leaves one on for ever, and the next scene must not wait for it. */
const lights = new WeakMap<Scene, AsyncQueue>();

function lightsOf(scene: Scene): AsyncQueue {
	const queue = lights.get(scene) ?? new AsyncQueue();
	lights.set(scene, queue);
	return queue;
}

/** Points the light at a node, once no other is on. Answers what puts it out again. Settles never when a restart comes first. */
export function focusOn(node: Node): Promise<() => void> {
	const scene = director.scene!;
	const queue = lightsOf(scene);
	return new Promise((resolve) => {
		queue.push(async (next) => {
			const view = await MgrUi.Instance.openViewAsync(UIPrefabs.GuideUnlock);
			touch.cancelAll(); // a tap that has begun before would lead away from the node
			await view?.getComponent<FocusView>("GuideUnlock")?.showFocusTo(node);
			if (!scene.isValid) return;
			resolve(() => {
				if (!scene.isValid) return; // and the lights that wait went with it
				if (view) MgrUi.Instance.closeView(view);
				next();
			});
		});
		queue.play();
	});
}

/**
 * Takes the cover off a button that has opened: the lock, the cover's last child, rattles and falls off. `loosened` is called
 * when it begins to fall. Whatever interrupts it, the cover is off in the end. Answers whether the button is still there: the
 * game may have been started anew meanwhile.
 */
export async function dropLock(button: Node, cover: Node, loosened: () => void = () => {}): Promise<boolean> {
	cover.active = true;
	const lock = cover.children.at(-1)!;
	stopTweens(lock);
	lock.setPosition(0, 0);
	const shake = tween(button).by(0.03, { x: 10 }).by(0.03, { x: -20 }).by(0.03, { x: 10 });
	const rattling = tween(button).repeat(4, shake).start();
	await Promise.race([rattling, wait(LONGEST_RATTLE)]);
	loosened();
	await rattling;
	await Promise.all([
		tween(lock).by(0.6, { y: -600 }, { easing: "backIn" }).start(),
		tween(lock).by(0.6, { x: 80 }, { easing: "sineIn" }).start(),
	]);
	cover.active = false;
	return button.isValid;
}
