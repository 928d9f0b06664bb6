/** Everything that went wrong in the page since it loaded, as the console got it. */
export const errors: string[] = [];

function tell(value: unknown): string {
	return value instanceof Error ? (value.stack ?? value.message) : String(value);
}

const report = console.error;
console.error = (...values: unknown[]) => {
	errors.push(values.map(tell).join(" "));
	report.apply(console, values);
};
window.addEventListener("error", (event) => errors.push(tell(event.error ?? event.message)));
window.addEventListener("unhandledrejection", (event) => errors.push(tell(event.reason)));
