import {
	buildInitialCustomFieldArrayFromDefaults,
	type CustomFieldBlueprint,
	type CustomFieldValue,
} from "@/components/CustomField";
import type { DiscountOptions } from "@/components/DiscountUpsert";
import type { ClientCreateState } from "@/features/Client";
import type { InvoiceLineItem } from "@/features/LineItem";
import { CostModifierTypeEnum } from "@/graphql/enums";
import type { SelectedClient } from "@/modules/SelectClientAndProperty";
import { createTypedUseWatch, createTypedUseWrite } from "@/tessaline";
import type { Account } from "@/utils/permissions";
import { DATE_SENT } from "../../components/InvoiceDetailsInputs";
import type { InitialInvoice, InvoiceTaxRate } from "./params";

/** What the form of a new invoice holds. Every part of it reads and writes these by name. */
export interface InvoiceCreateFormState {
	selectedClient?: SelectedClient;
	/** A client who was typed in, once the service has him. */
	createdClientId?: string;
	/** A client who is being typed in. */
	inlineClient?: ClientCreateState;
	jobId?: string;
	/** Of the job's invoices that there were when the form opened. */
	knownInvoiceIds?: readonly string[];
	visitIds?: string[];
	deposits?: readonly { id: string }[];
	lineItems: InvoiceLineItem[];
	subject: string;
	/** "date-sent" or "custom" */
	issuedDateSelector: string;
	issuedDate?: Date;
	/** Days to pay as a text, or "custom". */
	invoiceNet: string;
	dueDate?: Date;
	taxRate?: InvoiceTaxRate | null;
	discount: DiscountOptions;
	customFields: CustomFieldValue[];
	message?: string;
	contractDisclaimer?: string;
	/** An empty text for nobody. */
	salespersonId?: string;
	sendReviewRequest: boolean;
	/** Not known until the business's settings are there; then the service decides. */
	allowPortelloCreditCardPayments?: boolean;
	allowPortelloAchPayments?: boolean;
	allowPartialPayments: boolean;
}

export const DEFAULT_FORM_STATE: InvoiceCreateFormState = {
	lineItems: [],
	subject: "",
	invoiceNet: "30",
	issuedDateSelector: DATE_SENT,
	customFields: [],
	discount: { discountType: CostModifierTypeEnum.UNIT, discountRate: 0 },
	allowPartialPayments: true,
	sendReviewRequest: true,
};

export const useWatchInvoice = createTypedUseWatch<InvoiceCreateFormState>();
export const useWriteInvoice = createTypedUseWrite<InvoiceCreateFormState>();

interface TaxedClient {
	properties: readonly { taxRate?: InvoiceTaxRate | null }[];
}
type Defaults = Pick<
	Account,
	"defaultInvoiceNet" | "defaultInvoiceSubject" | "defaultContractDisclaimer" | "defaultTaxRate"
>;

/** A client is taxed as his only property is; with several, or none, as the business usually does. */
export function getClientTaxRate(
	client: TaxedClient | null | undefined,
	{ defaultTaxRate }: Pick<Account, "defaultTaxRate">,
): InvoiceTaxRate | undefined {
	const [only, second] = client?.properties ?? [];
	const rate = only && !second ? only.taxRate : defaultTaxRate;
	return rate ? { id: rate.id, name: rate.name, label: rate.label, tax: rate.tax } : undefined;
}

interface InvoiceSources {
	account: Defaults;
	customFieldConfigurations: readonly CustomFieldBlueprint[];
	client?: SelectedClient & TaxedClient;
	initialInvoice?: InitialInvoice;
	/** The account's usual ways to be paid. */
	payments?: {
		invoiceAllowPortelloCreditCardPayments: boolean;
		invoiceAllowPortelloAchPayments: boolean;
	} | null;
}

/** What a new invoice starts from; what its opener knows wins over the account's defaults. */
export function createInitialInvoice({
	account,
	customFieldConfigurations,
	client,
	initialInvoice = {},
	payments,
}: InvoiceSources): InvoiceCreateFormState {
	const given = Object.entries(initialInvoice).filter(([, value]) => value !== undefined);
	return {
		...DEFAULT_FORM_STATE,
		invoiceNet: String(account.defaultInvoiceNet ?? DEFAULT_FORM_STATE.invoiceNet),
		subject: account.defaultInvoiceSubject ?? "",
		contractDisclaimer: account.defaultContractDisclaimer,
		customFields: buildInitialCustomFieldArrayFromDefaults(customFieldConfigurations),
		taxRate: getClientTaxRate(client, account),
		...(payments && {
			allowPortelloCreditCardPayments: payments.invoiceAllowPortelloCreditCardPayments,
			allowPortelloAchPayments: payments.invoiceAllowPortelloAchPayments,
		}),
		...Object.fromEntries(given),
		selectedClient: client && {
			id: client.id,
			name: client.name,
			secondaryName: client.secondaryName,
			isCompany: client.isCompany,
			isLead: client.isLead,
			clientProperties: client.clientProperties,
		},
	};
}
