import { BattleWorld } from "../battle";
import {
	GlobalEvent,
	GlobalEventTarget,
	GuideEvent,
	GuideType,
	GuideVerifactionEvent,
	MgrUi,
	Singleton,
	SpecialGuideEnum,
	Stage,
} from "../core";
import { globalEvents, type Node, services, Toggle, touch } from "../engine";
import { GuideTextCfg, type IGuide } from "../tables";
import { bringIntoSight, guidePlaces, isClosed, isOnView, Reach, reachOf } from "./places";
import { isMainStepDone, startEffects } from "./startEffects";
import type { GuideTask } from "./steps/GuideTask";
import { GuideTaskMgr } from "./steps/GuideTaskMgr";
import type { Lesson } from "./steps/Lesson";
import { Lessons } from "./steps/Lessons";
import { type GuideData, MainLine } from "./steps/MainLine";
import { giveToyChips } from "./toyGift";

/** Seconds between two looks for the next step. */
const LOOK = 0.1;
/** Seconds after a step for which a second tap does nothing. */
const BREATH = 0.4;
/** Seconds after which what hasn't opened won't, and after which a lesson lets the player go on alone. */
const SETTLED = 1;
const PATIENCE = 3;
/** Seconds between two lessons. */
const BREAK = 2;
/** Seconds after which it leads him from the main screen again. Until then it goes on where he has left it, or not at all. */
const REST = 60;
/** Last steps of lessons behind which the player sees on the road what they were good for. */
const SEEN_IN_FIGHT = [SpecialGuideEnum.TouchEquipArmorButton, SpecialGuideEnum.TouchEquipPartnerButton];

export interface GuideStart {
	saveHandler: (data: GuideData) => void;
	/** What was saved; null for a new player. */
	guideData: GuideData | null;
	config: readonly IGuide[];
}

/** What the guide does. `seconds` have passed since the last step. */
type Running =
	| { readonly is: "nothing"; seconds: number }
	/** The pages before a step, or after it. */
	| { readonly is: "story"; readonly task: GuideTask; readonly isBefore: boolean }
	| { readonly is: "step"; readonly task: GuideTask }
	/** A lesson goes on as soon as its next place is there. */
	| { readonly is: "pause"; readonly task: GuideTask; seconds: number };

/**
 * Leads the player: through the first minutes along the main line, and through the lessons of the features as they open.
 * One step runs at a time. It begins by itself when its place is there, within reach and uncovered; features only say where
 * their places are. What shows the step, the overlay and the pages, listens to the guide's own bus.
 */
@Singleton
export class GuideMgr {
	/** No guide at all: for the debug panel. */
	static skipGuide = false;

	private tasks = new GuideTaskMgr();
	private mainLine = new MainLine(this.tasks, null);
	private lessons = new Lessons(this.tasks);
	private saveHandler: GuideStart["saveHandler"] = () => {};
	private running: Running = { is: "nothing", seconds: Number.POSITIVE_INFINITY };
	private sinceLook = 0;
	/** Steps that lead back to a lesson which the last run left unfinished. */
	private wayBack: number[] = [];
	/** Where lessons were left a moment ago, and for how many seconds they go on only from there. */
	private readonly left = new Map<Lesson, { readonly task: GuideTask; seconds: number }>();

	static get instance(): GuideMgr {
		return Singleton.get(GuideMgr);
	}

	init({ saveHandler, guideData, config }: GuideStart): void {
		this.tasks = new GuideTaskMgr();
		for (const row of config) this.tasks.addTask(row.type, row.stage, row.step, row);
		this.saveHandler = saveHandler;
		this.mainLine = new MainLine(this.tasks, guideData);
		this.lessons = new Lessons(this.tasks).load();
		this.left.clear();
		this.running = { is: "nothing", seconds: Number.POSITIVE_INFINITY };
		this.wayBack = [...this.lessons.wayBack];
		GlobalEventTarget.targetOff(this);
		GlobalEventTarget.on(GuideVerifactionEvent.CLICK_IN_REGIN, this.noteTap, this);
		if (this.isEnd()) GlobalEventTarget.emit(GuideEvent.END);
	}

	// What others ask

	/** Also between two steps of a lesson. */
	isInGuide(): boolean {
		return this.running.is !== "nothing";
	}

	isEnd(): boolean {
		return this.mainLine.isEnd;
	}

