import {
	buildInitialCustomFieldArrayFromDefaults,
	type CustomFieldBlueprint,
	type CustomFieldValue,
} from "@/components/CustomField";
import type { DiscountOptions } from "@/components/DiscountUpsert";
import type { ClientCreateState } from "@/features/Client";
import type { InvoiceLineItem } from "@/features/LineItem";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { type SelectedClient, toSelectedClient } from "@/modules/SelectClientAndProperty";
import { createTypedUseSetField, createTypedUseWatch } from "@/tessaline";
import type { Account } from "@/utils/permissions";
import { DATE_SENT } from "../../components/InvoiceDetailsInputs";
import type { InitialInvoice, InvoiceTaxRate } from "./params";

/** The values of the form for a new invoice. Its components read and write them by name. */
export interface InvoiceCreateFormState {
	selectedClient?: SelectedClient;
	/** The id of a new client once the service has created it. */
	createdClientId?: string;
	/** The details of a new client. */
	inlineClient?: ClientCreateState;
	jobId?: string;
	/** The invoices that the job had when the form opened. */
	knownInvoiceIds?: readonly string[];
	visitIds?: string[];
	deposits?: readonly { id: string }[];
	lineItems: InvoiceLineItem[];
	subject: string;
	/** "date-sent" or "custom" */
	issuedDateSelector: string;
	issuedDate?: Date;
	/** The number of days to pay as a string, or "custom". */
	invoiceNet: string;
	dueDate?: Date;
	taxRate?: InvoiceTaxRate | null;
	discount: DiscountOptions;
	customFields: CustomFieldValue[];
	message?: string;
	contractDisclaimer?: string;
	/** Empty for no salesperson. */
	salespersonId?: string;
	sendReviewRequest: boolean;
	/** Undefined until the business's settings have loaded. The service then uses its default. */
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
export const useWriteInvoice = createTypedUseSetField<InvoiceCreateFormState>();

interface ClientWithTaxRates {
	properties: readonly { taxRate?: InvoiceTaxRate | null }[];
}
type AccountDefaults = Pick<
	Account,
	"defaultInvoiceNet" | "defaultInvoiceSubject" | "defaultContractDisclaimer" | "defaultTaxRate"
>;

/** The tax of the client's only property. With several properties or none, the business's default. */
export function getClientTaxRate(
	client: ClientWithTaxRates | null | undefined,
	{ defaultTaxRate }: Pick<Account, "defaultTaxRate">,
): InvoiceTaxRate | undefined {
	const [onlyProperty, secondProperty] = client?.properties ?? [];
	const hasOneProperty = onlyProperty && !secondProperty;
	const taxRate = hasOneProperty ? onlyProperty.taxRate : defaultTaxRate;
	if (!taxRate) return undefined;
	return { id: taxRate.id, name: taxRate.name, label: taxRate.label, tax: taxRate.tax };
}

interface InvoiceSources {
	account: AccountDefaults;
	customFieldConfigurations: readonly CustomFieldBlueprint[];
	client?: SelectedClient & ClientWithTaxRates;
	initialInvoice?: InitialInvoice;
	/** The account's default payment methods. */
	paymentOptions?: {
		invoiceAllowPortelloCreditCardPayments: boolean;
		invoiceAllowPortelloAchPayments: boolean;
	} | null;
}

/** The initial values of a new invoice. Values from the opening screen override the account's defaults. */
export function createInitialInvoice({
	account,
	customFieldConfigurations,
	client,
	initialInvoice = {},
	paymentOptions,
}: InvoiceSources): InvoiceCreateFormState {
	const definedValues = Object.entries(initialInvoice).filter(([, value]) => value !== undefined);
	return {
		...DEFAULT_FORM_STATE,
		invoiceNet: String(account.defaultInvoiceNet ?? DEFAULT_FORM_STATE.invoiceNet),
		subject: account.defaultInvoiceSubject ?? "",
		contractDisclaimer: account.defaultContractDisclaimer,
		customFields: buildInitialCustomFieldArrayFromDefaults(customFieldConfigurations),
		taxRate: getClientTaxRate(client, account),
		...(paymentOptions && {
			allowPortelloCreditCardPayments: paymentOptions.invoiceAllowPortelloCreditCardPayments,
			allowPortelloAchPayments: paymentOptions.invoiceAllowPortelloAchPayments,
		}),
		...Object.fromEntries(definedValues),
		selectedClient: client && toSelectedClient(client),
	};
}
