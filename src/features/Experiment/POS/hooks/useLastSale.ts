import { useApolloClient } from "@apollo/client/react";
import { PayableWorkObjectTypes } from "@/features/Payment";
import { type CollectPaymentData, usePaymentFlow } from "@/features/Payment/forScreens";
import { open, PAYMENT_OUTCOME_ROUTE, type ParamsOf } from "@/navigation/routes";
import { cancelledSales, type LastSale, lastSale, saleCancellations } from "@/utils/lastSale";
import { deleteCancelledSales } from "../utils/deleteCancelledSales";
import { usePOSCheckoutWizard } from "../views/POSCheckout/wizard";
import { findUnseenPayment } from "./findUnseenPayment";

/** The outcome screen's data for a sale that turned out to be paid. */
const createPaidSaleData = ({ clientId, invoiceId }: LastSale): CollectPaymentData => ({
	clientId,
	workObjectId: invoiceId,
	workObjectType: PayableWorkObjectTypes.INVOICE,
	isClientNew: true,
	isBriskoPaymentsEnabled: true,
	isCardReaderEnabled: false,
	shouldShowTapToPay: false,
	hasAcceptedTtpIosTos: false,
	vaultedCreditCards: [],
	vaultedBankAccounts: [],
	autoSendEmailReceipt: false,
});

type LastSaleState =
	/** There is no last sale, or nothing was paid for it. The current sale can be charged. */
	| "unpaid"
	/** It was paid, although the seller hadn't seen that yet. */
	| "paid"
	/** It isn't known yet whether its charge succeeded. */
	| "unconfirmed";

/** The last sale for which this phone has created an invoice. A sale's key consists of its lines and its tax. */
export function useLastSale() {
	const client = useApolloClient();
	const { formData, setFormData } = usePOSCheckoutWizard();
	const { finishPaymentFlow } = usePaymentFlow();

	const forgetInvoice = (invoiceId: string) => {
		lastSale.remove(invoiceId);
		if (formData.current.placeholderInvoiceId === invoiceId) setFormData({ invoicedSaleKey: "" });
	};

	/** Shows the success of the current sale, or that of another one above the current sale, which stays open. */
	const showPaidSale = (paidSale: LastSale, paymentAmount: number, currentSaleKey: string) => {
		const isOtherSale = paidSale.sale !== currentSaleKey;
		// The same services may have been sold to another client, so the seller is told that it is an earlier payment.
		const isFromBefore =
			!isOtherSale && formData.current.placeholderInvoiceId !== paidSale.invoiceId;
		const outcomeParams: ParamsOf<"PaymentOutcome"> = {
			paymentSuccessful: true,
			isOfflinePayment: false,
			paymentAmount,
			collectPaymentData: createPaidSaleData(paidSale),
			isEarlierSale: isOtherSale,
			isFromBefore,
		};
		if (!isOtherSale) return finishPaymentFlow(PAYMENT_OUTCOME_ROUTE, outcomeParams);
		// The same service again is a new sale.
		forgetInvoice(paidSale.invoiceId);
		open(PAYMENT_OUTCOME_ROUTE, outcomeParams);
	};

	/** Finds out whether the last sale was paid. Shows that to the seller, or cancels the sale if it is another one. */
	const settleLastSale = async (
		currentSaleKey: string,
		isCurrentSaleVisible: () => boolean,
	): Promise<LastSaleState> => {
		await saleCancellations.wait();
		const storedSale = lastSale.read();
		if (!storedSale) return "unpaid";
		const { invoiceId } = storedSale;
		const payment = await findUnseenPayment(client, storedSale);
		if (payment.type === "unconfirmed") return "unconfirmed";

		if (payment.type === "paid") {
			const { paidAmount } = payment;
			if (isCurrentSaleVisible()) showPaidSale(storedSale, paidAmount, currentSaleKey);
			// The seller has left the sale, so the payment is stored, to be shown after the next press.
			else if (lastSale.read()?.invoiceId === invoiceId)
				lastSale.write({ ...storedSale, paidAmount });
			return "paid";
		}

		const { placeholderInvoiceId, invoicedSaleKey } = formData.current;
		const isCurrentSale = placeholderInvoiceId === invoiceId && invoicedSaleKey === currentSaleKey;
		if (isCurrentSale && payment.type === "unpaid") return "unpaid";
		// The amount has changed, the invoice was deleted, or the sale is from before a restart of the app.
		cancelledSales.add(invoiceId);
		forgetInvoice(invoiceId);
		void deleteCancelledSales(client);
		return "unpaid";
	};

	return { settleLastSale, showPaidSale };
}
