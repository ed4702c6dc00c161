declare const require: {
	context(
		folder: string,
		deep: boolean,
		files: RegExp,
	): { keys(): string[]; (file: string): { default: Record<string, string> } };
};

/** All Spanish texts by message id. They stand in a `messages.es.ts` beside each `messages.ts`. */
const files = require.context("..", true, /\/messages\.es\.ts$/);

export const spanishTexts: Record<string, string> = Object.assign(
	{},
	...files.keys().map((file) => files(file).default),
);
