import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { billJobLineItem, getTaxRate } from "@/features/LineItem";
import { commonMessages } from "@/intl";
import { INVOICE_CREATE_ROUTE, open } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { useAuthorize } from "@/providers/Authorization";
import { insist } from "@/utils/sentOnce";
import { findBilled } from "../utils/findBilled";
import { billedMessages as messages } from "./messages";
import type { BilledLinesQuery, BilledLinesQueryVariables } from "./useAskWhatToBill.generated";
import { ledElsewhere } from "./useBillJob";

const BILLED_LINES: TypedDocumentNode<BilledLinesQuery, BilledLinesQueryVariables> = gql`
	query BilledLines($jobId: EncodedId!, $canViewPricing: Boolean!) {
		job(id: $jobId) {
			id
			client {
				id
			}
			property {
				id
				taxRate @include(if: $canViewPricing) {
					...TaxRateOfBilled
				}
			}
			quote {
				id
				taxRate @include(if: $canViewPricing) {
					...TaxRateOfBilled
				}
				discount @include(if: $canViewPricing) {
					rate
					type
				}
				unallocatedDepositRecords {
					nodes {
						id
					}
				}
			}
			lineItems {
				nodes {
					id
					name
					description
					quantity
					unitPrice @include(if: $canViewPricing)
					category
					taxable
				}
			}
			invoices {
				nodes {
					id
					invoiceNumber
					lineItems {
						nodes {
							id
							name
							quantity
							jobLineItem {
								id
							}
						}
					}
				}
			}
		}
	}
	fragment TaxRateOfBilled on TaxRate {
		id
		name
		label
		tax
	}
`;

/** More of them would hide the question. */
const NAMED_LINES = 3;

/**
 * Looks which lines of a job stand on an invoice already. With any it asks what to bill, leads on to the form
 * of a new invoice, and rejects with `ledElsewhere`. `onDecided` hears that the person has answered.
 */
export function useAskWhatToBill(): (jobId: string, onDecided?: () => void) => Promise<void> {
	const apollo = useApolloClient();
	const canViewPricing = useAuthorize().can("viewPricing");
	const { formatMessage, formatList } = useIntl();
	return async (jobId, onDecided) => {
		const variables = { jobId, canViewPricing };
		const { data } = await insist(() =>
			apollo.query({ query: BILLED_LINES, variables, fetchPolicy: "no-cache" }),
		);
		const job = data?.job;
		if (!job) throw new Error();
		const { billed, rest, invoiceNumbers } = findBilled(job.lineItems.nodes, job.invoices.nodes);
		if (!billed.length) return;

		const bill = (lines: typeof rest, discount = job.quote?.discount) => {
			onDecided?.();
			open(INVOICE_CREATE_ROUTE, {
				initialInvoice: {
					jobId: job.id,
					selectedClient: job.client,
					deposits: job.quote?.unallocatedDepositRecords.nodes,
					taxRate: getTaxRate(job),
					discount: discount
						? { discountRate: discount.rate, discountType: discount.type }
						: undefined,
					lineItems: lines.map((line) => billJobLineItem(line)),
				},
			});
		};
		const names = billed.slice(0, NAMED_LINES).map(({ name }) => name);
		const others = billed.length - names.length;
		if (others) names.push(formatMessage(messages.otherLines, { count: others }));
		const again = {
			text: formatMessage(messages.billAllAgain),
			onPress: () => bill(job.lineItems.nodes),
		};
		// What was agreed on with the quote has been taken off the first invoice.
		const more = { text: formatMessage(messages.billRest), onPress: () => bill(rest, null) };
		alerts.alert(
			formatMessage(rest.length ? messages.partlyBilledTitle : messages.billedTitle),
			formatMessage(messages.billedDescription, {
				lines: formatList(names),
				invoices: formatList(invoiceNumbers.map((number) => `#${number}`)),
				count: invoiceNumbers.length,
			}),
			[
				{ text: formatMessage(commonMessages.cancel), style: "cancel", onPress: onDecided },
				again,
				...(rest.length ? [more] : []),
			],
		);
		throw ledElsewhere;
	};
}
