import { Component, component, Label } from "../../engine";

/** By grade, from 1. */
const GRADES = [
	["F", "#E3E1CF"],
	["E", "#E3E1CF"],
	["D", "#B2DF6D"],
	["C", "#6D85DF"],
	["B", "#DF6DD8"],
	["A", "#E68225"],
	["S", "#6DDEA2"],
	["SS", "#DE4040"],
] as const;

/** Shows a grade as a letter in its colour. */
@component("UIGradeLabel")
export class UIGradeLabel extends Component {
	setGrade(grade: number): void {
		const [letter, color] = GRADES[grade - 1];
		this.getComponent(Label)!.string = letter;
		this.node.color = color;
	}

	setEmpty(): void {
		this.getComponent(Label)!.string = "";
	}
}
