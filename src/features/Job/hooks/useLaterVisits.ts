import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { BillingFrequencyEnum, BillingStrategy, JobStatusTypeEnum } from "@/graphql/enums";
import { cancelledByUser } from "@/graphql/submit";
import { commonMessages } from "@/intl";
import { asInvoice, type Made, useAskAboutMade } from "@/modules/MadeFrom";
import { alerts } from "@/platform/alerts";
import { useAuthorize } from "@/providers/Authorization";
import { idsOf } from "@/utils/changeList";
import { sumOf } from "@/utils/workObjectAmounts";
import { laterVisitMessages as messages, scheduleErrorMessages } from "./messages";
import type { JobLaterVisitsDocument } from "./useLaterVisits.generated";

const JOB_LATER_VISITS: JobLaterVisitsDocument = gql`
	query JobLaterVisits($jobId: EncodedId!, $canViewPricing: Boolean!) {
		job(id: $jobId) {
			id
			jobStatus
			billingType
			total @include(if: $canViewPricing)
			invoiceSchedule {
				billingFrequency
			}
			progressInvoicingSchedule {
				id
			}
			invoices @whole {
				nodes {
					id
					invoiceNumber
					amounts @include(if: $canViewPricing) {
						subtotal
					}
				}
			}
			visits(filter: { onlyRelevantToBillingPeriod: true }, first: 100) @whole {
				nodes {
					id
				}
			}
		}
	}
`;

interface LaterVisits {
	ids: string[];
	invoice: Made;
	/** Whether the job's invoices leave something, beside these visits. */
	hasRest: boolean;
}

/**
 * Finished visits that were planned after the invoice of a job with a single price: next year's service costs the price
 * again, a repair doesn't. Only the user knows.
 */
export function useLaterVisits() {
	const apollo = useApolloClient();
	const { formatMessage } = useIntl();
	const askAboutMade = useAskAboutMade("invoice");
	const canViewPricing = useAuthorize().can("viewPricing");

	const findLaterVisits = async (jobId: string): Promise<LaterVisits | undefined> => {
		const { data } = await apollo.query({
			query: JOB_LATER_VISITS,
			variables: { jobId, canViewPricing },
			fetchPolicy: "no-cache",
		});
		const job = data?.job;
		const isBilledOnce =
			job?.billingType === BillingStrategy.FIXED_PRICE &&
			job.invoiceSchedule?.billingFrequency !== BillingFrequencyEnum.PERIODIC &&
			!job.progressInvoicingSchedule;
		const invoice = job?.invoices.nodes.at(-1);
		if (!isBilledOnce || !invoice || !job.visits.nodes.length) return undefined;
		const billed = sumOf(job.invoices.nodes.map(({ amounts }) => amounts?.subtotal));
		return {
			ids: idsOf(job.visits.nodes),
			invoice: asInvoice(invoice),
			hasRest:
				job.jobStatus === JobStatusTypeEnum.REQUIRES_INVOICING || billed < (job.total ?? billed),
		};
	};

	const askAboutPrice = (ids: string[]) =>
		new Promise<string[]>((decide, reject) =>
			alerts.alert(
				formatMessage(messages.invoicedBefore),
				formatMessage(messages.isPriceDueAgain),
				[
					{
						text: formatMessage(commonMessages.cancel),
						style: "cancel",
						onPress: () => reject(cancelledByUser),
					},
					{ text: formatMessage(messages.onlyRest), onPress: () => decide([]) },
					{ text: formatMessage(messages.priceAgain), onPress: () => decide(ids) },
				],
			),
		);

	/**
	 * Asks whether the price is due again. Resolves with the visits that it is due for, which are none if only the rest
	 * is wanted, or with undefined if there is nothing to ask. Rejects with `cancelledByUser`. `isChosen` says that the
	 * user has just chosen to invoice such a visit.
	 */
	const askAboutLaterVisits = async (
		jobId: string,
		isChosen = false,
	): Promise<string[] | undefined> => {
		const later = await findLaterVisits(jobId);
		if (later?.hasRest) return askAboutPrice(later.ids);
		if (later && !isChosen)
			await askAboutMade(later.invoice, {
				title: formatMessage(scheduleErrorMessages.jobTotalEqualToGeneratedInvoicesTitle),
				description: formatMessage(scheduleErrorMessages.invoiceAgainDescription),
			});
		return later?.ids;
	};
	return { findLaterVisits, askAboutLaterVisits };
}
