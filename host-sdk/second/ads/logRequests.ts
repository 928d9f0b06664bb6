/** Lets every request that the page begins from now on write its answer to the console, if that is a text. */
export function logRequests(): void {
	const Original = globalThis.XMLHttpRequest;
	function LoggedRequest(): XMLHttpRequest {
		const request = new Original() as XMLHttpRequest & { vxMethod?: string; vxAddress?: string | URL };
		const { open, send } = request;
		request.open = (...values: any[]) => {
			[request.vxMethod, request.vxAddress] = values;
			return open.apply(request, values as any);
		};
		request.send = (...values) => {
			request.addEventListener("readystatechange", () => {
				const isText = request.responseType === "text" || request.responseType === "";
				if (!isText || request.readyState !== Original.DONE) return;
				console.log("address", request.vxAddress);
				console.log("status:", request.status);
				console.log("answer", request.responseText);
			});
			return send.apply(request, values);
		};
		return request;
	}
	globalThis.XMLHttpRequest = LoggedRequest as unknown as typeof XMLHttpRequest;
}
