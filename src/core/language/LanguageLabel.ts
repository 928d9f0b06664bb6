import { Component, component, Label, RichText, services } from "../../engine";
import { LanguageData } from "./LanguageData";

/** Fills the placeholder "%{key}" of a text. */
export interface LangLabelParamsItem {
	key: string;
	value: string;
}

/** Shows the text of a language id on its node's label or rich text, and follows a change of language. */
@component("LanguageLabel")
export class LanguageLabel extends Component {
	/** The label's font size as it was made. */
	initFontSize = 0;

	private _dataID = "";
	private _params: LangLabelParamsItem[] = [];
	private isStale = true;

	get dataID(): string {
		return this._dataID;
	}

	set dataID(id: string) {
		this._dataID = id;
		this.language();
	}

	get params(): LangLabelParamsItem[] {
		return this._params;
	}

	set params(params: LangLabelParamsItem[]) {
		this._params = params;
		this.language();
	}

	/** The text with its placeholders filled. Each value goes into the first place of its key. */
	get string(): string {
		const text = LanguageData.getLangByID(this.dataID);
		if (!text) services.log.warn("[LanguageLabel] 未找到语言标识，使用dataID替换");
		return this.params.reduce((filled, { key, value }) => filled.replace(`%{${key}}`, () => value), text);
	}

	override onLoad(): void {
		const target = this.target;
		if (target) this.initFontSize = target.fontSize;
		else services.log.error(`[LanguageLabel] "${this.node.name}" has no label for "${this.dataID}"`);
	}

	override update(): void {
		if (!this.isStale) return;
		this.isStale = false;
		if (!this.dataID) return;
		const target = this.target;
		if (target) target.string = this.string;
		else services.log.warn(`[LanguageLabel] "${this.node.name}" has no label`);
	}

	setVars(key: string, value: string | number): void {
		const params = this.params.filter((item) => item.key === key);
		for (const param of params) param.value = String(value);
		if (params.length === 0) this.params.push({ key, value: String(value) });
		this.language();
	}

	/** Writes the text anew in the next frame. */
	language(): void {
		this.isStale = true;
	}

	getLabelFont(code: string): string {
		return code === "zh" || code === "tr" ? "SimHei" : "Helvetica";
	}

	private get target(): Label | RichText | null {
		return this.getComponent(Label) ?? this.getComponent(RichText);
	}
}
