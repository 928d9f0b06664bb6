/** The ground of a quest in a list: purple once it is reached, until its reward is taken. */
export function questColor(isReached: boolean): string {
	return isReached ? "#7F1992" : "#714441";
}
