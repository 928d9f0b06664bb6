/** The number of the frame that runs, or ran last. What is made in a frame begins to count time in the next. */
export const frame = { number: 0 };
