import { ApolloLink } from "@apollo/client";
import { isQueryOperation, print } from "@apollo/client/utilities";
import { finalize, type Observable, of, switchMap } from "rxjs";
import { answeredWrites } from "../offline/persistenceLink";

/** Spend cards are changed while somebody looks: a frozen one must never look active again. */
const CHANGES_CARD = /^MoneyManagement(UpdateCardStatus|CardUpdate|CardActivate)$/;
let endedCardChanges = 0;

/** Which writes change a list of that name. */
const lists = [
	{ field: /\btimeSheetEntries\b/, answered: () => answeredWrites.timers },
	{ field: /\bnotes\b/, answered: () => answeredWrites.notes },
	{ field: /\bmoneyManagementCard(Holders)?\b/, answered: () => endedCardChanges },
];

/**
 * Asks again for time entries when a clock or a timer was answered meanwhile, and for notes when a note
 * was: the older answer would make the new one vanish from the screen. So it is with changed spend cards.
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
