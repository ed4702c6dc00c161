import type { MutationArguments } from "../../core/arguments.generated";
import type { Context, Domain, Row } from "../../core/types";

/** The prompt with this id. It isn't shown until a test or a developer sets `shouldShow`. */
const findOrCreatePrompt = (id: string, { db }: Context): Row =>
	db.get(id) ?? db.create("CallToAction", { id, timesShown: 0, shouldShow: false });

function hidePrompt({ id }: MutationArguments["ctaDismiss"], context: Context) {
	const prompt = findOrCreatePrompt(id, context);
	return { callToAction: context.db.update(prompt, { shouldShow: false }) };
}

export const query: Domain["query"] = {
	callToAction: ({ id }, context) => findOrCreatePrompt(id, context),
};

export const mutation: Domain["mutation"] = {
	ctaShown: ({ id }, context) => {
		const prompt = findOrCreatePrompt(id, context);
		return { callToAction: context.db.update(prompt, { timesShown: prompt.timesShown + 1 }) };
	},
	ctaDismiss: hidePrompt,
	ctaConvert: hidePrompt,
};
