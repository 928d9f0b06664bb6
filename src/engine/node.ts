import { ChildList } from "./child-list";
import type { Component } from "./component";
import { EventBus } from "./events";
import type { Rect, Vec2 } from "./geometry";
import { activate, deactivate, destroyComponent, destroyLater, joinNode } from "./lifecycle";
import { findAbove, findAllBelow, findAllOn, findBelow, findOn } from "./lookup";
import { type ComponentClass, type ComponentKind, resolveClass } from "./registry";
import type { NodeMirror } from "./renderer";
import { services } from "./services";
import { toLocal, toWorld, worldBox } from "./transform";

let lastId = 0;

/** An event on its way up from the node that sent it. */
export class CustomNodeEvent {
	currentTarget: Node;
	isStopped = false;

	constructor(
		readonly name: string,
		readonly target: Node,
		readonly detail: unknown,
	) {
		this.currentTarget = target;
	}

	/** Keeps it from the ancestors of the node that hears it now. */
	stop(): void {
		this.isStopped = true;
	}
}

/**
 * A place in the scene: a rectangle around an anchor, with children and components. y points up, angles turn
 * counter-clockwise, x and y say where the anchor lies in the parent. It is also the bus of its own events; "position-changed"
 * and "size-changed" come at once with every write that changes its own position or size.
 */
export class Node extends EventBus {
	readonly id = ++lastId;
	name: string;
	/** The whole subtree hears no touches. */
	deaf = false;
	/** The pool it belongs to. */
	__pool__?: string;
	__url__?: string;
	/** Its picture, once it was active while a renderer was there. */
	mirror: NodeMirror | null = null;

	/** @internal Written by lifecycle.ts alone. */
	_activeInHierarchy = false;
	/** @internal How often it fell asleep; a touch that began before is no longer its own. */
	_sleepCount = 0;
	/** @internal Higher than those of all nodes that became active before it. */
	_wakeSerial = 0;
	/** @internal */
	_isValid = true;
	/** @internal Written by the parent's list alone. */
	_index = 0;

	private _parent: Node | null = null;
	private readonly _children = new ChildList();
	private readonly _components: Component[] = [];

	private _active = true;
	private _x = 0;
	private _y = 0;
	private _scaleX = 1;
	private _scaleY = 1;
	private _angle = 0;
	private _width = 0;
	private _height = 0;
	private _anchorX = 0.5;
	private _anchorY = 0.5;
	private _opacity = 255;
	private _zIndex = 0;
	private _color = "#FFFFFF";
	private _positionIsHeard = false;
	private _sizeIsHeard = false;

	constructor(name = "Node") {
		super();
		this.name = name;
	}

	get isScene(): boolean {
		return false;
	}

	/** False from the moment it was destroyed. */
	get isValid(): boolean {
		return this._isValid;
	}

	// ---- the tree

	get parent(): Node | null {
		return this._parent;
	}

	/** Enabling and disabling hooks run before this returns. Moving from one active parent to another runs none. */
	set parent(parent: Node | null) {
		if (parent === this._parent) return;
		if (parent && !this.mayJoin(parent)) return;
		this._parent?._children.remove(this);
		this._parent = parent;
		parent?._children.insert(this);
		this.mirror?.arrange();
		const isActive = this._active && this._isValid && (parent?._activeInHierarchy ?? false);
		if (isActive && !this._activeInHierarchy) activate(this);
		else if (!isActive && this._activeInHierarchy) deactivate(this);
	}

	/** @internal Hands a living node on to the scene that runs next, without a break in its life. */
	moveToScene(scene: Node): void {
		this._parent?._children.remove(this);
		this._parent = scene;
		scene._children.insert(this);
		this.mirror?.arrange();
	}

	get children(): readonly Node[] {
		return this._children.nodes;
	}

	/** The children from back to front: by zIndex, then in their own order. */
	get drawOrder(): readonly Node[] {
		return this._children.drawOrder;
	}

	get siblingIndex(): number {
		return this._index;
	}

	set siblingIndex(index: number) {
		const siblings = this._parent?._children;
		if (!siblings) return;
		const place = Math.max(0, Math.min(index, siblings.nodes.length - 1));
		if (place === this._index) return;
		siblings.remove(this);
		siblings.insert(this, place);
		this.mirror?.arrange();
	}

