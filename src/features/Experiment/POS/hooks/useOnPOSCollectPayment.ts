import { useApolloClient } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useIntl } from "react-intl";
import { useSetUpContext, useSetUpRefreshContext } from "@/features/BriskoPayments/forScreens";
import { PayableWorkObjectTypes } from "@/features/Payment";
import {
	type CollectPaymentData,
	chargingMessages,
	fetchBalanceAndPayments,
	findPhoneProblem,
	isSuccessfulPayment,
	type PhoneProblem,
	resolveUnconfirmedCharge,
	useFetchCollectPaymentData,
	usePaymentFlow,
} from "@/features/Payment/forScreens";
import { TaxCalculationMethodType } from "@/graphql/enums";
import { hasServiceResponded, isRefusal } from "@/graphql/submit";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { commonMessages } from "@/intl";
import { open, PAYMENT_OUTCOME_ROUTE, type ParamsOf } from "@/navigation/routes";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { toCents } from "@/utils/format";
import { cancelledSales, type LastSale, lastSale, saleCancellations } from "@/utils/lastSale";
import { recordError } from "@/utils/logging";
import { showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { deleteCancelledSales } from "../utils/deleteCancelledSales";
import { type ChosenTaxRate, usePOSCheckoutWizard } from "../views/POSCheckout/wizard";
import { useCreateSaleInvoice } from "./useCreateSaleInvoice";
import { usePOSPaymentNavigation } from "./usePOSPaymentNavigation";

const INVOICE = PayableWorkObjectTypes.INVOICE;

/** A refusal with a text for the user. */
class Refusal extends Error {}

/** The outcome screen's data for a sale that turned out to be paid. */
const createPaidSaleData = ({ clientId, invoiceId }: LastSale): CollectPaymentData => ({
	clientId,
	workObjectId: invoiceId,
	workObjectType: INVOICE,
	isClientNew: true,
	isBriskoPaymentsEnabled: true,
	isCardReaderEnabled: false,
	shouldShowTapToPay: false,
	hasAcceptedTtpIosTos: false,
	vaultedCreditCards: [],
	vaultedBankAccounts: [],
	autoSendEmailReceipt: false,
});

interface SaleToCollect {
	selectedTaxRate?: ChosenTaxRate;
	/** The total on the screen: nothing else is ever charged. */
	total: number;
	/** Called if another amount is due than the screen shows. */
	onNewTotal: (total: number) => void;
}

/**
 * Goes from the sale to its payment. An unchanged sale keeps its invoice. Before another one is created, the last
 * sale's charge is settled, so that no client pays twice.
 */
export function useOnPOSCollectPayment({ selectedTaxRate, total, onNewTotal }: SaleToCollect) {
	const client = useApolloClient();
	const navigation = useNavigation();
	const isMounted = useIsMounted();
	const { formatMessage } = useIntl();
	const isOnline = useLatest(useIsDeviceOnline());
	const setUpStatus = useLatest(useSetUpContext());
	const { refetchOnce } = useSetUpRefreshContext();
	const { formData, setFormData, setFormError } = usePOSCheckoutWizard();
	const createSaleInvoice = useCreateSaleInvoice();
	const fetchCollectPaymentData = useFetchCollectPaymentData();
	const { finishPaymentFlow } = usePaymentFlow();
	const [phoneProblem, setPhoneProblem] = useState<PhoneProblem>();
	const { navigateToPOSPayment } = usePOSPaymentNavigation(() => setPhoneProblem("terms"));
	const taxRateId = useLatest(selectedTaxRate?.id);
	/** Whether the seller still sees the sale for which the button was pressed. */
	const isSaleVisible = () =>
		isMounted() && navigation.isFocused() && taxRateId.current === selectedTaxRate?.id;

	/** On a slow connection the screen shows before it is known whether the business takes cards. */
	const canTakePayments = async (): Promise<boolean> => {
		const isKnown = setUpStatus.current.hostedOnboardingCompleted !== undefined;
		const status = isKnown ? setUpStatus.current : await refetchOnce();
		if (!status) throw new Error("The service doesn't say whether payments are set up");
		return Boolean(status.hostedOnboardingCompleted && status.bankAccountConnected);
	};

	/**
	 * A payment into the last sale's invoice that the seller hasn't seen: the charge's outcome was unknown, or the app
	 * ended before it could show it.
	 */
	const findUnseenPayment = async ({ invoiceId, paidAmount }: LastSale) => {
		const fetchPayments = ({ forSearch }: { forSearch: boolean }) =>
			fetchBalanceAndPayments(
				client,
				{ workObjectType: INVOICE, workObjectId: invoiceId },
				forSearch,
			);
		const chargeOutcome = await resolveUnconfirmedCharge(invoiceId, fetchPayments);
		if (chargeOutcome?.type === "unclear")
			throw new Refusal(formatMessage(chargingMessages.unconfirmed));
		if (chargeOutcome?.type === "found") return chargeOutcome.found.amount;
		if (paidAmount !== undefined) return paidAmount;
		const { amountDue, payments } = await fetchPayments({ forSearch: true });
		const successfulPayments = payments.filter(isSuccessfulPayment);
		if (successfulPayments.length)
			return sumAmounts(successfulPayments.map(({ amount }) => amount));
		// Nothing is due and nothing was paid, so the invoice was deleted.
		if (amountDue <= 0) forgetInvoice(invoiceId);
		return undefined;
	};

	const forgetInvoice = (invoiceId: string) => {
		lastSale.remove(invoiceId);
		if (formData.current.placeholderInvoiceId === invoiceId) setFormData({ invoicedSaleKey: "" });
	};

	/** An earlier sale that was paid after all is shown first; the current one stays open below. */
	const settleEarlierSale = async (saleKey: string): Promise<boolean> => {
		await saleCancellations.wait();
		const earlierSale = lastSale.read();
		if (!earlierSale) return true;
		const paidAmount = await findUnseenPayment(earlierSale);
		if (paidAmount === undefined) {
			const { placeholderInvoiceId, invoicedSaleKey } = formData.current;
			if (placeholderInvoiceId === earlierSale.invoiceId && invoicedSaleKey === saleKey)
				return true;
			// The amount has changed, or the sale is from before a restart of the app.
			cancelledSales.add(earlierSale.invoiceId);
			forgetInvoice(earlierSale.invoiceId);
			void deleteCancelledSales(client);
			return true;
		}
		if (isSaleVisible()) showPaidSale(earlierSale, paidAmount, saleKey);
		// The seller has left the sale, so the payment is stored, to be shown after the next press.
		else if (lastSale.read()?.invoiceId === earlierSale.invoiceId)
			lastSale.write({ ...earlierSale, paidAmount });
		return false;
	};

	const showPaidSale = (paidSale: LastSale, paymentAmount: number, saleKey: string) => {
		const isOtherSale = paidSale.sale !== saleKey;
		// The same services may have been sold to another client, so the seller is told that it is an earlier payment.
		const wasPaidBefore =
			!isOtherSale && formData.current.placeholderInvoiceId !== paidSale.invoiceId;
		const outcomeParams: ParamsOf<"PaymentOutcome"> = {
			paymentSuccessful: true,
			isOfflinePayment: false,
			paymentAmount,
			collectPaymentData: createPaidSaleData(paidSale),
			isEarlierSale: isOtherSale,
			isFromBefore: wasPaidBefore,
		};
		if (!isOtherSale) return finishPaymentFlow(PAYMENT_OUTCOME_ROUTE, outcomeParams);
		// The same service again is a new sale.
		forgetInvoice(paidSale.invoiceId);
		open(PAYMENT_OUTCOME_ROUTE, outcomeParams);
	};

	const findOrCreateInvoice = async (saleKey: string): Promise<LastSale> => {
		const { placeholderClientId, placeholderInvoiceId, invoicedSaleKey } = formData.current;
		if (placeholderClientId && placeholderInvoiceId && invoicedSaleKey === saleKey)
			return { clientId: placeholderClientId, invoiceId: placeholderInvoiceId, sale: saleKey };
		const createdSale = await createSaleInvoice({
			lineItems: formData.current.lineItems ?? [],
			tax: {
				taxCalculationMethod: TaxCalculationMethodType.EXCLUSIVE,
				taxRateId: selectedTaxRate?.id,
			},
		});
		const invoicedSale = { ...createdSale, sale: saleKey };
		lastSale.write(invoicedSale);
		setFormData({
			placeholderClientId: createdSale.clientId,
			placeholderInvoiceId: createdSale.invoiceId,
			invoicedSaleKey: saleKey,
		});
		return invoicedSale;
	};

	const collect = async (isByTap: boolean, isLocationAnswered: boolean): Promise<void> => {
		if (!(await canTakePayments())) return;
		if (isByTap) {
			const problem = await findPhoneProblem(formatMessage, isLocationAnswered);
			if (problem) return setPhoneProblem(problem);
		}
		const saleKey = JSON.stringify([formData.current.lineItems, selectedTaxRate?.id]);
		if (!(await settleEarlierSale(saleKey)) || !isSaleVisible()) return;

		const sale = await findOrCreateInvoice(saleKey);
		const data = await fetchCollectPaymentData({
			clientId: sale.clientId,
			workObjectId: sale.invoiceId,
			workObjectType: INVOICE,
		});
		if (!isSaleVisible()) return;
		const amountDue = data.paymentAmount;
		if (amountDue === undefined) throw new Error("The service doesn't say what is due");
		if (toCents(amountDue) <= 0) showPaidSale(sale, total, saleKey);
		else if (toCents(amountDue) !== toCents(total)) onNewTotal(amountDue);
		else navigateToPOSPayment(data, isByTap);
	};

	const [onCollectPayment, loading] = useOneAtATime(
		async (isByTap: boolean, isLocationAnswered?: boolean) => {
			setFormError();
			if (!isOnline.current) return showUnavailableNetworkAlert(formatMessage);
			try {
				await collect(isByTap, isLocationAnswered ?? false);
			} catch (error) {
				const [reason] = isRefusal(error) ? Object.values(error.userErrors) : [];
				const text = error instanceof Refusal ? error.message : reason;
				const hasAnswer = hasServiceResponded(error);
				if (!text && hasAnswer) recordError(error);
				// All of this happens before the charge.
				const problem = hasAnswer ? commonMessages.defaultError : chargingMessages.notSent;
				setFormError({ title: "Error", message: text ?? formatMessage(problem) });
			}
		},
	);
	return {
		onCollectPayment,
		loading,
		phoneProblem,
		forgetPhoneProblem: () => setPhoneProblem(undefined),
	};
}
