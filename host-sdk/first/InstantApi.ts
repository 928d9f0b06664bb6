import { DeepAssign } from "./DeepAssign";
import { PlayerPart } from "./parts/PlayerPart";
import { SdkContext } from "./parts/SdkContext";
import { SdkTournament } from "./parts/SdkTournament";
import { EchoStubPart, SdkCapabilityStub, SdkRequestStub } from "./parts/stubs";
import { SdkApiBase } from "./SdkApiBase";
import { SdkApiMembers } from "./SdkApiMembers";

/** The one API object. Every answer comes from the page itself: fixed values, its storage and its ads service. */
export class InstantApi extends SdkApiBase {
	private static api: (InstantApi & SdkApiMembers) | null = null;

	readonly context = new SdkContext();
	readonly echoStub = new EchoStubPart();
	readonly player = new PlayerPart();
	readonly tournament = new SdkTournament();
	readonly capabilities = new SdkCapabilityStub();
	readonly requests = new SdkRequestStub();

	static get instance(): InstantApi & SdkApiMembers {
		InstantApi.api ??= DeepAssign.deepAssign(new InstantApi(), new SdkApiMembers());
		return InstantApi.api;
	}
}
