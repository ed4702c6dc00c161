import type { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors, ServerParseError } from "@apollo/client/errors";
import { isMutationOperation } from "@apollo/client/utilities";
import { type Observable, of, throwError } from "rxjs";
import { DONE_WITHOUT_RESULT, NoResponseError, outcomeOf } from "@/utils/network";
import { isCompleteEnough } from "./partialResultLink";
import { userErrorsOf } from "./payloads";

/** The response of a proxy, or of a guest network's login page. */
const foreignResponse = () =>
	throwError(() => new NoResponseError("that was no answer of the service"));

type GraphQLError = NonNullable<ApolloLink.Result["errors"]>[number];

/** An error below the mutation's own field occurs after the work was done. Some services leave out the path. */
const markDoneWork = (error: GraphQLError): GraphQLError => {
	const { message, path = [], extensions } = error;
	const isAfterWork = path.length > 1 || message.startsWith("Cannot return null for non-nullable");
	if (!isAfterWork) return error;
	// `message` is named, since a spread leaves out what an error inherits.
	return {
		...error,
		message,
		extensions: { ...extensions, code: DONE_WITHOUT_RESULT },
	} as GraphQLError;
};

/**
 * Only lets results of the service through. A response of a proxy or of a guest network's login page fails, even if
 * it looks like data. A result fails too if it has errors that aren't a refusal, so that the links which retry or
 * check operations see a failure.
 */
export function validateResult(
	operation: ApolloLink.Operation,
	result: ApolloLink.Result,
): Observable<ApolloLink.Result> {
	if (!result?.data && !Array.isArray(result?.errors)) return foreignResponse();
	if (!result.errors?.length || isCompleteEnough(operation, result)) return of(result);
	const isMutation = isMutationOperation(operation.query);
	if (isMutation && userErrorsOf(result).length) return of(result);
	const errors = isMutation ? result.errors.map(markDoneWork) : result.errors;
	return outcomeOf({ errors }) === "refused"
		? of(result)
		: throwError(() => new CombinedGraphQLErrors({ ...result, errors }));
}

/** Passes an error on. A response that isn't JSON comes from a proxy or from a guest network's login page. */
export const failForUnreadable = (error: unknown): Observable<never> =>
	ServerParseError.is(error) ? foreignResponse() : throwError(() => error);
