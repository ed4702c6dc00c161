import { ApolloLink } from "@apollo/client";
import { isQueryOperation, print } from "@apollo/client/utilities";
import { type Observable, of, switchMap } from "rxjs";
import { answeredTimerWrites } from "../offline/persistenceLink";

/**
 * Asks again for time entries when a clock or a timer was answered meanwhile: the older answer would make
 * the new entry vanish from the screen.
 */
export const createLatestTimeLink = () =>
	new ApolloLink((operation, forward) => {
		const { query } = operation;
		if (!isQueryOperation(query) || !/\btimeSheetEntries\b/.test(print(query)))
			return forward(operation);
		const ask = (): Observable<ApolloLink.Result> => {
			const before = answeredTimerWrites();
			return forward(operation).pipe(
				switchMap((answer) => (answeredTimerWrites() === before ? of(answer) : ask())),
			);
		};
		return ask();
	});
