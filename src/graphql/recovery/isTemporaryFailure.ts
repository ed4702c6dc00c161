import { outcomeOf } from "@/utils/network";

/** A refused token doesn't mean that the query is refused. A locked-out user is found out when the token is renewed. */
const isTokenRefusal = (error: unknown): boolean => {
	const { statusCode, cause } = (error ?? {}) as { statusCode?: number; cause?: unknown };
	return statusCode === 401 || (cause !== undefined && isTokenRefusal(cause));
};

/** Whether a query failed for a temporary reason, so that retrying makes sense. A refusal is final. */
export const isTemporaryFailure = (error: unknown): boolean =>
	outcomeOf(error) !== "refused" || isTokenRefusal(error);