	get active(): boolean {
		return this._active;
	}

	set active(active: boolean) {
		if (active === this._active) return;
		this._active = active;
		this.mirror?.show();
		if (!active) deactivate(this);
		else if (this._isValid && this._parent?._activeInHierarchy) activate(this);
	}

	/** Active itself, as are all its ancestors, up to the running scene. */
	get activeInHierarchy(): boolean {
		return this._activeInHierarchy;
	}

	/** Puts `child` in front of the other children, with its zIndex if one is given. */
	addChild(child: Node, zIndex?: number): void {
		if (zIndex !== undefined) child.zIndex = zIndex;
		child.parent = this;
	}

	/** Detaches it; it may be attached again. */
	removeFromParent(): void {
		this.parent = null;
	}

	/** Detaches and destroys all children. */
	removeAllChildren(): void {
		for (const child of [...this.children]) {
			child.removeFromParent();
			child.destroy();
		}
	}

	getChildByName(name: string): Node | null {
		for (const child of this.children) if (child.name === name && child._isValid) return child;
		return null;
	}

	/** Finds "panel/title" below this node; "" is the node itself. */
	getChildByPath(path: string): Node | null {
		let at: Node | null = this;
		for (const name of path.split("/")) if (name) at = at?.getChildByName(name) ?? null;
		return at;
	}

	/** The names from below the scene down to this node, such as "Canvas/game/hero". */
	get path(): string {
		return this._parent && !this._parent.isScene ? `${this._parent.path}/${this.name}` : this.name;
	}

	isInside(ancestor: Node): boolean {
		for (let at: Node | null = this; at; at = at._parent) if (at === ancestor) return true;
		return false;
	}

	/** Ends it and all below it at once: it is disabled and hears nothing more. It leaves the tree when the frame ends. */
	destroy(): void {
		destroyLater(this);
	}

	// ---- place and looks

	get x(): number {
		return this._x;
	}

	set x(x: number) {
		this.setPosition(x, this._y);
	}

	get y(): number {
		return this._y;
	}

	set y(y: number) {
		this.setPosition(this._x, y);
	}

	setPosition(x: number, y: number): void {
		if (x === this._x && y === this._y) return;
		this._x = x;
		this._y = y;
		this.mirror?.place();
		if (this._positionIsHeard) this.emit("position-changed", this);
	}

	get scaleX(): number {
		return this._scaleX;
	}

	set scaleX(scale: number) {
		this.setScale(scale, this._scaleY);
	}

	get scaleY(): number {
		return this._scaleY;
	}

	set scaleY(scale: number) {
		this.setScale(this._scaleX, scale);
	}

	get scale(): number {
		return this._scaleX;
	}

	set scale(scale: number) {
		this.setScale(scale, scale);
	}

	setScale(x: number, y: number): void {
		if (x === this._scaleX && y === this._scaleY) return;
		this._scaleX = x;
		this._scaleY = y;
		this.mirror?.place();
	}

	get angle(): number {
		return this._angle;
	}

	set angle(angle: number) {
		if (angle === this._angle) return;
		this._angle = angle;
		this.mirror?.place();
	}

	get width(): number {
		return this._width;
	}

	set width(width: number) {
		this.setContentSize(width, this._height);
	}

	get height(): number {
		return this._height;
	}

	set height(height: number) {
		this.setContentSize(this._width, height);
	}

	setContentSize(width: number, height: number): void {
		if (width === this._width && height === this._height) return;
		this._width = width;
		this._height = height;
		this.mirror?.paint();
		if (this._sizeIsHeard) this.emit("size-changed", this);
	}

	get anchorX(): number {
		return this._anchorX;
	}

	set anchorX(x: number) {
		this.setAnchor(x, this._anchorY);
	}

	get anchorY(): number {
		return this._anchorY;
	}

	set anchorY(y: number) {
		this.setAnchor(this._anchorX, y);
	}

	setAnchor(x: number, y: number): void {
		if (x === this._anchorX && y === this._anchorY) return;
		this._anchorX = x;
		this._anchorY = y;
		this.mirror?.paint();
	}

	/** 0 to 255; dims the whole subtree. */
	get opacity(): number {
		return this._opacity;
	}

	set opacity(opacity: number) {
		const value = Math.max(0, Math.min(255, opacity));
		if (value === this._opacity) return;
		this._opacity = value;
		this.mirror?.show();
	}

