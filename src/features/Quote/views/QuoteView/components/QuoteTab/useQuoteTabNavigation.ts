import { useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { type EditableLineItem, LineItemUpsertEnum, newestLineItem } from "@/features/LineItem";
import { screenTarget, useLiveScreens } from "@/hooks/useLiveScreens";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	LINE_ITEM_SELECTOR_ROUTE,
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
import { removalAlert } from "@/utils/removalAlert";
import { useLatest } from "@/utils/useLatest";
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
import { messages } from "./messages";
import { useAddLineItems } from "./useAddLineItems";
import { useRescaledSchedule } from "./useRescaledSchedule";

/**
 * Opens the editors of a quote's parts. A signed quote asks once for each change: most editors do that when they save,
 * the others are opened through `withSignatureRemovalAlert`.
 */
export function useQuoteTabNavigation(quote: Quote) {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { id: quoteId, client, amounts, paymentSettings } = quote;
	const isSigned = useHasQuoteSignature(quote);
	const withSchedule = useRescaledSchedule();
	const details = useQuoteEditDetail(quoteId);
	const discount = useQuoteEditDiscount(quoteId);
	const { handleTaxRateChange } = useQuoteEditTaxRate(quoteId);
	const { handleTaxRateRemove } = useQuoteRemoveTaxRateMutation(quoteId);
	const { handleEditPaymentSettings } = useQuoteEditPaymentSettingsMutation(quoteId);
	const contract = useQuoteEditContractDisclaimer(quoteId);
	const addLineItems = useAddLineItems(quote);

	const [askFirst] = useOneAtATime(async (edit: () => void) => {
		// Nothing on the screen shows that the app waits here, so the user may leave.
		const isWanted = await removalAlert(formatMessage, () => isSigned(1000), false);
		if (isWanted && navigation.isFocused()) edit();
	});
	const withSignatureRemovalAlert = (edit: () => void) => () => void askFirst(edit);

	const { advancedQuoting } = useQuotePermissions();
	const fetchQuote = useFreshQuote(quoteId);
	// Keeps the functions stable, since a new one would render up to a thousand line items again.
	const latest = useLatest({ quoteId, isSigned, addLineItems, advancedQuoting });
	const addLineItem = useMemo(
		() => () =>
			open(LINE_ITEM_SELECTOR_ROUTE, {
				showImages: latest.current.advancedQuoting,
				// The signature may go while the list is open.
				handleSelection: (picked) => latest.current.addLineItems(picked),
				multiSelect: { addButtonText: formatMessage(messages.addToQuote) },
				postSelectRoute: QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE,
				postSelectRouteParams: {
					quoteId: latest.current.quoteId,
					hasSignature: (...options: Parameters<typeof isSigned>) =>
						latest.current.isSigned(...options),
				},
			}),
		[formatMessage],
	);

	const forms = useLiveScreens({
		lineItem: (lineItem: EditableLineItem) =>
			screenTarget(QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				quoteId,
				hasSignature: isSigned,
				lineItem: newestLineItem(quote.lineItems.nodes, lineItem),
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
		discount: () =>
			screenTarget(QUOTE_DISCOUNT_EDIT_ROUTE, {
				record: quoteId,
				workObjectSubtotal: amounts?.subtotal ?? 0,
				previousDiscountOptions: getDiscount(quote)?.discountOptions,
				onSubmit: withSchedule(discount.handleSubmit),
				onRemove: withSchedule(discount.handleRemove),
				hasQuoteSignature: isSigned,
			}),
		details: () =>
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
		paymentSettings: () =>
			screenTarget(QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE, {
				record: quoteId,
				acceptCreditCardPayment: paymentSettings?.allowPortelloCreditCardPayments,
				acceptBankPayment: paymentSettings?.allowPortelloAchPayments,
				mandatoryPaymentMethodOnFile: paymentSettings?.mandatoryPaymentMethodOnFile,
				onSubmit: handleEditPaymentSettings,
				onSuccess: navigateBack,
			}),
		message: () =>
			screenTarget(QUOTE_EDIT_CLIENT_MESSAGE_ROUTE, {
				quoteId,
				message: quote.message,
				hasSignature: isSigned,
			}),
		contract: () =>
			screenTarget(QUOTE_CONTRACT_DISCLAIMER_ROUTE, {
				record: quoteId,
				contractDisclaimer: quote.contractDisclaimer,
				fetchText: async () => (await fetchQuote())?.contractDisclaimer,
				onSave: contract.handleSubmit,
				hasSignature: isSigned,
			}),
	});

	return {
		addLineItem,
		editLineItem: forms.lineItem,
		withSignatureRemovalAlert,
		removeTaxRate: withSchedule(handleTaxRateRemove),
		editDiscount: forms.discount,
		chooseTaxRate: () =>
			open(QUOTE_TAX_RATE_EDIT_ROUTE, {
				handleSubmit: withSchedule(handleTaxRateChange),
				currentTaxRateId: quote.taxDetails?.totalTaxRate?.id,
			}),
		editDeposit: () => open(QUOTE_DEPOSIT_EDIT_ROUTE, { quoteId, hasQuoteSignature: isSigned }),
		editDetails: withSignatureRemovalAlert(forms.details),
		editPaymentSettings: withSignatureRemovalAlert(forms.paymentSettings),
		editMessage: forms.message,
		editContract: forms.contract,
	};
}

export type QuoteTabNavigation = ReturnType<typeof useQuoteTabNavigation>;
