import { storage } from "../../engine";
import { writeItem } from "../save/copies";

const VERSION_ITEM = "localVersion";

/** The game's global settings. A few fields change at run time; nothing but the version outlives the run. */
export const AppConst = {
	CUNTOM_DEBUG: false,
	DISPLAY_DEBUG: false,
	OPEN_GM: false,
	CONSOLE_DEBUG: false,
	REPORT_LOG: false,
	/** The game clock counts frames from the start; false reads the device clock instead. */
	CHECK_NETWORK_TIME: true,
	VERSION: "1.0.1",
	DEFAULT_PACKAGE_URL: "",
	FRAME_RATE: 30,
	FRAME_TIME: 1 / 30,
	GAME_NAME: "vq",
	LANGUAGE: { json: "language/json", texture: "language/texture" },

	/** The installed version: the stored one, else the built-in. */
	getVersion(): string {
		return storage.getItem(VERSION_ITEM) || AppConst.VERSION;
	},
	getLocalStorageVersion(): string {
		return AppConst.getVersion();
	},
	setVersion(version: string): void {
		AppConst.VERSION = version;
		writeItem(VERSION_ITEM, version);
	},
	setFrameRate(framesPerSecond: 30 | 60): void {
		AppConst.FRAME_RATE = framesPerSecond;
		AppConst.FRAME_TIME = 1 / framesPerSecond;
	},
};
