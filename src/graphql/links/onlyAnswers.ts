import type { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors, ServerParseError } from "@apollo/client/errors";
import { isMutationOperation } from "@apollo/client/utilities";
import { type Observable, of, throwError } from "rxjs";
import { DONE_UNTOLD, outcomeOf } from "@/utils/network";
import { isWholeEnough } from "./partialAnswerLink";
import { userErrorsOf } from "./payloads";

const noAnswer = () =>
	throwError(() => new Error("Network error: that was no answer of the service"));

type GraphQLError = NonNullable<ApolloLink.Result["errors"]>[number];

/** An error below a write's own field comes after the work. Not every service names the path. */
const tellOfWork = (error: GraphQLError): GraphQLError => {
	const { message, path = [], extensions } = error;
	const isAfterWork = path.length > 1 || message.startsWith("Cannot return null for non-nullable");
	return isAfterWork
		? ({ ...error, message, extensions: { ...extensions, code: DONE_UNTOLD } } as GraphQLError)
		: error;
};

/**
 * What a proxy or the login page of a guest network says isn't one, even where it looks like data. And an answer
 * whose errors are no refusal fails as with a status of its own: whoever repeats such things, or looks, sees it.
 */
export const onlyAnswers =
	(operation: ApolloLink.Operation) =>
	(result: ApolloLink.Result): Observable<ApolloLink.Result> => {
		if (!result?.data && !Array.isArray(result?.errors)) return noAnswer();
		if (!result.errors?.length || isWholeEnough(operation, result)) return of(result);
		const isWrite = isMutationOperation(operation.query);
		if (isWrite && userErrorsOf(result).length) return of(result);
		const errors = isWrite ? result.errors.map(tellOfWork) : result.errors;
		return outcomeOf({ errors }) === "refused"
			? of(result)
			: throwError(() => new CombinedGraphQLErrors({ ...result, errors }));
	};

/** Nor is what can't be read. An Android hands out the beginning of an answer as a whole one when the line breaks. */
export const onlyReadable = (error: unknown): Observable<never> =>
	ServerParseError.is(error) ? noAnswer() : throwError(() => error);
