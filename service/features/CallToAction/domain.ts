import type { Context, Domain, Fields } from "../../core/types";

/** No prompt is shown until a test or a developer creates one with `shouldShow`. */
const find = ({ db }: Context, id: string) =>
	db.get(id) ?? db.create("CallToAction", { id, timesShown: 0, shouldShow: false });

const change =
	(changes: (timesShown: number) => Fields) =>
	({ id }: Fields, context: Context) => {
		const prompt = find(context, id);
		return { callToAction: context.db.update(prompt, changes(prompt.timesShown)) };
	};

export const query: Domain["query"] = {
	callToAction: ({ id }, context) => find(context, id),
};

export const mutation: Domain["mutation"] = {
	ctaShown: change((timesShown) => ({ timesShown: timesShown + 1 })),
	ctaDismiss: change(() => ({ shouldShow: false })),
	ctaConvert: change(() => ({ shouldShow: false })),
};
