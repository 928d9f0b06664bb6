/*
 * Imports the job each request names and lets the piece store run it.
 */
import { Pieces } from "./pieces";
import { serve } from "./processes";

/** The process behind the workshop. */
serve(async (job, input, { folder, key }) => {
	const { default: work } = await import(`./jobs/${job}.ts`);
	return new Pieces(folder).make(key, (write) => work(input, write));
});
