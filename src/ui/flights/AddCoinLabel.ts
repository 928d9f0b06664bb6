import { type Amount, NumberPlus, Tools } from "../../core";
import { Component, component, Label } from "../../engine";

type Callback = () => void;

/** A number on its way from one value to another. */
interface Count {
	readonly start: Amount;
	readonly result: Amount;
	readonly maxTime: number;
	runTime: number;
	readonly callback?: Callback;
}

/** Shows a number, and counts to another one. Its node emits "finished" at the end of a count. */
@component("AddCoinLabel")
export class AddCoinLabel extends Component {
	/** Stands before the number. */
	preStr = "";

	private curValue: Amount = 0;
	private format: (value: Amount) => string = (value) => Tools.formatNumberToInt(value);
	private count: Count | null = null;

	get string(): string {
		return `${this.curValue}`;
	}

	set string(value: Amount) {
		this.setValue(value);
	}

	/** Shows a value at once. A count under way gives way to it, without a word: what is set is the truth. */
	setValue(value: Amount): void {
		this.count = null;
		this.show(value);
	}

	play(start: Amount, result: Amount, seconds: number, callback?: Callback): void {
		this.count = { start, result, maxTime: seconds, runTime: 0, callback };
		this.show(start);
	}

	playTo(result: Amount, seconds: number, callback?: Callback): void {
		this.play(this.curValue, result, seconds, callback);
	}

	/** Counts on by an amount; what is still being counted is added, and who waited for it is called now. */
	playBy(amount: Amount, seconds: number, callback?: Callback): void {
		const running = this.count;
		const start = running?.start ?? this.curValue;
		this.count = null;
		if (running?.callback) this.finish(running);
		const result = NumberPlus.add(running?.result ?? start, amount);
		this.count = { start, result, maxTime: seconds, runTime: 0, callback };
	}

	/** Ends the count now, as if its time were over. */
	immediateStop(): void {
		const { count } = this;
		if (!count) return;
		this.setValue(count.result);
		this.finish(count);
	}

	/** Shows the count's result now; nobody is told. */
	stop(): void {
		if (this.count) this.setValue(this.count.result);
	}

	getCurrValue(): Amount {
		return this.curValue;
	}

	getRunning(): boolean {
		return this.count !== null;
	}

	getLabel(): Label | null {
		return this.getComponent(Label);
	}

	setPreStr(text: string): void {
		this.preStr = text;
		this.show(this.curValue);
	}

	setFormatFunc(format: (value: Amount) => string): void {
		this.format = format;
	}

	override update(dt: number): void {
		const { count } = this;
		if (!count) return;
		count.runTime += dt;
		if (count.runTime >= count.maxTime) this.immediateStop();
		else this.show(NumberPlus.lerp(count.start, count.result, count.runTime / count.maxTime));
	}

	private finish({ callback }: Count): void {
		callback?.();
		this.node.emit("finished");
	}

	private show(value: Amount): void {
		this.curValue = value;
		const label = this.getLabel();
		if (label) label.string = this.preStr + this.format(value);
	}
}
