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
import { giveUpSale } from "../utils/giveUpSale";
import { type ChosenTaxRate, usePOSCheckoutWizard } from "../views/POSCheckout/wizard";
import { useMakeInvoice } from "./useMakeInvoice";
import { usePOSPaymentNavigation } from "./usePOSPaymentNavigation";

const INVOICE = PayableWorkObjectTypes.INVOICE;

/** A refusal with a text for the user. */
class Refusal extends Error {}

/** The outcome screen's data for a sale that turned out to be paid. */
const toPaidData = ({ clientId, invoiceId }: LastSale): CollectPaymentData => ({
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

interface Sale {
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
export function useOnPOSCollectPayment({ selectedTaxRate, total, onNewTotal }: Sale) {
	const client = useApolloClient();
	const navigation = useNavigation();
	const isMounted = useIsMounted();
	const { formatMessage } = useIntl();
	const isOnline = useLatest(useIsDeviceOnline());
	const setUpStatus = useLatest(useSetUpContext());
	const { refetchOnce } = useSetUpRefreshContext();
	const { formData, setFormData, setFormError } = usePOSCheckoutWizard();
	const makeInvoice = useMakeInvoice();
	const fetchCollectPaymentData = useFetchCollectPaymentData();
	const { finishPaymentFlow } = usePaymentFlow();
	const [phoneProblem, setPhoneProblem] = useState<PhoneProblem>();
	const { navigateToPOSPayment } = usePOSPaymentNavigation(() => setPhoneProblem("terms"));
	const taxRateId = useLatest(selectedTaxRate?.id);
	/** Whether the seller still sees the sale for which the button was pressed. */
	const isHere = () =>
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
		const look = ({ forSearch }: { forSearch: boolean }) =>
			fetchBalanceAndPayments(
				client,
				{ workObjectType: INVOICE, workObjectId: invoiceId },
				forSearch,
			);
		const outcome = await resolveUnconfirmedCharge(invoiceId, look);
		if (outcome?.type === "unclear") throw new Refusal(formatMessage(chargingMessages.unconfirmed));
		if (outcome?.type === "found") return outcome.found.amount;
		if (paidAmount !== undefined) return paidAmount;
		const { amountDue, payments } = await look({ forSearch: true });
		const paid = payments.filter(isSuccessfulPayment);
		if (paid.length) return sumAmounts(paid.map(({ amount }) => amount));
		// Nothing is due and nothing was paid, so the invoice was deleted.
		if (amountDue <= 0) forgetInvoice(invoiceId);
		return undefined;
	};

	const forgetInvoice = (invoiceId: string) => {
		lastSale.remove(invoiceId);
		if (formData.current.placeholderInvoiceId === invoiceId) setFormData({ invoicedSale: "" });
	};

	/** An earlier sale that was paid after all is shown first; the current one stays open below. */
	const settleLastSale = async (sale: string): Promise<boolean> => {
		await saleCancellations.wait();
		const last = lastSale.read();
		if (!last) return true;
		const paidAmount = await findUnseenPayment(last);
		if (paidAmount === undefined) {
			const { placeholderInvoiceId, invoicedSale } = formData.current;
			if (placeholderInvoiceId === last.invoiceId && invoicedSale === sale) return true;
			// The amount has changed, or the sale is from before a restart of the app.
			cancelledSales.add(last.invoiceId);
			forgetInvoice(last.invoiceId);
			void giveUpSale(client);
			return true;
		}
		if (isHere()) showPaid(last, paidAmount, sale);
		// The seller has left the sale, so the payment is stored, to be shown after the next press.
		else if (lastSale.read()?.invoiceId === last.invoiceId) lastSale.write({ ...last, paidAmount });
		return false;
	};

	const showPaid = (paid: LastSale, paymentAmount: number, sale: string) => {
		const isOther = paid.sale !== sale;
		// The same services may have been sold to another client, so the seller is told that it is an earlier payment.
		const isFromBefore = !isOther && formData.current.placeholderInvoiceId !== paid.invoiceId;
		const outcome: ParamsOf<"PaymentOutcome"> = {
			paymentSuccessful: true,
			isOfflinePayment: false,
			paymentAmount,
			collectPaymentData: toPaidData(paid),
			isEarlierSale: isOther,
			isFromBefore,
		};
		if (!isOther) return finishPaymentFlow(PAYMENT_OUTCOME_ROUTE, outcome);
		// The same service again is a new sale.
		forgetInvoice(paid.invoiceId);
		open(PAYMENT_OUTCOME_ROUTE, outcome);
	};

	const findOrCreateInvoice = async (sale: string): Promise<LastSale> => {
		const { placeholderClientId, placeholderInvoiceId, invoicedSale } = formData.current;
		if (placeholderClientId && placeholderInvoiceId && invoicedSale === sale)
			return { clientId: placeholderClientId, invoiceId: placeholderInvoiceId, sale };
		const made = await makeInvoice({
			lineItems: formData.current.lineItems ?? [],
			tax: {
				taxCalculationMethod: TaxCalculationMethodType.EXCLUSIVE,
				taxRateId: selectedTaxRate?.id,
			},
		});
		const invoiced = { ...made, sale };
		lastSale.write(invoiced);
		setFormData({
			placeholderClientId: made.clientId,
			placeholderInvoiceId: made.invoiceId,
			invoicedSale: sale,
		});
		return invoiced;
	};

	const collect = async (isByTap: boolean, isLocationAnswered: boolean): Promise<void> => {
		if (!(await canTakePayments())) return;
		if (isByTap) {
			const problem = await findPhoneProblem(formatMessage, isLocationAnswered);
			if (problem) return setPhoneProblem(problem);
		}
		const sale = JSON.stringify([formData.current.lineItems, selectedTaxRate?.id]);
		if (!(await settleLastSale(sale)) || !isHere()) return;

		const made = await findOrCreateInvoice(sale);
		const data = await fetchCollectPaymentData({
			clientId: made.clientId,
			workObjectId: made.invoiceId,
			workObjectType: INVOICE,
		});
		if (!isHere()) return;
		const due = data.paymentAmount;
		if (due === undefined) throw new Error("The service doesn't say what is due");
		if (toCents(due) <= 0) showPaid(made, total, sale);
		else if (toCents(due) !== toCents(total)) onNewTotal(due);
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
