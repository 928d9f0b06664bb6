import { Component } from "../../../engine";

/** Something that goes on while the fighter on its node is alive. */
export abstract class IEntityRuningComs extends Component {
	/** The fighter begins to live, or lives again. */
	enterRun?(): void;
	updateRun?(dt: number): void;
}
