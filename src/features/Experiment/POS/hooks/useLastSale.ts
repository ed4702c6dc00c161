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

	/** For which sale the payment was made, if it isn't the current one. */
	const getEarlierSale = (
		paidSale: LastSale,
		currentSaleKey: string,
	): ParamsOf<"PaymentOutcome">["earlierPaymentFor"] => {
		if (paidSale.sale !== currentSaleKey) return "otherSale";
		// The same services may have been sold to another client, so the seller is told that it is an earlier payment.
		if (paidSale.invoiceId !== formData.current.placeholderInvoiceId) return "sameSale";
		return undefined;
	};

	/** Shows the success of the current sale, or that of another one above the current sale, which stays open. */
	const showPaidSale = (paidSale: LastSale, paymentAmount: number, currentSaleKey: string) => {
		const earlierPaymentFor = getEarlierSale(paidSale, currentSaleKey);
		const outcomeParams: ParamsOf<"PaymentOutcome"> = {
			paymentSuccessful: true,
			isOfflinePayment: false,
			paymentAmount,
			collectPaymentData: createPaidSaleData(paidSale),
			earlierPaymentFor,
		};
		if (earlierPaymentFor !== "otherSale")
			return finishPaymentFlow(PAYMENT_OUTCOME_ROUTE, outcomeParams);
		// The same service again is a new sale.
		forgetInvoice(paidSale.invoiceId);
		open(PAYMENT_OUTCOME_ROUTE, outcomeParams);
	};

	/** Stores a payment for a seller who has left the sale, to be shown after the next press. */
	const storeUnseenPayment = (paidSale: LastSale, paidAmount: number) => {
		const isStillLastSale = lastSale.read()?.invoiceId === paidSale.invoiceId;
		if (isStillLastSale) lastSale.write({ ...paidSale, paidAmount });
	};

	const hasCurrentInvoice = ({ invoiceId }: LastSale, currentSaleKey: string): boolean => {
		const { placeholderInvoiceId, invoicedSaleKey } = formData.current;
		return placeholderInvoiceId === invoiceId && invoicedSaleKey === currentSaleKey;
	};

	const cancelSale = (invoiceId: string) => {
		cancelledSales.add(invoiceId);
		forgetInvoice(invoiceId);
		void deleteCancelledSales(client);
	};

	/** Finds out whether the last sale was paid. Shows that to the seller, or cancels the sale if it is another one. */
	const settleLastSale = async (
		currentSaleKey: string,
		isCurrentSaleVisible: () => boolean,
	): Promise<LastSaleState> => {
		await saleCancellations.wait();
		const storedSale = lastSale.read();
		if (!storedSale) return "unpaid";
		const payment = await findUnseenPayment(client, storedSale);
		switch (payment.type) {
			case "unconfirmed":
				return "unconfirmed";
			case "paid":
				if (isCurrentSaleVisible()) showPaidSale(storedSale, payment.paidAmount, currentSaleKey);
				else storeUnseenPayment(storedSale, payment.paidAmount);
				return "paid";
			case "unpaid":
				// The invoice of another amount, or from before a restart of the app, isn't used again.
				if (!hasCurrentInvoice(storedSale, currentSaleKey)) cancelSale(storedSale.invoiceId);
				return "unpaid";
			case "invoiceDeleted":
				cancelSale(storedSale.invoiceId);
				return "unpaid";
		}
	};

	return { settleLastSale, showPaidSale };
}
