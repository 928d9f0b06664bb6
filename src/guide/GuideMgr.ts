import { BattleWorld } from "../battle";
import { GlobalEvent, GlobalEventTarget, MgrUi, Singleton, SpecialGuideEnum } from "../core";
import { globalEvents, type Node, services, wait } from "../engine";
import { AnalyticsManager } from "../platform";
import { GuideTextCfg, type IGuide } from "../tables";
import { GuideEvent, GuideType } from "./GuideEnums";
import { guidePlaces } from "./places";
import { FIRST_QUEST, FIRST_UPGRADE, startEffects } from "./startEffects";
import type { GuideTask } from "./steps/GuideTask";
import { GuideTaskMgr } from "./steps/GuideTaskMgr";
import { Lessons } from "./steps/Lessons";
import { type GuideData, MainLine } from "./steps/MainLine";
import { giveToyChips } from "./toyGift";

/** Seconds for which nothing can be touched between two steps of a lesson, while the next place comes into sight. */
const PATIENCE = 3;

export interface GuideStart {
	saveHandler: (data: GuideData) => void;
	/** What was saved; null for a new player. */
	guideData: GuideData | null;
	config: readonly IGuide[];
}

/**
 * Leads the player: through the first minutes along the main line, and through the lessons of the features as they open.
 * One step runs at a time. What shows it, the overlay and the pages, listens to the guide's own bus.
 */
@Singleton
export class GuideMgr {
	/** No guide at all: for the debug panel. */
	static skipGuide = false;

	private tasks = new GuideTaskMgr();
	private mainLine = new MainLine(this.tasks, null);
	private lessons = new Lessons(this.tasks);
	private saveHandler: GuideStart["saveHandler"] = () => {};

	/** The step that runs, or between two steps of a lesson the one before. */
	private current: GuideTask | null = null;
	private inGuide = false;
	/** The lesson's step whose story is told. */
	private toldStep: GuideTask | undefined;
	/** Where a lesson goes on that the last run left unfinished, and the steps that lead there. */
	private resumed: GuideTask | undefined;
	private wayBack: number[] = [];
	/** Stops waiting for the next step of a lesson. */
	private stopWaiting = (): void => {};

	static get instance(): GuideMgr {
		return Singleton.get(GuideMgr);
	}

	init({ saveHandler, guideData, config }: GuideStart): void {
		this.tasks = new GuideTaskMgr();
		for (const row of config) this.tasks.addTask(row.type, row.stage, row.step, row);
		this.saveHandler = saveHandler;
		this.mainLine = new MainLine(this.tasks, guideData);
		this.lessons = new Lessons(this.tasks);
		this.current = null;
		this.inGuide = false;
		this.stopWaiting();
		this.resumed = this.lessons.resume();
		this.wayBack = [...(this.resumed?.wayBack ?? [])];
		this.lessons.skipMissed(this.resumed);
		if (this.isEnd()) GlobalEventTarget.emit(GuideEvent.END);
	}

	// What others ask

