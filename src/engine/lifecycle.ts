import type { Component } from "./component";
import type { Node } from "./node";
import { endLeases, enterSetUp } from "./ownership";
import { componentName } from "./registry";
import { currentRenderer } from "./renderer";
import { reportError, watchPromise } from "./services";

/** Components enabled since the last frame began; they start, and join the updates, when the next one does. */
export const newcomers: Component[] = [];

/** The components of the subtrees being (de)activated right now. Nested changes use the part above their caller's. */
const batch: Component[] = [];

/** Nodes that were destroyed and leave the tree at the end of the frame. */
const condemned: Node[] = [];

let enableSerial = 0;
let wakeSerial = 0;

type Hook = "onLoad" | "onEnable" | "start" | "onDisable" | "onDestroy" | "unuse";

export function callHook(component: Component, hook: Hook): void {
	if (!component[hook]) return;
	const before = enterSetUp(hook === "onLoad" || hook === "start" ? component : null);
	try {
		const result: unknown = component[hook]();
		if (result !== undefined) watchPromise(result, hookName(component, hook));
	} catch (error) {
		reportError(error, hookName(component, hook));
	} finally {
		enterSetUp(before);
	}
}

export function hookName(component: Component, hook: string): string {
	return `${componentName(component.constructor as never)}.${hook}`;
}

/** Who wakes from now on has a higher `_wakeSerial`. */
export function latestWake(): number {
	return wakeSerial;
}

/** Makes a subtree live: every `onLoad`, parents first, then every `onEnable`. */
export function activate(root: Node): void {
	const from = batch.length;
	markActive(root);
	const to = batch.length;
	try {
		for (let i = from; i < to; i++) load(batch[i]!);
		for (let i = from; i < to; i++) enableIfActive(batch[i]!);
	} finally {
		batch.length = from;
	}
}

/** Puts a subtree to sleep: every `onDisable`. */
export function deactivate(root: Node): void {
	const from = batch.length;
	markInactive(root);
	const to = batch.length;
	try {
		for (let i = from; i < to; i++) disableIfInactive(batch[i]!);
	} finally {
		batch.length = from;
	}
}

/** Lets a component that has just been put on a node join in, if that node is active. */
export function joinNode(component: Component): void {
	load(component);
	enableIfActive(component);
}

export function enableIfActive(component: Component): void {
	if (component._isRunning || !component.enabled || component._isDestroyed || !component.node?.activeInHierarchy)
		return;
	load(component);
	if (component._isRunning || !component.enabled || !component.node.activeInHierarchy) return;
	component._isRunning = true;
	component._enableSerial = ++enableSerial;
	newcomers.push(component);
	callHook(component, "onEnable");
}

export function disable(component: Component): void {
	if (!component._isRunning) return;
	component._isRunning = false;
	callHook(component, "onDisable");
}

/** Ends a node and all below it. It leaves the tree, and `onDestroy` runs, at the end of the frame. */
export function destroyLater(node: Node): void {
	if (condemn(node)) condemned.push(node);
}

export function destroyNow(node: Node): void {
	if (condemn(node)) dismantle(node);
}

export function removeDestroyed(): void {
	// An `onDestroy` may destroy more.
	for (let i = 0; i < condemned.length; i++) dismantle(condemned[i]!);
	condemned.length = 0;
}

export function destroyComponent(component: Component): void {
	if (component._isDestroyed) return;
	disable(component);
	component._isDestroyed = true;
	endLeases(component);
	if (component._isLoaded) callHook(component, "onDestroy");
}

function load(component: Component): void {
	if (component._isLoaded || component._isDestroyed || !component.node.activeInHierarchy) return;
	component._isLoaded = true;
	callHook(component, "onLoad");
}

function disableIfInactive(component: Component): void {
	if (!component.node.activeInHierarchy) disable(component);
}

function markActive(node: Node): void {
	// Persistent nodes arrive in a new scene already active.
	if (node.activeInHierarchy) return;
	node._activeInHierarchy = true;
	node._wakeSerial = ++wakeSerial;
	showMirror(node);
	for (const component of node.components) batch.push(component);
	for (const child of node.children) {
		if (child.active && child.isValid) markActive(child);
	}
}

function markInactive(node: Node): void {
	if (!node.activeInHierarchy) return;
	node._activeInHierarchy = false;
	node._sleepCount++;
	for (const component of node.components) if (component._isRunning) batch.push(component);
	for (const child of node.children) markInactive(child);
}

function showMirror(node: Node): void {
	if (node.mirror) return;
	const renderer = currentRenderer();
	if (!renderer) return;
	node.mirror = renderer.createMirror(node);
	for (const child of node.children) child.mirror?.arrange();
}

function condemn(node: Node): boolean {
	if (!node.isValid) return false;
	node._isValid = false;
	deactivate(node);
	endSubtree(node);
	return true;
}

/** From here on nothing of the subtree is called any more but `onDestroy`. */
function endSubtree(node: Node): void {
	node._isValid = false;
	endLeases(node);
	node.removeAllListeners();
	for (const component of node.components) endLeases(component);
	for (const child of node.children) endSubtree(child);
}

function dismantle(node: Node): void {
	node.removeFromParent();
	dismantleSubtree(node);
}

function dismantleSubtree(node: Node): void {
	// Copies, because an `onDestroy` may take more away.
	for (const component of [...node.components]) destroyComponent(component);
	for (const child of [...node.children]) dismantleSubtree(child);
	node.mirror?.dispose();
	node.mirror = null;
}
