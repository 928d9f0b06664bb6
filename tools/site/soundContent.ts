import { buildContent, type Content, ContentError } from "../content";

/** Builds the content; faults are printed, and what is sound serves, since whoever works on the rest wants to see it. */
export async function soundContent(): Promise<Content> {
	try {
		return await buildContent();
	} catch (error) {
		if (!(error instanceof ContentError)) throw error;
		console.error(error.message);
		return error.content;
	}
}
