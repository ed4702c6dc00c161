import type { OperationVariables } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { type CustomFieldValue, customFieldEditAttributes } from "@/components/CustomField";
import {
	type LocalLineItem,
	lineItemToLineItemAttribute,
	QUOTE_LINE_ITEM_CREATE,
	selectAcceptedAttributes,
	useLineItemProgressInvoicingScheduleUpdate,
	WorkObjectEnum,
} from "@/features/LineItem";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { apolloFormSubmitPromise, sendOnce, submitChange } from "@/graphql/submit";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	QUOTE_APPROVE,
	QUOTE_ARCHIVE,
	QUOTE_DELETE,
	QUOTE_EDIT,
	QUOTE_EDIT_PAYMENT_SETTINGS,
	QUOTE_GENERATE_INVOICE,
	QUOTE_REMOVE_TAX_RATE,
} from "./mutations";
import type { QuoteEditMutationVariables } from "./mutations.generated";
import { useFreshQuote, useQuoteIncludeFlags } from "./useQuoteQuery";

/*
 * The changes of a saved quote. Approving, archiving, deleting and `createLineItems` resolve to the service's response,
 * including refusals. All other functions reject with a `FormSubmitError`. Each response updates all screens that show
 * the quote.
 */

export function useQuoteApprove(quoteId: string) {
	const includeFlags = useQuoteIncludeFlags();
	const variables = { quoteId, ...includeFlags };
	const [approve, { error }] = useMutation(QUOTE_APPROVE, { variables });
	return { handleApproveQuote: () => approve(), error };
}

export function useQuoteArchive(quoteId: string) {
	const includeFlags = useQuoteIncludeFlags();
	const variables = { quoteId, ...includeFlags };
	const [archive, { error }] = useMutation(QUOTE_ARCHIVE, { variables });
	return { handleArchiveQuote: () => archive(), error };
}

/** `useDeleteRecord` removes the quote from the cache once its screen has closed. */
export function useQuoteDelete(quoteId: string) {
	const [remove, { error }] = useMutation(QUOTE_DELETE, { variables: { quoteId } });
	return { handleDeleteQuote: () => remove(), error };
}

export function useQuoteGenerateInvoice(quoteId: string) {
	const [generate, { loading }] = useMutation(QUOTE_GENERATE_INVOICE, {
		variables: { input: { quoteId } },
	});
	const handleGenerateInvoiceFromQuote = () => apolloFormSubmitPromise(() => generate());
	return { handleGenerateInvoiceFromQuote, loading };
}

type Attributes = QuoteEditMutationVariables["attributes"];

export function useQuoteEdit(quoteId: string) {
	const includeFlags = useQuoteIncludeFlags();
	const [edit, { loading, error }] = useMutation(QUOTE_EDIT);
	const handleEditQuote = (attributes: Attributes) =>
		submitChange(quoteId, edit, { quoteId, attributes, ...includeFlags });
	return { handleEditQuote, loading, error };
}

/** `useQuoteEdit` for forms. `toAttributes` converts the form's values. */
function useQuoteForm<Values>(quoteId: string, toAttributes: (values: Values) => Attributes) {
	const { handleEditQuote, loading, error } = useQuoteEdit(quoteId);
	const handleSubmit = (values: Values) => handleEditQuote(toAttributes(values));
	return { handleSubmit, loading, error };
}

interface Deposit {
	rate?: number | null;
	type: CostModifierTypeEnum;
}

/**
 * Returns a function that takes the form's values and returns the function that saves them. The instalments follow the
 * deposit.
 */
export function useQuoteEditDeposit(quoteId: string) {
	const { handleSubmit, loading } = useQuoteForm(quoteId, ({ rate, type }: Deposit) => ({
		deposit: { rate: rate ?? 0, type },
	}));
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({
		workObjectType: WorkObjectEnum.Quote,
	});
	const save = (values: Deposit) => async () => {
		const result = await handleSubmit(values);
		handleOnCompleted(result);
		return result;
	};
	return [save, { loading }] as const;
}

