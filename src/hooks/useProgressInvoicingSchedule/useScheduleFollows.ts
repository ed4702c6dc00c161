import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { insistOnNewest } from "@/graphql/submit";
import { outcomeOf } from "@/utils/network";
import { calculateUpdatedScheduledInvoices } from "./calculateUpdatedScheduledInvoices";
import type {
	QuoteScheduleQuery,
	QuoteScheduleQueryVariables,
} from "./useScheduleFollows.generated";
import { useUpdateProgressInvoicingSchedule } from "./useUpdateProgressInvoicingSchedule";

const QUOTE_SCHEDULE: TypedDocumentNode<QuoteScheduleQuery, QuoteScheduleQueryVariables> = gql`
	query QuoteSchedule($quoteId: EncodedId!) {
		quote(id: $quoteId) {
			id
			amounts {
				total
			}
			progressInvoicingSchedule {
				id
				mode
				scheduledInvoices @whole {
					nodes {
						id
						amount
						description
						ratio
						isDeposit
					}
				}
			}
		}
	}
`;

type NewSchedule = Parameters<
	ReturnType<typeof useUpdateProgressInvoicingSchedule>["handleSubmit"]
>[0];

/** The instalments of a quote by its total as it is now. */
export async function quoteScheduleNow(
	apollo: ApolloClient,
	quoteId: string,
): Promise<NewSchedule | undefined> {
	const quote = await insistOnNewest(async () => {
		const variables = { quoteId };
		const asked = { query: QUOTE_SCHEDULE, variables, fetchPolicy: "no-cache" } as const;
		return (await apollo.query(asked)).data?.quote;
	});
	const schedule = quote.progressInvoicingSchedule;
	const scheduledInvoices = calculateUpdatedScheduledInvoices({ data: { quote } });
	return schedule ? { id: schedule.id, mode: schedule.mode, scheduledInvoices } : undefined;
}

/** By schedule, what is on its way: each change is followed by what holds after it. */
const underWay = new Map<string, Promise<unknown>>();

function inTurn<Result>(scheduleId: string, send: () => Promise<Result>): Promise<Result> {
	const turn = (underWay.get(scheduleId) ?? Promise.resolve()).then(send, send);
	underWay.set(scheduleId, turn);
	const leave = () => underWay.get(scheduleId) === turn && underWay.delete(scheduleId);
	turn.then(leave, leave);
	return turn;
}

/**
 * After a change of a quote or a job its instalments follow: `workOut` asks the service what they are by now, since
 * the answer to the change holds only the first of many lines. Rejects as a form's save does.
 */
export function useScheduleFollows() {
	const apollo = useApolloClient();
	const { handleSubmit } = useUpdateProgressInvoicingSchedule();
	return useCallback(
		(
			scheduleId: string,
			workOut: (apollo: ApolloClient) => Promise<NewSchedule | undefined>,
		): Promise<unknown> =>
			inTurn(scheduleId, async () => {
				const save = async () => {
					const schedule = await workOut(apollo);
					if (schedule?.scheduledInvoices.length) await handleSubmit(schedule);
				};
				// Worked out anew it does no harm, and nobody is told of a failure that was none.
				await save().catch((error) => {
					if (outcomeOf(error) !== "unclear") throw error;
					return save();
				});
			}),
		[apollo, handleSubmit],
	);
}
