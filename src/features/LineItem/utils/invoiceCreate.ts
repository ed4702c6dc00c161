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
	/** The job's line that this one bills. */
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

/** A job's line as an invoice bills it, at its exact price: a rounded cost would change that. */
export const toInvoiceLineItem = (
	{ id, quantity, unitPrice, ...item }: JobLineItem,
	date?: string | null,
): InvoiceLineItem =>
	buildNewLineItem({
		...item,
		quantity,
		unitPrice,
		cost: unitPrice == null ? unitPrice : unitPrice * (quantity ?? 1),
		date,
		jobLineItemId: id,
	});

/** Each returns a new list. */
export const LineItemListOperations = {
	replace: <Item extends { id: string }>(list: readonly Item[], item: Item): Item[] =>
		list.map((one) => (one.id === item.id ? item : one)),
	append: <Item>(list: readonly Item[] | undefined, item: Item): Item[] => [...(list ?? []), item],
	remove: <Item extends { id: string }>(list: readonly Item[] | undefined, id: string): Item[] =>
		(list ?? []).filter((one) => one.id !== id),
};

interface InvoiceCreateTaxRate {
	id: string;
	label: string;
	tax: number;
	name: string;
	components?: readonly unknown[] | null;
}

/** Null means no tax; undefined, that it wasn't queried. */
interface TaxedJob<Rate> {
	quote?: { taxRate?: Rate | null } | null;
	property?: { taxRate?: Rate | null } | null;
}

/** The rate that an invoice made from a job starts with. A quote without tax was agreed on like that. */
export const getTaxRate = <Rate>(
	job: TaxedJob<Rate> | null | undefined,
): Rate | null | undefined =>
	job?.quote?.taxRate === undefined ? job?.property?.taxRate : job.quote.taxRate;

interface DiscountOptions {
	discountRate: number;
	discountType: CostModifierTypeEnum;
}

/** The discount agreed on in the quote: a percentage applies to each invoice, a fixed amount only to the first. */
export const getInvoiceDiscount = (
	agreed: { rate: number; type: CostModifierTypeEnum } | null | undefined,
	isFirst: boolean,
): DiscountOptions | undefined =>
	agreed && (isFirst || agreed.type === CostModifierTypeEnum.PERCENT)
		? { discountRate: agreed.rate, discountType: agreed.type }
		: undefined;

type Records = { nodes: readonly { id: string }[] };
interface BilledJob<Rate> extends TaxedJob<Rate> {
	id: string;
	client: { id: string };
	invoices?: Records;
	quote?:
		| (TaxedJob<Rate>["quote"] & {
				unallocatedDepositRecords?: Records;
				discount?: Parameters<typeof getInvoiceDiscount>[0];
		  })
		| null;
}

/** The initial values of an invoice for a job, apart from its lines. */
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