	/** Tints the node's own picture, "#RRGGBB". */
	get color(): string {
		return this._color;
	}

	set color(color: string) {
		if (color === this._color) return;
		this._color = color;
		this.mirror?.paint();
	}

	get zIndex(): number {
		return this._zIndex;
	}

	set zIndex(zIndex: number) {
		if (zIndex === this._zIndex) return;
		this._zIndex = zIndex;
		this._parent?._children.depthChanged();
		this.mirror?.arrange();
	}

	// ---- coordinates

	/** Where a point, given from this node's anchor, lies in the world; the anchor itself without one. */
	convertToWorldSpaceAR(point: Vec2 = { x: 0, y: 0 }): Vec2 {
		return toWorld(this, { x: point.x, y: point.y });
	}

	/** Where a point of the world lies, seen from this node's anchor. */
	convertToNodeSpaceAR(worldPoint: Vec2): Vec2 {
		return toLocal(this, { x: worldPoint.x, y: worldPoint.y });
	}

	/** The upright box around the node's own rectangle in the world; children don't count. */
	getBoundingBoxToWorld(): Rect {
		return worldBox(this);
	}

	// ---- events

	/** Sends an event to this node and on to its ancestors, until a listener stops it. */
	dispatchEvent(name: string, detail?: unknown): void {
		const event = new CustomNodeEvent(name, this, detail);
		for (let at: Node | null = this; at && !event.isStopped; at = at._parent) {
			event.currentTarget = at;
			at.emit(name, event);
		}
	}

	protected override listenersChanged(name: string, count: number): void {
		if (name === "position-changed") this._positionIsHeard = count > 0;
		else if (name === "size-changed") this._sizeIsHeard = count > 0;
	}

	// ---- components

	get components(): readonly Component[] {
		return this._components;
	}

	/** Adds a component by class or registered name. On an active node its `onLoad` and `onEnable` run before this returns. */
	addComponent<T extends Component>(kind: ComponentClass<T>): T;
	addComponent<T extends Component = Component>(name: string): T | null;
	addComponent(kind: ComponentClass | string): Component | null {
		const Kind = resolveClass(kind);
		if (!Kind) return null;
		const component = new Kind();
		component.node = this;
		this._components.push(component);
		this.mirror?.paint();
		if (this._activeInHierarchy) joinNode(component);
		return component;
	}

	/** @internal Game code calls `destroy` on the component. */
	removeComponent(component: Component): void {
		destroyComponent(component);
		const index = this._components.indexOf(component);
		if (index >= 0) this._components.splice(index, 1);
		this.mirror?.paint();
	}

	getComponent<T extends Component>(kind: ComponentKind<T>): T | null;
	getComponent<T extends Component = Component>(name: string): T | null;
	getComponent(kind: ComponentKind | string): Component | null {
		return findOn(this, kind);
	}

	getComponents<T extends Component>(kind: ComponentKind<T>): T[];
	getComponents<T extends Component = Component>(name: string): T[];
	getComponents(kind: ComponentKind | string): Component[] {
		return findAllOn(this, kind);
	}

	getComponentInChildren<T extends Component>(kind: ComponentKind<T>): T | null;
	getComponentInChildren<T extends Component = Component>(name: string): T | null;
	getComponentInChildren(kind: ComponentKind | string): Component | null {
		return findBelow(this, kind);
	}

	getComponentsInChildren<T extends Component>(kind: ComponentKind<T>): T[];
	getComponentsInChildren<T extends Component = Component>(name: string): T[];
	getComponentsInChildren(kind: ComponentKind | string): Component[] {
		return findAllBelow(this, kind);
	}

	getComponentInParent<T extends Component>(kind: ComponentKind<T>): T | null;
	getComponentInParent<T extends Component = Component>(name: string): T | null;
	getComponentInParent(kind: ComponentKind | string): Component | null {
		return findAbove(this, kind);
	}

	private mayJoin(parent: Node): boolean {
		if (this._isValid && parent._isValid && !parent.isInside(this)) return true;
		services.log.error(`"${this.name}" cannot join "${parent.path}": one is destroyed, or inside the other`);
		return false;
	}
}

/** The root of a running scene: "Canvas" and the persistent nodes are its children. */
export class Scene extends Node {
	override get isScene(): boolean {
		return true;
	}
}
