import { ApolloLink, type DocumentNode } from "@apollo/client";
import { canonicalStringify, isMutationOperation } from "@apollo/client/utilities";
import { Subject, tap } from "rxjs";
import { isOutage } from "../recovery";
import { addLaterFields } from "./laterFields";

/** What shows somebody's own day: its plan, his hours, and the visits and forms that he opens. */
const ABOUT_A_DAY =
	/^(SchedulePrefetch|ScheduledItems|HomeSchedule|TimeSheetEntries|Visit|VisitFormSubmission)$/;

/** A line that brings nothing for so long gives way to what the phone has kept. */
const PATIENCE = 5000;

export interface DayQuestion {
	name: string;
	query: DocumentNode;
	variables: Record<string, unknown>;
	/** The phone has kept this answer, and the service hasn't been heard since the start. */
	isCopy?: boolean;
}

/** All that the cache has an answer to, by `keyOf`; a logout empties it. */
export const dayQuestions = new Map<string, DayQuestion>();
export const dayQuestionAnswered = new Subject<DayQuestion>();
/** The cache hears of it in the same moment. */
export const writeAnswered = new Subject<void>();

export const keyOf = ({ name, variables }: Pick<DayQuestion, "name" | "variables">): string =>
	`${name} ${canonicalStringify(variables)}`;

export function noteAnswer(question: DayQuestion): void {
	dayQuestions.set(keyOf(question), question);
	dayQuestionAnswered.next(question);
}

/** Notes which questions about a day are answered, and calls for the phone's copies when a first answer fails to come. */
export function createDayLink(callForCopies: () => void): ApolloLink {
	let hasAsked = false;
	return new ApolloLink((operation, forward) => {
		const { operationName: name = "", query, variables } = operation;
		const answer = forward(operation);
		if (isMutationOperation(query))
			return answer.pipe(tap({ complete: () => writeAnswered.next() }));
		if (!ABOUT_A_DAY.test(name)) return answer;
		if ([...dayQuestions.values()].some(({ isCopy }) => isCopy))
			addLaterFields(operation.client.cache, operation);
		if (!hasAsked) setTimeout(() => dayQuestions.size || callForCopies(), PATIENCE);
		hasAsked = true;
		return answer.pipe(
			tap({
				next({ data, errors }) {
					if (data && !errors?.length) noteAnswer({ name, query, variables });
				},
				error(error) {
					if (isOutage(error)) callForCopies();
				},
			}),
		);
	});
}
