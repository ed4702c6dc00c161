import { useNavigation } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { type EditableLineItem, LineItemUpsertEnum, newestLineItem } from "@/features/LineItem";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import {
	navigateBack,
	open,
	QUOTE_CONTRACT_DISCLAIMER_ROUTE,
	QUOTE_DEPOSIT_EDIT_ROUTE,
	QUOTE_DETAILS_EDIT_ROUTE,
	QUOTE_DISCOUNT_EDIT_ROUTE,
	QUOTE_EDIT_CLIENT_MESSAGE_ROUTE,
	QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE,
	QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE,
	QUOTE_TAX_RATE_EDIT_ROUTE,
} from "@/navigation/routes";
import { confirmSignatureRemoval } from "@/utils/removalAlert";
import {
	type Quote,
	useFreshQuote,
	useHasQuoteSignature,
	useQuoteEditContractDisclaimer,
	useQuoteEditDetail,
	useQuoteEditDiscount,
	useQuoteEditPaymentSettingsMutation,
	useQuoteEditTaxRate,
	useQuoteRemoveTaxRateMutation,
} from "../../../../hooks";
import { getDiscount } from "../../../../utils/getDiscount";
import { useAddLineItems } from "./useAddLineItems";
import { useSaveAndUpdateSchedule } from "./useSaveAndUpdateSchedule";

/** Nothing on the screen shows that the app waits for the signature, so the user may leave. */
const SHORT_SIGNATURE_TIMEOUT_MS = 1000;

/**
 * Opens the editors of a quote's parts. A signed quote asks once for each change: most editors do that when they save,
 * the others are opened through `withSignatureRemovalAlert`.
 */
export function useQuoteTabNavigation(quote: Quote) {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { id: quoteId, client, amounts, paymentSettings } = quote;
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const saveAndUpdateSchedule = useSaveAndUpdateSchedule();
	const details = useQuoteEditDetail(quoteId);
	const discount = useQuoteEditDiscount(quoteId);
	const { handleTaxRateChange } = useQuoteEditTaxRate(quoteId);
	const { handleTaxRateRemove } = useQuoteRemoveTaxRateMutation(quoteId);
	const { handleEditPaymentSettings } = useQuoteEditPaymentSettingsMutation(quoteId);
	const contract = useQuoteEditContractDisclaimer(quoteId);
	const addLineItem = useAddLineItems(quote);
	const fetchQuote = useFreshQuote(quoteId);

	const [confirmAndOpen] = useOneAtATime(async (openEditor: () => void) => {
		const isConfirmed = await confirmSignatureRemoval(formatMessage, () =>
			hasQuoteSignature(SHORT_SIGNATURE_TIMEOUT_MS),
		);
		if (isConfirmed && navigation.isFocused()) openEditor();
	});
	const withSignatureRemovalAlert = (openEditor: () => void) => () =>
		void confirmAndOpen(openEditor);

	const {
		editLineItem,
		editDiscount,
		editMessage,
		editContract,
		openDetailsForm,
		openPaymentSettingsForm,
	} = useScreensWithCurrentData({
		editLineItem: (lineItem: EditableLineItem) =>
			screenTarget(QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				quoteId,
				hasSignature: hasQuoteSignature,
				lineItem: newestLineItem(quote.lineItems.nodes, lineItem),
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
		editDiscount: () =>
			screenTarget(QUOTE_DISCOUNT_EDIT_ROUTE, {
				record: quoteId,
				workObjectSubtotal: amounts?.subtotal ?? 0,
				previousDiscountOptions: getDiscount(quote)?.discountOptions,
				onSubmit: (values) => saveAndUpdateSchedule(() => discount.handleSubmit(values)),
				onRemove: () => saveAndUpdateSchedule(discount.handleRemove),
				hasQuoteSignature,
			}),
		openDetailsForm: () =>
			screenTarget(QUOTE_DETAILS_EDIT_ROUTE, {
				record: quoteId,
				quoteDetails: {
					title: quote.title,
					salesperson: quote.salesperson,
					customFields: quote.customFields,
				},
				wisetackEligibilityInfo: {
					quoteTotal: amounts?.total,
					clientIsCompany: client.isCompany,
					deposit: amounts?.depositAmount,
				},
				onSave: details.handleSubmit,
			}),
		openPaymentSettingsForm: () =>
			screenTarget(QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE, {
				record: quoteId,
				acceptCreditCardPayment: paymentSettings?.allowPortelloCreditCardPayments,
				acceptBankPayment: paymentSettings?.allowPortelloAchPayments,
				mandatoryPaymentMethodOnFile: paymentSettings?.mandatoryPaymentMethodOnFile,
				onSubmit: handleEditPaymentSettings,
				onSuccess: navigateBack,
			}),
		editMessage: () =>
			screenTarget(QUOTE_EDIT_CLIENT_MESSAGE_ROUTE, {
				quoteId,
				message: quote.message,
				hasSignature: hasQuoteSignature,
			}),
		editContract: () =>
			screenTarget(QUOTE_CONTRACT_DISCLAIMER_ROUTE, {
				record: quoteId,
				contractDisclaimer: quote.contractDisclaimer,
				async fetchText() {
					const newestQuote = await fetchQuote();
					return newestQuote?.contractDisclaimer;
				},
				onSave: contract.handleSubmit,
				hasSignature: hasQuoteSignature,
			}),
	});

	return {
		addLineItem,
		editLineItem,
		withSignatureRemovalAlert,
		removeTaxRate: (taxRateId: string) =>
			saveAndUpdateSchedule(() => handleTaxRateRemove(taxRateId)),
		editDiscount,
		chooseTaxRate: () =>
			open(QUOTE_TAX_RATE_EDIT_ROUTE, {
				handleSubmit: (taxRate) => saveAndUpdateSchedule(() => handleTaxRateChange(taxRate)),
				currentTaxRateId: quote.taxDetails?.totalTaxRate?.id,
			}),
		editDeposit: () => open(QUOTE_DEPOSIT_EDIT_ROUTE, { quoteId, hasQuoteSignature }),
		editDetails: withSignatureRemovalAlert(openDetailsForm),
		editPaymentSettings: withSignatureRemovalAlert(openPaymentSettingsForm),
		editMessage,
		editContract,
	};
}

export type QuoteTabNavigation = ReturnType<typeof useQuoteTabNavigation>;
