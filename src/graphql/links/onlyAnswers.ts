import type { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors, ServerParseError } from "@apollo/client/errors";
import { isMutationOperation } from "@apollo/client/utilities";
import { type Observable, of, throwError } from "rxjs";
import { DONE_WITHOUT_RESULT, NoResponseError, outcomeOf } from "@/utils/network";
import { isCompleteEnough } from "./partialResultLink";
import { userErrorsOf } from "./payloads";

const noAnswer = () => throwError(() => new NoResponseError("that was no answer of the service"));

type GraphQLError = NonNullable<ApolloLink.Result["errors"]>[number];

/** An error below the mutation's own field occurs after the work was done. Some services leave out the path. */
const tellOfWork = (error: GraphQLError): GraphQLError => {
	const { message, path = [], extensions } = error;
	const isAfterWork = path.length > 1 || message.startsWith("Cannot return null for non-nullable");
	return isAfterWork
		? ({
				...error,
				message,
				extensions: { ...extensions, code: DONE_WITHOUT_RESULT },
			} as GraphQLError)
		: error;
};

/**
 * Only lets answers of the service through. A response of a proxy or of a guest network's login page fails, even if
 * it looks like data. An answer fails too if it has errors that aren't a refusal, so that the links which retry or
 * check operations see a failure.
 */
export const onlyAnswers =
	(operation: ApolloLink.Operation) =>
	(result: ApolloLink.Result): Observable<ApolloLink.Result> => {
		if (!result?.data && !Array.isArray(result?.errors)) return noAnswer();
		if (!result.errors?.length || isCompleteEnough(operation, result)) return of(result);
		const isWrite = isMutationOperation(operation.query);
		if (isWrite && userErrorsOf(result).length) return of(result);
		const errors = isWrite ? result.errors.map(tellOfWork) : result.errors;
		return outcomeOf({ errors }) === "refused"
			? of(result)
			: throwError(() => new CombinedGraphQLErrors({ ...result, errors }));
	};

/** A response that isn't JSON comes from a proxy or from a guest network's login page. */
export const onlyReadable = (error: unknown): Observable<never> =>
	ServerParseError.is(error) ? noAnswer() : throwError(() => error);
