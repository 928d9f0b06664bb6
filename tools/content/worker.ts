/** The process behind the workshop: does the jobs that it is sent, one after another. */
process.on("message", async ({ job, input, output }: { job: string; input: unknown; output: string }) => {
	try {
		const { default: work } = await import(`./jobs/${job}.ts`);
		process.send!({ result: await work(input, output) });
	} catch (error) {
		process.send!({ error: error instanceof Error ? error.message : String(error) });
	}
});
process.on("disconnect", () => process.exit());
