import { ApolloLink } from "@apollo/client";
import { isQueryOperation, print } from "@apollo/client/utilities";
import { type Observable, of, switchMap } from "rxjs";
import { answeredWrites } from "../offline/persistenceLink";

/** Which writes add to a list of that name. */
const lists = [
	{ field: /\btimeSheetEntries\b/, answered: () => answeredWrites.timers },
	{ field: /\bnotes\b/, answered: () => answeredWrites.notes },
];

/**
 * Asks again for time entries when a clock or a timer was answered meanwhile, and for notes when a note
 * was: the older answer would make the new one vanish from the screen.
 */
export const createLatestListsLink = () =>
	new ApolloLink((operation, forward) => {
		if (!isQueryOperation(operation.query)) return forward(operation);
		const text = print(operation.query);
		const asked = lists.filter(({ field }) => field.test(text));
		const count = () => asked.reduce((sum, { answered }) => sum + answered(), 0);
		const ask = (): Observable<ApolloLink.Result> => {
			const before = count();
			return forward(operation).pipe(
				switchMap((answer) => (count() === before ? of(answer) : ask())),
			);
		};
		return asked.length ? ask() : forward(operation);
	});