/** Fields that are left out stay unchanged. */
export interface QuoteDetailsChange {
	title?: string;
	customFields?: readonly CustomFieldValue[];
	/** Empty for no salesperson. */
	salespersonId?: string;
}

export const useQuoteEditDetail = (quoteId: string) =>
	useQuoteForm(quoteId, ({ title, customFields, salespersonId }: QuoteDetailsChange) => ({
		title,
		customFields: customFields && customFieldEditAttributes(customFields),
		salespersonId: salespersonId === undefined ? undefined : salespersonId || null,
	}));

interface Discount {
	discountRate?: number | null;
	discountType?: CostModifierTypeEnum | null;
}

export function useQuoteEditDiscount(quoteId: string) {
	const { handleSubmit, loading } = useQuoteForm(
		quoteId,
		({ discountRate, discountType }: Discount) => ({
			discount: { rate: discountRate ?? 0, type: discountType ?? CostModifierTypeEnum.UNIT },
		}),
	);
	return { handleSubmit, handleRemove: () => handleSubmit({}), loading };
}

export function useQuoteEditTaxRate(quoteId: string) {
	const { handleSubmit, loading } = useQuoteForm(quoteId, ({ id }: { id: string }) => ({
		taxRateId: id,
	}));
	return { handleTaxRateChange: handleSubmit, loading };
}

export const useQuoteEditContractDisclaimer = (quoteId: string) =>
	useQuoteForm(quoteId, (values: { contractDisclaimer: string }) => ({ ...values }));

/** Adds several products as line items at once. */
export function useQuoteLineItemCreate(quoteId: string) {
	const includeFlags = useQuoteIncludeFlags();
	const permissions = useQuotePermissions();
	const [create, { loading, error }] = useMutation(QUOTE_LINE_ITEM_CREATE);
	const createLineItems = (items: readonly LocalLineItem[]) => {
		const lineItems = items.map((item) =>
			selectAcceptedAttributes(
				WorkObjectEnum.Quote,
				"create",
				lineItemToLineItemAttribute(item),
				permissions,
			),
		);
		return create({ variables: { quoteId, lineItems, ...includeFlags } });
	};
	return { createLineItems, loading, error };
}

export function useQuoteRemoveTaxRateMutation(quoteId: string) {
	const [remove, { loading, error }] = useMutation(QUOTE_REMOVE_TAX_RATE);
	const fetchQuote = useFreshQuote(quoteId);

	const handleTaxRateRemove = (taxRateId: string) => {
		const removeTaxRate = () =>
			submitChange(quoteId, () => remove({ variables: { quoteId, taxRateId } }), {
				attributes: { taxRateId: null },
			});
		/** After a lost response: returns the result if the quote doesn't have the tax rate any more. */
		async function findResult() {
			const quote = await fetchQuote();
			if (!quote?.amounts || quote.taxDetails?.totalTaxRate?.id === taxRateId) return undefined;
			const { amounts, taxDetails = null } = quote;
			return { data: { quote: { ...quote, amounts, taxDetails }, userErrors: [] } };
		}
		return sendOnce(removeTaxRate, findResult);
	};
	return { handleTaxRateRemove, loading, error };
}

interface PaymentSettings extends OperationVariables {
	allowPortelloAchPayments?: boolean;
	allowPortelloCreditCardPayments?: boolean;
	mandatoryPaymentMethodOnFile?: boolean;
}

export function useQuoteEditPaymentSettingsMutation(quoteId: string) {
	const [edit] = useMutation(QUOTE_EDIT_PAYMENT_SETTINGS);
	const handleEditPaymentSettings = ({
		allowPortelloAchPayments,
		allowPortelloCreditCardPayments,
		mandatoryPaymentMethodOnFile,
	}: PaymentSettings) =>
		submitChange(quoteId, edit, {
			quoteId,
			allowPortelloAchPayments,
			allowPortelloCreditCardPayments,
			mandatoryPaymentMethodOnFile,
		});
	return { handleEditPaymentSettings };
}
