import { type ApolloClient, gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { retryFetchNewest } from "@/graphql/submit";
import { outcomeOf } from "@/utils/network";
import { calculateUpdatedScheduledInvoices } from "./calculateUpdatedScheduledInvoices";
import type { QuoteScheduleDocument } from "./useRecalculateInstalments.generated";
import { useUpdateProgressInvoicingSchedule } from "./useUpdateProgressInvoicingSchedule";

const QUOTE_SCHEDULE: QuoteScheduleDocument = gql`
	query QuoteSchedule($quoteId: EncodedId!) {
		quote(id: $quoteId) {
			id
			amounts {
				total
				depositAmount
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

/** A quote's instalments for its current total. */
export async function quoteScheduleNow(
	apollo: ApolloClient,
	quoteId: string,
): Promise<NewSchedule | undefined> {
	const quote = await retryFetchNewest(async () => {
		const variables = { quoteId };
		const options = { query: QUOTE_SCHEDULE, variables, fetchPolicy: "no-cache" } as const;
		return (await apollo.query(options)).data?.quote;
	});
	const schedule = quote.progressInvoicingSchedule;
	const scheduledInvoices = calculateUpdatedScheduledInvoices({ data: { quote } });
	return schedule ? { id: schedule.id, mode: schedule.mode, scheduledInvoices } : undefined;
}

/** The running save per schedule. Saves of one schedule run one after the other, each with the newest values. */
const underWay = new Map<string, Promise<unknown>>();

function inTurn<Result>(scheduleId: string, send: () => Promise<Result>): Promise<Result> {
	const turn = (underWay.get(scheduleId) ?? Promise.resolve()).then(send, send);
	underWay.set(scheduleId, turn);
	const leave = () => underWay.get(scheduleId) === turn && underWay.delete(scheduleId);
	turn.then(leave, leave);
	return turn;
}

/**
 * Updates the instalments after a change of a quote or a job. `workOut` fetches the new ones, since the answer to the
 * change may not hold all line items. Rejects with a `FormSubmitError`.
 */
export function useRecalculateInstalments() {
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
				// Without an answer, retries once: the save is idempotent, and may have succeeded.
				await save().catch((error) => {
					if (outcomeOf(error) !== "unclear") throw error;
					return save();
				});
			}),
		[apollo, handleSubmit],
	);
}
