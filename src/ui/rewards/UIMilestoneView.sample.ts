import { UIMilestoneView } from "./UIMilestoneView";

export function open(): void {
	UIMilestoneView.celebrate({
		title: "relic_awake",
		icon: "relic_tinderbox",
		name: "Tinderbox",
		gain: "Attack +70%",
	});
}
