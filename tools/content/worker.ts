import { serve } from "./processes";

/** The process behind the workshop. */
serve(async (job, input, output) => {
	const { default: work } = await import(`./jobs/${job}.ts`);
	return work(input, output);
});
