import candle from "./candle.svg?raw";
import style from "./failure.css?inline";
import { stopProgress } from "./progress";
import { newBuild, reload } from "./site";

interface Message {
	language: string;
	title: string;
	text: string;
	/** Stands in for the text where no connection would help. */
	cannotDraw: string;
	retry: string;
}

const ENGLISH: Message = {
	language: "en",
	title: "The wick went out",
	text: "The game could not start. Check your connection and light it again. Your progress is safe.",
	cannotDraw: "This browser can't draw the game. Update it, or open this page in another one. Your progress is safe.",
	retry: "Try again",
};
const CHINESE: Message = {
	language: "zh",
	title: "烛火熄灭了",
	text: "游戏没能启动。请检查网络，然后再试一次。你的进度不会丢失。",
	cannotDraw: "这个浏览器无法显示游戏画面。请更新浏览器，或换一个浏览器打开本页。你的进度不会丢失。",
	retry: "再试一次",
};

/** The save that knows the player's language may be what failed, so both stand there, the browser's first. */
function messages(): [first: Message, second: Message] {
	return navigator.language.startsWith("zh") ? [CHINESE, ENGLISH] : [ENGLISH, CHINESE];
}

/** Without this no picture of the game can show: an old driver, or a browser told to do without the graphics card. */
function canDraw(): boolean {
	return document.createElement("canvas").getContext("webgl2") !== null;
}

function element(tag: string, text: string, language?: string, className = ""): HTMLElement {
	const made = document.createElement(tag);
	made.textContent = text;
	made.className = className;
	if (language) made.lang = language;
	return made;
}

/** Answers the message, or null when another one is there already. */
export function showStartFailure(reason: string): HTMLElement | null {
	console.error("The game did not start:", reason);
	stopProgress();
	void newBuild().then((build) => build && reload(build)); // what is missing may belong to a build that is gone
	if (document.getElementById("start-failure")) return null;

	const [first, second] = messages();
	const text = canDraw() ? "text" : "cannotDraw";
	const panel = element("div", "", undefined, "panel");
	panel.innerHTML = candle;
	const retry = element("button", "", first.language);
	retry.append(element("span", first.retry));
	retry.addEventListener("click", () => reload());
	panel.append(
		element("h1", first.title, first.language),
		element("p", first[text], first.language),
		element("p", second[text], second.language, "other"),
		retry,
		element("small", reason),
	);

	const cover = element("div", "");
	cover.id = "start-failure";
	cover.setAttribute("role", "alert");
	cover.append(element("style", style), panel);
	document.body.append(cover);
	return cover;
}
