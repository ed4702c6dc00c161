import { useIntl } from "react-intl";
import {
	type EditableLineItem,
	LineItemUpsertEnum,
	useAddPickedLineItems,
	WorkObjectEnum,
} from "@/features/LineItem";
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
import type { Invoice } from "../../hooks";
import { getDiscount } from "../../utils/invoiceAmounts";
import { useInvoiceEdits } from "../InvoiceEdit/useInvoiceEdits";
import { messages } from "./messages";

/** The screens where each part of an invoice is changed. */
export function useInvoiceTabContentNavigation(invoice: Invoice) {
	const { formatMessage } = useIntl();
	const edits = useInvoiceEdits(invoice.id);
	const handleSelection = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Invoice,
		workObjectId: invoice.id,
	});
	return {
		editDetails: () =>
			open(INVOICE_DETAILS_EDIT_ROUTE, {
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
				onSubmit: edits.handleEditDetails,
			}),
		addLineItem: () =>
			open(LINE_ITEM_SELECTOR_ROUTE, {
				handleSelection,
				multiSelect: { addButtonText: formatMessage(messages.addToInvoice) },
				postSelectRoute: INVOICE_EDIT_LINE_ITEM_UPSERT_ROUTE,
				postSelectRouteParams: { invoiceId: invoice.id },
			}),
		editLineItem: (lineItem: EditableLineItem) =>
			open(INVOICE_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				invoiceId: invoice.id,
				lineItem,
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
		editDiscount: () =>
			open(INVOICE_DISCOUNT_EDIT_ROUTE, {
				previousDiscountOptions: getDiscount(invoice)?.discountOptions,
				invoiceData: invoice,
			}),
		chooseTaxRate: () => open(INVOICE_TAX_RATE_SELECTOR_ROUTE, { invoiceData: invoice }),
		editPaymentSettings: () => {
			const settings = invoice.paymentSettings;
			open(INVOICE_EDIT_PAYMENT_SETTINGS_ROUTE, {
				acceptCreditCardPayment: settings?.allowPortelloCreditCardPayments,
				acceptBankPayment: settings?.allowPortelloAchPayments,
				acceptPartialPayment: settings?.allowPartialPayments,
				onSubmit: edits.handleEditPaymentSettings,
			});
		},
		editMessage: () =>
			open(INVOICE_CLIENT_MESSAGE_ROUTE, {
				message: invoice.message,
				onSave: edits.handleEditClientMessage,
			}),
		editContract: () =>
			open(INVOICE_CONTRACT_DISCLAIMER_ROUTE, {
				contractDisclaimer: invoice.contractDisclaimer,
				onSave: edits.handleEditClientMessage,
			}),
	};
}
