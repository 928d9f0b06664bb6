import { event } from "../engine";

/** What the way into a scene tells. Nobody here listens to some; reports and hosts may. */
export const LaunchEvent = {
	Progress: event<[done: number, total: number]>("transition-progress"),
	Message: event<[text: string]>("transition-message"),
	Launched: event("scene-launched"),
	Failed: event<[reason: string]>("launch-scene-error"),
	VersionMessage: event<[text: string]>("scene-message"),
	ScriptError: event<[text: string]>("script-error"),
} as const;