	isMainGuideEnd(): boolean {
		return this.mainLine.isEnd;
	}

	/** Whether the main line is beyond a stage. */
	isCompleteGuide(stage: number): boolean {
		return this.mainLine.stage > stage;
	}

	isCompleteSpecialGuide(id: number): boolean {
		return GuideMgr.skipGuide || this.lessons.isComplete(id);
	}

	/** The lesson that waits for a condition, 0 for none. */
	getSpecialGuideEnum(condition: number, value: number): number {
		return this.lessons.find(condition, value);
	}

	/** The step that runs, or between two steps of a lesson the one before. */
	getCurTask(): GuideTask | null {
		return this.running.is === "nothing" ? null : this.running.task;
	}

	getTaskMgr(): GuideTaskMgr {
		return this.tasks;
	}

	addGuideNode(id: number, node: Node): void {
		guidePlaces.add(id, node);
	}

	getGuideNode(id: number): Node | null {
		const node = guidePlaces.find(id);
		if (!node) services.log.log(`node is null:${id}`);
		return node;
	}

	// What comes next

	/** Looks now whether the next step can begin, and not only in a moment. */
	check(): void {
		if (GuideMgr.skipGuide || this.running.is === "story" || this.running.is === "step") return;
		this.closeLessons();
		const task = this.findNext();
		if (!task || !(Stage.Instance?.enter(this) ?? true)) return;
		if (this.tellStory(task, true)) return;
		this.begin(task);
	}

	/** Lets a lesson begin as soon as there is a moment for it; one that has begun goes on by itself. */
	checkSpecial(id: number): void {
		if (GuideMgr.skipGuide) return;
		this.lessons.want(id);
		this.check();
	}

	/** Takes up the lesson that the last run left unfinished. */
	startCheckLastSpecial(): void {
		const id = this.wayBack.shift();
		const step = id === undefined ? undefined : this.findWayBack(id);
		if (step && !GuideMgr.skipGuide) this.begin(step);
		else this.check();
	}

	update(dt: number): void {
		const { running } = this;
		for (const [lesson, rest] of this.left) {
			rest.seconds -= dt;
			if (rest.seconds <= 0) this.left.delete(lesson);
		}
		if (running.is === "story" || running.is === "step") return;
		// Nobody is kept waiting by what loads, but it doesn't use up a lesson's patience either.
		const isLoading = running.is === "pause" && (Stage.Instance?.views.isComing ?? false);
		const isBreathing = running.seconds <= BREATH;
		if (!isLoading || isBreathing) running.seconds += dt;
		if (running.is === "pause" && isBreathing && running.seconds > BREATH) this.showMask(false);
		this.sinceLook += dt;
		if (this.sinceLook < LOOK) return;
		this.sinceLook = 0;
		this.check();
		if (this.running.is !== "pause") return;
		if (!this.lessons.leadsOn(this.running.task)) this.endLesson();
		else if (this.running.seconds > PATIENCE) this.leaveLesson(this.running.task);
	}

	private findNext(): GuideTask | undefined {
		const main = this.mainLine.isEnd ? undefined : this.mainLine.next;
		if (main && this.running.is === "nothing" && isMainStepDone(main.id)) {
			this.finishMainStep(main);
			return undefined;
		}
		if (main && this.running.is === "nothing" && main.isTrigger()) {
			// A story covers the whole screen: it needn't wait until all is ready behind it.
			if (main.pagesBefore > 0 || this.hasMoment(main)) return main;
		}
		if (this.running.is === "pause") return this.findStep(this.lessons.of(this.running.task.id)!, this.running.task);
		if (this.seconds < BREAK) return undefined;
		for (const lesson of this.lessons.due) {
			const step = this.findStep(lesson, this.left.get(lesson)?.task ?? null);
			if (step) return step;
		}
		return undefined;
	}

	/**
	 * The step that leads on from where the player is: what he came for, or the last door on the way there that he can reach.
	 * What he has just won is put away first. `last`: the step before, null at the beginning.
	 */
	private findStep(lesson: Lesson, last: GuideTask | null): GuideTask | undefined {
		for (const walk of lesson.walks) {
			const { doors, goal, exits } = walk;
			const isHere = last !== null && (last === goal || exits.includes(last));
			const exit = isHere || !goal ? exits.find((step) => !this.isPutAway(step)) : undefined;
			if (exit) return this.hasMoment(exit) ? exit : undefined;
			if (!goal || !this.lessons.isOpen(goal)) continue;
			const way = [...doors, goal];
			const ahead = last ? way.slice(way.indexOf(last) + 1) : way;
			const step = ahead.findLast((one) => this.hasMoment(one));
			if (step) step.text = lesson.wordsAt(step, walk);
			return step;
		}
		return undefined;
	}

