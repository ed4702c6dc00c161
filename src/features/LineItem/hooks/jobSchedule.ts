import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { insistOnNewest } from "@/graphql/submit";
import type { ScheduledInvoice } from "@/hooks/useProgressInvoicingSchedule";
import { FinancialCalculator, sumByTax } from "../utils/FinancialCalculator";
import type { JobScheduleQuery, JobScheduleQueryVariables } from "./jobSchedule.generated";

/** What the instalments of a job depend on. */
const JOB_SCHEDULE: TypedDocumentNode<JobScheduleQuery, JobScheduleQueryVariables> = gql`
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
type Row = NonNullable<Job["progressInvoicingSchedule"]>["scheduledInvoices"]["nodes"][number];

/**
 * What an instalment is multiplied with between the job's plain total and what the client pays for it: the
 * discount takes from the lines without tax first, and only what is left of it from the taxed ones.
 */
function factorOf({ quote, lineItems }: Job, total: number): number {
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
 * What the client pays for the whole job, to the cent as the service has it: the quote's own amounts know nothing of
 * a line that was added since.
 */
function dueFor({ quote, lineItems }: Job): number {
	const rate = quote?.taxDetails?.totalTaxRate;
	const lines = lineItems.nodes.map(({ taxable, totalPrice: cost }) => ({ taxable, cost }));
	return new FinancialCalculator()
		.setLineItems(sumByTax(lines))
		.setDiscount(quote?.discount?.rate, quote?.discount?.type)
		.setTax(rate ? { totalRate: { id: rate.id, rate: rate.tax } } : undefined).total;
}

function ratioOf(row: Row, job: Job): number | null {
	const total = job.total;
	if (!total) return 0;
	const { amount, discountAmount, taxAmount } = row;
	if (row.invoice) return (amount + (discountAmount ?? 0) - (taxAmount ?? 0)) / total;
	const factor = factorOf(job, total);
	// A discount that takes everything says nothing of the parts.
	return factor ? amount / factor / total : row.ratio;
}

const sent = ({ id, ratio, amount, description, isDeposit }: Row): ScheduledInvoice => ({
	id,
	ratio,
	amount,
	description,
	isDeposit,
});

/**
 * The instalments of a job whose lines have changed; none when there is nothing to save. Once a part has been
 * invoiced the amounts stay, and their share of the new total is worked out. Until then they follow the total.
 */
export function calculateJobScheduledInvoices(job: Job): ScheduledInvoice[] {
	const schedule = job.progressInvoicingSchedule;
	const rows = schedule?.scheduledInvoices.nodes ?? [];
	// Who may not see prices gets no total.
	if (!schedule || typeof job.total !== "number") return [];
	if (rows.some(({ invoice }) => invoice))
		return rows.map((row) => ({ ...sent(row), ratio: ratioOf(row, job) }));
	if (schedule.mode !== "percent") return [];
	const due = dueFor(job);
	return rows.map((row) => ({ ...sent(row), amount: (row.ratio ?? 0) * due }));
}

/** The instalments of a job by its lines as they are now. */
export async function jobScheduleNow(apollo: ApolloClient, jobId: string) {
	const job = await insistOnNewest(async () => {
		const asked = { query: JOB_SCHEDULE, variables: { jobId }, fetchPolicy: "no-cache" } as const;
		return (await apollo.query(asked)).data?.job;
	});
	const schedule = job.progressInvoicingSchedule;
	const scheduledInvoices = calculateJobScheduledInvoices(job);
	return schedule ? { id: schedule.id, mode: schedule.mode, scheduledInvoices } : undefined;
}
