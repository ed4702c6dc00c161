import { useIntl } from "react-intl";
import {
	type EditableLineItem,
	LineItemUpsertEnum,
	newestLineItem,
	useAddPickedLineItems,
	WorkObjectEnum,
} from "@/features/LineItem";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import {
	INVOICE_CLIENT_MESSAGE_ROUTE,
	INVOICE_CONTRACT_DISCLAIMER_ROUTE,
	INVOICE_DETAILS_EDIT_ROUTE,
	INVOICE_DISCOUNT_EDIT_ROUTE,
	INVOICE_EDIT_LINE_ITEM_UPSERT_ROUTE,
	INVOICE_EDIT_PAYMENT_SETTINGS_ROUTE,
	INVOICE_TAX_RATE_SELECTOR_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	open,
} from "@/navigation/routes";
import { type Invoice, useFreshInvoice } from "../../hooks";
import { getDiscount } from "../../utils/invoiceAmounts";
import { useInvoiceEdits } from "../InvoiceEdit/useInvoiceEdits";
import { messages } from "./messages";

/** Opens the editors of an invoice's parts. */
export function useInvoiceTabContentNavigation(invoice: Invoice) {
	const { formatMessage } = useIntl();
	const invoiceEdits = useInvoiceEdits(invoice.id);
	const handleSelection = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Invoice,
		workObjectId: invoice.id,
	});
	const fetchInvoice = useFreshInvoice(invoice.id);
	const { paymentSettings } = invoice;
	const editScreens = useScreensWithCurrentData({
		editDetails: () =>
			screenTarget(INVOICE_DETAILS_EDIT_ROUTE, {
				record: invoice.id,
				invoiceDetails: {
					customFields: invoice.customFields,
					allowReviewRequest: invoice.allowReviewRequest,
					issuedDate: invoice.issuedDate,
					invoiceNumber: invoice.invoiceNumber,
					invoiceNet: invoice.invoiceNet,
					dueDate: invoice.dueDate,
					subject: invoice.subject,
					salespersonId: invoice.salesperson?.id,
					invoiceStatus: invoice.invoiceStatus,
					nextDateToSendReviewSms: invoice.nextDateToSendReviewSms,
				},
				onSubmit: invoiceEdits.handleEditDetails,
			}),
		editLineItem: (lineItem: EditableLineItem) =>
			screenTarget(INVOICE_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				invoiceId: invoice.id,
				lineItem: newestLineItem(invoice.lineItems.nodes, lineItem),
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
		editDiscount: () =>
			screenTarget(INVOICE_DISCOUNT_EDIT_ROUTE, {
				previousDiscountOptions: getDiscount(invoice)?.discountOptions,
				invoiceData: invoice,
			}),
		editPaymentSettings: () =>
			screenTarget(INVOICE_EDIT_PAYMENT_SETTINGS_ROUTE, {
				record: invoice.id,
				acceptCreditCardPayment: paymentSettings?.allowPortelloCreditCardPayments,
				acceptBankPayment: paymentSettings?.allowPortelloAchPayments,
				acceptPartialPayment: paymentSettings?.allowPartialPayments,
				onSubmit: invoiceEdits.handleEditPaymentSettings,
			}),
		editMessage: () =>
			screenTarget(INVOICE_CLIENT_MESSAGE_ROUTE, {
				record: invoice.id,
				message: invoice.message,
				async fetchText() {
					const newestInvoice = await fetchInvoice();
					return newestInvoice?.message;
				},
				onSave: invoiceEdits.handleEditClientMessage,
			}),
		editContract: () =>
			screenTarget(INVOICE_CONTRACT_DISCLAIMER_ROUTE, {
				record: invoice.id,
				contractDisclaimer: invoice.contractDisclaimer,
				async fetchText() {
					const newestInvoice = await fetchInvoice();
					return newestInvoice?.contractDisclaimer;
				},
				onSave: invoiceEdits.handleEditClientMessage,
			}),
	});
	return {
		...editScreens,
		addLineItem: () =>
			open(LINE_ITEM_SELECTOR_ROUTE, {
				handleSelection,
				multiSelect: { addButtonText: formatMessage(messages.addToInvoice) },
				postSelectRoute: INVOICE_EDIT_LINE_ITEM_UPSERT_ROUTE,
				postSelectRouteParams: { invoiceId: invoice.id },
			}),
		chooseTaxRate: () => open(INVOICE_TAX_RATE_SELECTOR_ROUTE, { invoiceData: invoice }),
	};
}

export type InvoiceTabContentNavigation = ReturnType<typeof useInvoiceTabContentNavigation>;
