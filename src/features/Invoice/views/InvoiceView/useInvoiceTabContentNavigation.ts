import { type EditableLineItem, LineItemUpsertEnum } from "@/features/LineItem";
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

/** The screens where each part of an invoice is changed. */
export const useInvoiceTabContentNavigation = (invoice: Invoice) => ({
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
		}),
	addLineItem: () =>
		open(LINE_ITEM_SELECTOR_ROUTE, {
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
		});
	},
	editMessage: () => open(INVOICE_CLIENT_MESSAGE_ROUTE, { message: invoice.message }),
	editContract: () =>
		open(INVOICE_CONTRACT_DISCLAIMER_ROUTE, { contractDisclaimer: invoice.contractDisclaimer }),
});
