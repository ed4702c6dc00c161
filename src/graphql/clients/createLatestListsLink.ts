import { ApolloLink } from "@apollo/client";
import { isQueryOperation, print } from "@apollo/client/utilities";
import { finalize, type Observable, of, switchMap } from "rxjs";
import { answeredWrites } from "../offline/persistenceLink";

/** The mutations that change a spend card. A frozen card must never be shown as active again. */
const CHANGES_CARD = /^MoneyManagement(UpdateCardStatus|CardUpdate|CardActivate)$/;
let endedCardChanges = 0;

/** What writes can make out of date, and the number of writes answered so far. */
const lists = [
	{ field: /\btimeSheetEntries\b/, answered: () => answeredWrites.timers },
	{ field: /\bnotes\b/, answered: () => answeredWrites.notes },
	{ field: /\bisComplete\b/, answered: () => answeredWrites.completions },
	{ field: /\bmoneyManagementCard(Holders)?\b/, answered: () => endedCardChanges },
];

/**
 * Repeats a query for time entries, notes, visits or spend cards if a write that changes them was answered meanwhile.
 * The older response lacks that change, and would remove it from the screen.
 */
export const createLatestListsLink = () =>
	new ApolloLink((operation, forward) => {
		if (!isQueryOperation(operation.query)) {
			const answer = forward(operation);
			if (!CHANGES_CARD.test(operation.operationName ?? "")) return answer;
			return answer.pipe(finalize(() => endedCardChanges++));
		}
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