	/** Whether there is nothing to close, any more or at all. */
	private isPutAway({ id }: GuideTask): boolean {
		const hasSettled = this.seconds > SETTLED && !Stage.Instance?.views.isComing;
		if (hasSettled && isClosed(guidePlaces.find(id))) this.lessons.complete(id);
		return this.lessons.isComplete(id);
	}

	/** Ends the lessons that have nothing left to teach, whoever taught it. Presents are paid at once, and shown in peace. */
	private closeLessons(): void {
		for (const lesson of this.lessons.noteDeeds()) {
			const isRunning = this.running.is === "pause" && lesson.ids.includes(this.running.task.id);
			if (isRunning) continue;
			this.lessons.complete(...lesson.ids);
			if (lesson.ids.includes(SpecialGuideEnum.TouchCloseToyView)) giveToyChips();
		}
	}

	/** Who has tapped a button by himself knows it. */
	private noteTap(node: Node): void {
		this.lessons.noteTap((id) => guidePlaces.find(id) === node && guidePlaces.isReady(id));
	}

	private get seconds(): number {
		return "seconds" in this.running ? this.running.seconds : 0;
	}

	/**
	 * Whether the player can see and tap the step's place, and nothing else has his attention. A running lesson makes sure of
	 * the first: it leads through pages that it has opened, and turns lists. Others begin on the quiet main screen when all
	 * that was said there is read, or on a page that has what they are about.
	 */
	private hasMoment({ row, command, type }: GuideTask): boolean {
		const id = Number(command.args[0]);
		const place = guidePlaces.find(id);
		if (!place?.activeInHierarchy || place.mirror?.isUnseen) return false;
		// A tap on an open tab might even close it.
		if (place.getComponent(Toggle)?.isChecked) return false;
		if (this.seconds < (row.pause ?? 0) || !guidePlaces.isReady(id)) return false;
		const isRunning = this.running.is === "pause";
		const stage = Stage.Instance;
		if (stage?.isChanging || stage?.views.isComing || touch.isHeld) return false; // a held button would go on unseen
		const isFree = !stage || (stage.isQuiet && stage.isSilent && !stage.isAwaited && !isBossThere(type));
		if (!isRunning && !isOnView(place) && !isFree) return false;
		if (isRunning || !isOnView(place)) bringIntoSight(place);
		return reachOf(place) === Reach.Free;
	}

	// The running step

	/** Ends it. */
	nextStep(): void {
		const { running } = this;
		if (running.is !== "step") return;
		const { task } = running;
		if (holdsBattle(task)) BattleWorld.Instance?.resume();
		GlobalEventTarget.emit(GuideEvent.TASK_DEACTIVE, task);
		if (!this.tellStory(task, false)) this.finish(task);
	}

	/** The last page of a story has been read. */
	storyTold(): void {
		const { running } = this;
		if (running.is !== "story") return;
		if (running.isBefore) this.begin(running.task);
		else this.finish(running.task);
	}

	/** Lets the player go, since the step's place is gone. It comes back when the place does. */
	giveUp(): void {
		const { running } = this;
		if (running.is !== "step") return;
		GlobalEventTarget.emit(GuideEvent.TASK_DEACTIVE, running.task);
		this.endLesson();
	}

	private begin(task: GuideTask): void {
		this.running = { is: "step", task };
		if (task.type === GuideType.Special) this.lessons.last = task.id;
		startEffects[task.id]?.();
		const place = guidePlaces.find(Number(task.command.args[0]));
		if (place) bringIntoSight(place);
		if (holdsBattle(task)) BattleWorld.Instance?.pause();
		this.showMask(false);
		GlobalEventTarget.emit(GuideEvent.TASK_ACTIVE, task);
	}

