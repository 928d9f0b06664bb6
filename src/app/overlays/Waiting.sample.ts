import { Wait } from "./Wait";

export function open(): void {
	Wait.close();
	Wait.open("Looking for the matches …");
}
