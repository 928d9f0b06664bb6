import { type Button, Component, component, type Node } from "../../engine";
import { VIEW_ANIM_EVENT } from "../../ui";
import { MgrShare } from "./MgrShare";

/** The film that has just ended: to be shared, or left. */
@component("RecordShare")
export class RecordShare extends Component {
	/** What the day's first one brings. */
	present!: Node;
	btnShare!: Button;

	override onLoad(): void {
		this.btnShare.node.on("click", this.share, this);
	}

	override onEnable(): void {
		this.present.active = !MgrShare.Instance.isFilmPaid;
	}

	private share(): void {
		const close = () => this.isValid && this.node.emit(VIEW_ANIM_EVENT.Close);
		MgrShare.Instance.shareFilm(this.present.convertToWorldSpaceAR(), close);
	}
}
