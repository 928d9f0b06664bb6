/** Fetches a file; an answer that is no success is an error too. */
export async function request(url: string): Promise<Response> {
	const answer = await fetch(url);
	if (!answer.ok) throw new Error(`${url}: ${answer.status} ${answer.statusText}`);
	return answer;
}