	isInGuide(): boolean {
		return this.inGuide;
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

	getCurTask(): GuideTask | null {
		return this.current;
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

	// The main line

	/** Starts its next step, if its time has come. `skipPre`: the story before it has been told. */
	check(skipPre = false): void {
		if (GuideMgr.skipGuide || this.isEnd() || (this.isBusy && !skipPre)) return;
		const task = this.mainLine.next;
		if (!task?.isTrigger()) {
			this.inGuide = false;
			return;
		}
		if (!skipPre && this.tellStory(task.pagesBefore, true, GuideType.MainLine)) return;
		this.begin(task);
		MgrUi.Instance?.closeAll();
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
		this.inGuide = false;
		void this.endLesson();
	}

	// Lessons

	/** Starts a lesson's step, unless it is done, locked, or another one runs. `skipPre`: the story before it has been told. */
	checkSpecial(id: number, skipPre = false): void {
		if (GuideMgr.skipGuide || (this.inGuide && !skipPre)) return;
		const task = id === -1 ? this.toldStep : this.lessons.get(id);
		if (!task) return;
		if (!skipPre) {
			if (this.lessons.isComplete(id) || this.lessons.isLocked(id)) return;
			this.lessons.last = id;
			this.toldStep = task;
			if (this.tellStory(task.pagesBefore, true, GuideType.Special)) return;
		}
		this.begin(task);
	}

	completeSpecialGuide(id: number): void {
		this.lessons.complete(id);
	}

	completePreSpecialGuide(id: number): void {
		this.lessons.completeBefore(id);
	}

	/** Takes up the lesson that the last run left unfinished. */
	startCheckLastSpecial(): void {
		if (!this.resumed || GuideMgr.skipGuide) return;
		const id = this.wayBack.shift();
		const step = id === undefined ? undefined : this.findWayBack(id);
		if (step) this.begin(step);
		else this.checkSpecial(this.resumed.id);
	}

	/** Gives up the running lesson. */
	stopSpecialGuide(): void {
		if (this.current?.type === GuideType.MainLine) return;
		GlobalEventTarget.emit(GuideEvent.TASK_DEACTIVE, this.current);
		this.inGuide = false;
		this.lessons.forgetLast();
		void this.endLesson();
	}

	/** Puts the running step out of sight; a view will go on with the next one. */
	removeSpecialGuide(): void {
		GlobalEventTarget.emit(GuideEvent.TASK_DEACTIVE, this.current);
		this.showMask(false);
	}

	// The running step

	/** Ends it. `skipPost`: the story after it has been told. */
	nextStep(skipPost = false): void {
		const task = this.current;
		if (!task) return;
		if (task.type === GuideType.MainLine) this.endMainStep(task, skipPost);
		else if (task.type === GuideType.Special) this.endLessonStep(task, skipPost);
		else void this.endWayBack();
	}

	/** Ends a step that can't be done, because its place isn't there, and all that builds on it. Nobody is caught in a lesson. */
	giveUp(): void {
		const task = this.current;
		if (!task) return;
		if (task.type === GuideType.MainLine) {
			this.endMainStep(task, true);
			return;
		}
		this.lessons.completeAll(task.id);
		this.stopSpecialGuide();
	}

	private get isBusy(): boolean {
		return this.inGuide || this.current !== null;
	}

	private begin(task: GuideTask): void {
		this.stopWaiting();
		this.current = task;
		this.inGuide = true;
		startEffects[task.id]?.();
		if (holdsBattle(task)) BattleWorld.Instance?.pause();
		this.showMask(false);
		GlobalEventTarget.emit(GuideEvent.TASK_ACTIVE, task);
	}

	/** Answers whether there is one; its last page goes on with the guide. */
	private tellStory(pages: number, isPre: boolean, type: GuideType): boolean {
		const row = pages > 0 && GuideTextCfg.Instance.get(pages);
		if (!row) return false;
		this.inGuide = true;
		globalEvents.emit(GlobalEvent.GuideTextShow, isPre, type, row);
		return true;
	}

	private endMainStep(task: GuideTask, skipPost: boolean): void {
		if (holdsBattle(task)) BattleWorld.Instance?.resume();
		if (!skipPost && this.tellStory(task.pagesAfter, false, GuideType.MainLine)) {
			GlobalEventTarget.emit(GuideEvent.TASK_DEACTIVE, task);
			return;
		}
		AnalyticsManager.getInstance().reportGuideFinish({ Guide_ID: task.id });
		this.mainLine.count(task);
		this.saveHandler(this.mainLine.data);
		if (this.isEnd()) {
			GlobalEventTarget.emit(GuideEvent.END);
			GlobalEventTarget.emit(GuideEvent.COMPLETE_NORMAL_GUIDE);
		}
		const { type: Type, stage: Stage, step: Step } = task.row;
		GlobalEventTarget.emit(GuideEvent.STEP_SUCCESS, { Type, Stage, Step });
		this.inGuide = false;
		this.current = null;
		this.check();
		// Systems that have opened meanwhile wait for this.
		if (!this.inGuide) globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
	}

	private endLessonStep(task: GuideTask, skipPost: boolean): void {
		this.lessons.complete(task.id);
		GlobalEventTarget.emit(GuideEvent.TASK_DEACTIVE, task);
		this.inGuide = false;
		if (!skipPost && this.tellStory(task.pagesAfter, false, GuideType.Special)) return;
		if (this.lessons.leadsOn(task.id)) {
			this.waitForNextStep();
			return;
		}
		if (task.id === SpecialGuideEnum.TouchEquipArmorButton) services.after(0, () => MgrUi.Instance?.closeAll());
		void this.endLesson();
	}

	/** The view with the next place will ask for it. If that takes long, the player goes on alone until then. */
	private waitForNextStep(): void {
		this.showMask(true);
		const cancel = services.after(PATIENCE, () => void this.endLesson());
		this.stopWaiting = () => {
			cancel();
			this.stopWaiting = () => {};
		};
	}

	private async endLesson(): Promise<void> {
		const task = this.current;
		this.stopWaiting();
		this.current = null;
		this.showMask(false);
		if (task?.id === SpecialGuideEnum.TouchCloseToyView) await giveToyChips();
		BattleWorld.Instance?.resume();
		globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
	}

	private async endWayBack(): Promise<void> {
		this.inGuide = false;
		if (this.wayBack.length === 0) await wait(0.03);
		this.startCheckLastSpecial();
		// The lesson was finished in another way.
		if (!this.inGuide) this.stopSpecialGuide();
	}

	private findWayBack(id: number): GuideTask | undefined {
		const stages = Array.from({ length: this.tasks.getStageLength(GuideType.Precondition) }, (_, stage) => stage);
		return stages.flatMap((stage) => this.tasks.getStage(GuideType.Precondition, stage)).find((task) => task.id === id);
	}

	/** Keeps all touches away, or lets them through again. */
	private showMask(isShown: boolean): void {
		globalEvents.emit(GlobalEvent.ShowMask, isShown);
	}
}

function holdsBattle({ id, type }: GuideTask): boolean {
	return type !== GuideType.MainLine || id === FIRST_UPGRADE || id === FIRST_QUEST;
}
