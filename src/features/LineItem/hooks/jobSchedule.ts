import { type ApolloClient, gql } from "@apollo/client";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { retryFetchNewest } from "@/graphql/submit";
import type { ScheduledInvoice } from "@/hooks/useProgressInvoicingSchedule";
import { FinancialCalculator, sumByTax } from "../utils/FinancialCalculator";
import type { JobScheduleDocument, JobScheduleQuery } from "./jobSchedule.generated";

/** What a job's instalments depend on. */
const JOB_SCHEDULE: JobScheduleDocument = gql`
	query JobSchedule($jobId: EncodedId!) {
		job(id: $jobId) {
			id
			total
			lineItems @whole {
				nodes {
					id
					taxable
					totalPrice
				}
			}
			progressInvoicingSchedule {
				id
				mode
				scheduledInvoices @whole {
					nodes {
						id
						ratio
						amount
						description
						isDeposit
						discountAmount
						taxAmount
						invoice {
							id
						}
					}
				}
			}
			quote {
				id
				taxDetails {
					totalTaxRate {
						id
						tax
					}
				}
				discount {
					type
					rate
				}
			}
		}
	}
`;

export type Job = NonNullable<JobScheduleQuery["job"]>;
type Instalment = NonNullable<
	Job["progressInvoicingSchedule"]
>["scheduledInvoices"]["nodes"][number];

/**
 * The factor between an instalment's share of the job's plain total and what the client pays: the discount reduces
 * untaxed lines first, and only its rest reduces taxed ones.
 */
function getPaymentFactor({ quote, lineItems }: Job, total: number): number {
	const tax = (quote?.taxDetails?.totalTaxRate?.tax ?? 0) / 100;
	const rate = quote?.discount?.rate ?? 0;
	const discount = quote?.discount?.type === CostModifierTypeEnum.UNIT ? rate / total : rate / 100;
	const taxable = lineItems.nodes
		.filter((line) => line.taxable)
		.reduce((sum, { totalPrice }) => sum + (totalPrice ?? 0), 0);
	const taxed = taxable / total;
	const untaxed = (total - taxable) / total;
	return discount <= untaxed
		? 1 - discount + tax * taxed
		: 1 - discount * (1 + tax) + tax * (taxed + untaxed);
}

/**
 * What the client pays for the whole job, rounded as the service does. The quote's own amounts lack lines that were
 * added since.
 */
function getTotalDue({ quote, lineItems }: Job): number {
	const rate = quote?.taxDetails?.totalTaxRate;
	const lines = lineItems.nodes.map(({ taxable, totalPrice: cost }) => ({ taxable, cost }));
	return new FinancialCalculator()
		.setLineItems(sumByTax(lines))
		.setDiscount(quote?.discount?.rate, quote?.discount?.type)
		.setTax(rate ? { totalRate: { id: rate.id, rate: rate.tax } } : undefined).total;
}

function getInstalmentRatio(row: Instalment, job: Job): number | null {
	const total = job.total;
	if (!total) return 0;
	const { amount, discountAmount, taxAmount } = row;
	if (row.invoice) return (amount + (discountAmount ?? 0) - (taxAmount ?? 0)) / total;
	const factor = getPaymentFactor(job, total);
	// With a discount of 100 %, amounts say nothing about the shares.
	return factor ? amount / factor / total : row.ratio;
}

const toScheduledInvoice = ({
	id,
	ratio,
	amount,
	description,
	isDeposit,
}: Instalment): ScheduledInvoice => ({
	id,
	ratio,
	amount,
	description,
	isDeposit,
});

/**
 * A job's instalments after its lines have changed; empty if there is nothing to save. Once one is invoiced, the
 * amounts stay and their shares follow the new total. Until then the amounts follow the total.
 */
export function calculateJobScheduledInvoices(job: Job): ScheduledInvoice[] {
	const schedule = job.progressInvoicingSchedule;
	const rows = schedule?.scheduledInvoices.nodes ?? [];
	// Undefined without the right to see prices.
	if (!schedule || typeof job.total !== "number") return [];
	if (rows.some(({ invoice }) => invoice))
		return rows.map((row) => ({ ...toScheduledInvoice(row), ratio: getInstalmentRatio(row, job) }));
	if (schedule.mode !== "percent") return [];
	const due = getTotalDue(job);
	return rows.map((row) => ({ ...toScheduledInvoice(row), amount: (row.ratio ?? 0) * due }));
}

/** A job's instalments, computed from its current lines. */
export async function fetchJobSchedule(apollo: ApolloClient, jobId: string) {
	const job = await retryFetchNewest(async () => {
		const options = { query: JOB_SCHEDULE, variables: { jobId }, fetchPolicy: "no-cache" } as const;
		return (await apollo.query(options)).data?.job;
	});
	const schedule = job.progressInvoicingSchedule;
	const scheduledInvoices = calculateJobScheduledInvoices(job);
	return schedule ? { id: schedule.id, mode: schedule.mode, scheduledInvoices } : undefined;
}
