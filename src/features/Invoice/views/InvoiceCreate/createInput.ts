import { customFieldCreateAttributes } from "@/components/CustomField";
import { stringToCategory } from "@/features/LineItem";
import { InvoiceOrigin, TaxCalculationMethodType } from "@/graphql/enums";
import {
	CUSTOM_DATE,
	parseInvoiceNet,
	toSubmittedDate,
} from "../../components/InvoiceDetailsInputs";
import type { InvoiceCreateFormState } from "./formState";
import type { InvoiceCreateInput } from "./invoiceSaving.generated";

interface InvoiceSettings {
	allowPaymentToggling: boolean;
	showReviewRequest: boolean;
	briskoPaymentsEnabled: boolean;
	timeZone: string;
}

/** The selected client has priority over a new client from an earlier attempt. */
export const getClientId = ({ selectedClient, createdClientId }: InvoiceCreateFormState) =>
	selectedClient?.id ?? createdClientId;

/** Converts the form's values to the mutation's input. Leaves out settings that the user couldn't see. */
export function buildInvoiceCreateInputFromFormState(
	values: InvoiceCreateFormState,
	{ allowPaymentToggling, showReviewRequest, briskoPaymentsEnabled, timeZone }: InvoiceSettings,
): InvoiceCreateInput {
	return {
		clientId: getClientId(values) ?? "",
		jobId: values.jobId,
		visitIds: values.visitIds,
		depositIds: values.deposits?.map(({ id }) => id),
		discount: values.discount,
		lineItems: values.lineItems.map((item) => ({
			name: item.name,
			category: item.category && stringToCategory(item.category),
			// Not rounded, since the service calculates the unit price from it.
			cost: item.cost,
			description: item.description,
			quantity: item.quantity,
			date: item.date,
			taxable: item.taxable,
			jobLineItemId: item.jobLineItemId,
		})),
		origin: InvoiceOrigin.NEW_MOBILE,
		tax: {
			taxCalculationMethod: TaxCalculationMethodType.EXCLUSIVE,
			taxRateId: values.taxRate?.id,
		},
		dueDetails: {
			dueDate: toSubmittedDate(values.dueDate, values.invoiceNet === CUSTOM_DATE, timeZone),
			invoiceNet: parseInvoiceNet(values.invoiceNet),
		},
		issuedDate: toSubmittedDate(
			values.issuedDate,
			values.issuedDateSelector === CUSTOM_DATE,
			timeZone,
		),
		subject: values.subject,
		customFields: customFieldCreateAttributes(values.customFields),
		message: values.message,
		salespersonId: values.salespersonId || undefined,
		contractDisclaimer: values.contractDisclaimer,
		...(allowPaymentToggling && {
			allowPortelloCreditCardPayments: values.allowPortelloCreditCardPayments,
			allowPortelloAchPayments: values.allowPortelloAchPayments,
		}),
		...(briskoPaymentsEnabled && { allowPartialPayments: values.allowPartialPayments }),
		...(showReviewRequest && { allowReviewRequest: values.sendReviewRequest }),
	};
}
