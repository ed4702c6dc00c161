import { CostModifierTypeEnum, ProductsAndServicesCategory } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import { idsOf } from "@/utils/mergeListChanges";

interface LineItemFormValues {
	name: string;
	description?: string | null;
	quantity?: number | null;
	unitPrice?: number | null;
	date?: string | null;
	cost?: number | null;
	category?: ProductsAndServicesCategory;
	taxable?: boolean;
	/** The job's line item that this one bills. */
	jobLineItemId?: string | null;
}

/** A line item of an invoice that isn't saved yet. */
export interface InvoiceLineItem extends LineItemFormValues {
	id: string;
}

export const buildNewLineItem = (
	values: LineItemFormValues,
	existingId?: string,
): InvoiceLineItem => ({
	id: existingId || randomUUID(),
	name: values.name,
	description: values.description,
	quantity: values.quantity,
	unitPrice: values.unitPrice,
	date: values.date,
	cost: values.cost,
	category: values.category ?? ProductsAndServicesCategory.SERVICE,
	taxable: values.taxable,
	jobLineItemId: values.jobLineItemId,
});

interface JobLineItem extends Omit<LineItemFormValues, "cost" | "date" | "jobLineItemId"> {
	id: string;
}

/** A job's line item for an invoice. Its cost isn't rounded, or its price would change. */
export const toInvoiceLineItem = (
	{ id, quantity, unitPrice, ...otherFields }: JobLineItem,
	date?: string | null,
): InvoiceLineItem =>
	buildNewLineItem({
		...otherFields,
		quantity,
		unitPrice,
		cost: unitPrice == null ? unitPrice : unitPrice * (quantity ?? 1),
		date,
		jobLineItemId: id,
	});

interface InvoiceCreateTaxRate {
	id: string;
	label: string;
	tax: number;
	name: string;
	components?: readonly unknown[] | null;
}

/** A tax rate of null means no tax. It is undefined if it wasn't queried. */
interface TaxedJob<Rate> {
	quote?: { taxRate?: Rate | null } | null;
	property?: { taxRate?: Rate | null } | null;
}

/** The initial tax rate of an invoice for a job: the one of its quote, even if that has none, or else its property's. */
export function getTaxRate<Rate>(job: TaxedJob<Rate> | null | undefined): Rate | null | undefined {
	if (job?.quote?.taxRate !== undefined) return job.quote.taxRate;
	return job?.property?.taxRate;
}

interface DiscountOptions {
	discountRate: number;
	discountType: CostModifierTypeEnum;
}

/** The quote's discount for an invoice. A percentage applies to each invoice, a fixed amount only to the first. */
export function getInvoiceDiscount(
	quoteDiscount: { rate: number; type: CostModifierTypeEnum } | null | undefined,
	isFirstInvoice: boolean,
): DiscountOptions | undefined {
	if (!quoteDiscount) return undefined;
	const { rate, type } = quoteDiscount;
	if (!isFirstInvoice && type !== CostModifierTypeEnum.PERCENT) return undefined;
	return { discountRate: rate, discountType: type };
}

type RecordList = { nodes: readonly { id: string }[] };
interface BilledJob<Rate> extends TaxedJob<Rate> {
	id: string;
	client: { id: string };
	invoices?: RecordList;
	quote?:
		| (TaxedJob<Rate>["quote"] & {
				unallocatedDepositRecords?: RecordList;
				discount?: Parameters<typeof getInvoiceDiscount>[0];
		  })
		| null;
}

/** The initial values of an invoice for a job, apart from its line items. */
export const getInvoiceValuesOfJob = <Rate>(job: BilledJob<Rate>) => ({
	jobId: job.id,
	knownInvoiceIds: idsOf(job.invoices?.nodes),
	selectedClient: { id: job.client.id },
	deposits: job.quote?.unallocatedDepositRecords?.nodes,
	taxRate: getTaxRate(job),
	discount: getInvoiceDiscount(job.quote?.discount, !job.invoices?.nodes.length),
});

export const mapTaxRateToInvoiceCreateTaxRate = (
	rate: InvoiceCreateTaxRate | null | undefined,
): InvoiceCreateTaxRate | undefined =>
	rate
		? {
				id: rate.id,
				label: rate.label,
				tax: rate.tax,
				name: rate.name,
				components: rate.components,
			}
		: undefined;

/** A discount of zero removes it. */
export const onRemoveDiscount = <Result>(submit: (discount: DiscountOptions) => Result): Result =>
	submit({ discountRate: 0, discountType: CostModifierTypeEnum.UNIT });
