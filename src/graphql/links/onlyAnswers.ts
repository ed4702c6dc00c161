import type { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors, ServerParseError } from "@apollo/client/errors";
import { type Observable, of, throwError } from "rxjs";
import { outcomeOf } from "@/utils/network";

const noAnswer = () =>
	throwError(() => new Error("Network error: that was no answer of the service"));

/** What a proxy or the login page of a guest network says isn't one, even where it looks like data. */
export const onlyAnswers = (result: ApolloLink.Result): Observable<ApolloLink.Result> => {
	if (!result?.data && !Array.isArray(result?.errors)) return noAnswer();
	// Turned away unread, it fails as with a status of its own: then whoever repeats such things sees it.
	return !result.data && outcomeOf(result) === "unsent"
		? throwError(() => new CombinedGraphQLErrors(result))
		: of(result);
};

/** Nor is what can't be read. An Android hands out the beginning of an answer as a whole one when the line breaks. */
export const onlyReadable = (error: unknown): Observable<never> =>
	ServerParseError.is(error) ? noAnswer() : throwError(() => error);
