import { outcomeOf } from "@/utils/network";

/** A refused token says nothing of the question. Whoever is locked out learns that as it is renewed. */
const isAboutToken = (error: unknown): boolean => {
	const { statusCode, cause } = (error ?? {}) as { statusCode?: number; cause?: unknown };
	return statusCode === 401 || (cause !== undefined && isAboutToken(cause));
};

/** Whether a question failed for something that passes. A refusal stays one, however often it is asked for. */
export const isOutage = (error: unknown): boolean =>
	outcomeOf(error) !== "refused" || isAboutToken(error);
