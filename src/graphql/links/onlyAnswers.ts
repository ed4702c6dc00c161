import type { ApolloLink } from "@apollo/client";
import { type Observable, of, throwError } from "rxjs";

/** What a proxy or the login page of a guest network says isn't one, even where it looks like data. */
export function onlyAnswers(result: ApolloLink.Result): Observable<ApolloLink.Result> {
	return result?.data || Array.isArray(result?.errors)
		? of(result)
		: throwError(() => new Error("Network error: that was no answer of the service"));
}
