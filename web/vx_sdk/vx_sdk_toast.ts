/** Shows one line of text over the page for two seconds; the host's ads service reports through it. */
function VxToast(text: string): void {
	const toast = document.createElement("div");
	toast.className = "vx-toast";
	toast.setAttribute("role", "status");
	toast.textContent = text;
	toast.addEventListener("animationend", () => toast.remove());
	document.body.append(toast);
}

const style = document.createElement("link");
style.rel = "stylesheet";
style.href = document.currentScript!.dataset.style!;
document.head.append(style);

Object.assign(globalThis, { VxToast });
