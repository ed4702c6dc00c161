import { CombinedGraphQLErrors } from "@apollo/client/errors";

/** What the service refused as its own JSON, any other failure in its own words. */
export const failureText = (error: unknown): string =>
	CombinedGraphQLErrors.is(error) ? JSON.stringify(error.errors) : String(error);
