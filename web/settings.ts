/** The version of each bundle, which stands in its files' names. */
export type BundleVersions = Record<string, string>;

/** What the settings script hands to the boot script. */
export interface BootSettings {
	platform: string;
	/** Collision groups; no group collides with another, since the battle measures distances itself. */
	groupList: string[];
	collisionMatrix: boolean[][];
	hasResourcesBundle: boolean;
	hasStartSceneBundle: boolean;
	remoteBundles: string[];
	subpackages: string[];
	/** Address of the first scene; its last word is the scene's name. */
	launchScene: string;
	orientation: "portrait" | "landscape";
	/** Plugin scripts to run before the main bundle, addressed from `src/`. */
	jsList: string[];
	bundleVers: BundleVersions;
	/**
	 * What a first start will ask for, in that order: it is fetched ahead, so that the line never rests. What is needed
	 * soon after comes behind the fight.
	 */
	ahead: { fight: readonly string[]; later: readonly string[] };
	debug?: boolean;
}

declare global {
	var bootSettings: BootSettings | undefined;
}

/** Reads the settings once and drops the page's copy. */
export function takeSettings(): BootSettings {
	const settings = globalThis.bootSettings;
	if (!settings) throw new Error("The settings script has not run");
	globalThis.bootSettings = undefined;
	return settings;
}