	/** Answers whether there is one. */
	private tellStory(task: GuideTask, isBefore: boolean): boolean {
		const pages = isBefore ? task.pagesBefore : task.pagesAfter;
		const row = pages > 0 && GuideTextCfg.Instance.get(pages);
		if (!row) return false;
		this.running = { is: "story", task, isBefore };
		globalEvents.emit(GlobalEvent.GuideTextShow, isBefore, task.type, row);
		return true;
	}

	private finish(task: GuideTask): void {
		if (task.type === GuideType.MainLine) this.finishMainStep(task);
		else if (task.type === GuideType.Special) this.finishLessonStep(task);
		else {
			this.rest();
			this.startCheckLastSpecial();
		}
	}

	private finishMainStep(task: GuideTask): void {
		this.mainLine.count(task);
		this.saveHandler(this.mainLine.data);
		if (this.isEnd()) {
			GlobalEventTarget.emit(GuideEvent.END);
			GlobalEventTarget.emit(GuideEvent.COMPLETE_NORMAL_GUIDE);
		}
		const { type: Type, stage: Stage, step: Step } = task.row;
		GlobalEventTarget.emit(GuideEvent.STEP_SUCCESS, { Type, Stage, Step });
		this.rest();
		this.check();
		// Systems that have opened meanwhile wait for this.
		if (!this.isInGuide()) globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
	}

	private finishLessonStep(task: GuideTask): void {
		this.lessons.complete(task.id);
		if (this.lessons.leadsOn(task)) {
			this.running = { is: "pause", task, seconds: 0 };
			this.showMask(true);
			return;
		}
		if (SEEN_IN_FIGHT.includes(task.id)) services.after(0, () => MgrUi.Instance?.closeAll());
		this.endLesson();
	}

	/** The lesson can't go on now. It does as soon as the player gets there, and later leads him there once more. */
	private leaveLesson(task: GuideTask): void {
		this.left.set(this.lessons.of(task.id)!, { task, seconds: REST });
		this.endLesson();
	}

	/** Frees the screen and the fight. */
	private endLesson(): void {
		this.rest();
		this.showMask(false);
		BattleWorld.Instance?.resume();
		globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
	}

	private rest(): void {
		this.running = { is: "nothing", seconds: 0 };
		Stage.Instance?.leave(this);
	}

	private findWayBack(id: number): GuideTask | undefined {
		const stages = Array.from({ length: this.tasks.getStageLength(GuideType.Precondition) }, (_, stage) => stage);
		return stages.flatMap((stage) => this.tasks.getStage(GuideType.Precondition, stage)).find((task) => task.id === id);
	}

	/** Keeps all touches away, or lets them through again. */
	private showMask(isShown: boolean): void {
		globalEvents.emit(GlobalEvent.ShowMask, isShown);
	}

	// Steps that are over without having been done

	/** Nobody is kept at a step that is over. */
	completeSpecialGuide(id: number): void {
		this.lessons.complete(id);
		if (this.running.is === "step" && this.running.task.id === id) this.nextStep();
	}

	completePreSpecialGuide(id: number): void {
		this.lessons.complete(...(this.lessons.of(id)?.ids.filter((other) => other < id) ?? []));
	}

	/** Gives up the running lesson for good. */
	stopSpecialGuide(): void {
		const task = this.getCurTask();
		if (!task || task.type === GuideType.MainLine) return;
		this.lessons.complete(...(this.lessons.of(task.id)?.ids ?? []));
		GlobalEventTarget.emit(GuideEvent.TASK_DEACTIVE, task);
		this.lessons.forgetLast();
		this.endLesson();
	}

	/** For the debug panel. */
	setGuideData(type: number, stage: number, step: number): void {
		this.mainLine.set(type, { stage, step });
		this.saveHandler(this.mainLine.data);
		this.check();
	}

	/** Ends the main line at once, whatever runs. */
	skipAll(): void {
		for (const type of [GuideType.MainLine, GuideType.Special]) this.mainLine.finish(type);
		this.saveHandler(this.mainLine.data);
		GlobalEventTarget.emit(GuideEvent.END);
		this.endLesson();
	}
}

/** Nobody is called away from a boss whom he may beat any moment. The first minutes have no time to wait. */
function isBossThere(type: number): boolean {
	return type === GuideType.Special && (Stage.Instance.fight?.isTimed ?? false);
}

/** Nobody fights behind a mask, nor during a lesson. */
function holdsBattle({ row, type }: GuideTask): boolean {
	return row.isStrict || type !== GuideType.MainLine;
}
