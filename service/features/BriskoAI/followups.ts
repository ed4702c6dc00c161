/** What the app offers to ask next. */
export const followupsWith = (...prompts: string[]) =>
	prompts.map((prompt) => ({ displayText: prompt, prompt }));
