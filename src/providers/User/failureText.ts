import { CombinedGraphQLErrors } from "@apollo/client/errors";

/** GraphQL errors as JSON, other errors as text. */
export const failureText = (error: unknown): string =>
	CombinedGraphQLErrors.is(error) ? JSON.stringify(error.errors) : String(error);
