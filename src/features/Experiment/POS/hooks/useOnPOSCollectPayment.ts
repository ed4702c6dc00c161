import { useApolloClient } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useIntl } from "react-intl";
import { useSetUpContext, useSetUpRefreshContext } from "@/features/BriskoPayments/forScreens";
import { PayableWorkObjectTypes } from "@/features/Payment";
import {
	type CollectPaymentData,
	chargingMessages,
	findPhoneProblem,
	lookAt,
	type PhoneProblem,
	settleEarlier,
	useFetchCollectPaymentData,
	usePaymentFlow,
} from "@/features/Payment/forScreens";
import { TaxCalculationMethodType } from "@/graphql/enums";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { commonMessages } from "@/intl";
import { open, PAYMENT_OUTCOME_ROUTE, type ParamsOf } from "@/navigation/routes";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { toCents } from "@/utils/format";
import { recordError } from "@/utils/logging";
import { isNetworkFailure, showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { type LastSale, lastSale } from "../utils/lastSale";
import { type ChosenTaxRate, usePOSCheckoutWizard } from "../views/POSCheckout/wizard";
import { usePlaceholderDataMutation } from "./usePlaceholderDataMutation";
import { usePOSPaymentNavigation } from "./usePOSPaymentNavigation";

const INVOICE = PayableWorkObjectTypes.INVOICE;

/** Refused in words that people can read. */
class Refusal extends Error {}

/** What the last screen needs to know of a sale that was paid before anybody looked. */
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
	/** What the screen shows: nothing else is ever charged. */
	total: number;
	/** Hears that something else is due than what the screen shows. */
	onNewTotal: (total: number) => void;
}

/**
 * Goes from the sale to its payment. A sale has one invoice for as long as it stays the same, and before
 * there is another one, the charge of the last sale is settled: nobody pays twice.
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
	const { createPlaceholderData } = usePlaceholderDataMutation();
	const fetchCollectPaymentData = useFetchCollectPaymentData();
	const { endPaid } = usePaymentFlow();
	const [phoneProblem, setPhoneProblem] = useState<PhoneProblem>();
	const { navigateToPOSPayment, isPilot } = usePOSPaymentNavigation(() => setPhoneProblem("terms"));
	const taxRateId = useLatest(selectedTaxRate?.id);
	/** The seller still sees the sale that he pressed the button for. */
	const isHere = () =>
		isMounted() && navigation.isFocused() && taxRateId.current === selectedTaxRate?.id;

	/** On a bad line the screen stands before the service has said whether the business takes cards. */
	const canTakePayments = async (): Promise<boolean> => {
		const isKnown = setUpStatus.current.hostedOnboardingCompleted !== undefined;
		const status = isKnown ? setUpStatus.current : await refetchOnce();
		if (!status) throw new Error("The service doesn't say whether payments are set up");
		return Boolean(status.hostedOnboardingCompleted && status.bankAccountConnected);
	};

	/** An earlier sale that was paid after all is shown first; the one at hand stays open under it. */
	const settleLastSale = async (sale: string): Promise<boolean> => {
		const last = lastSale.read();
		if (!last) return true;
		const workObject = { workObjectType: INVOICE, workObjectId: last.invoiceId };
		const outcome = await settleEarlier(last.invoiceId, ({ forSearch }) =>
			lookAt(client, workObject, forSearch),
		);
		if (outcome?.type === "unclear") throw new Refusal(formatMessage(chargingMessages.unconfirmed));
		const paidAmount = outcome?.type === "found" ? outcome.found.amount : last.paidAmount;
		if (paidAmount === undefined) return true;
		if (isHere()) showPaid(last, paidAmount, sale);
		// Its note is gone: the next press has to hear of it from here.
		else if (lastSale.read()?.invoiceId === last.invoiceId) lastSale.write({ ...last, paidAmount });
		return false;
	};

	const showPaid = (paid: LastSale, paymentAmount: number, sale: string) => {
		const isOther = paid.sale !== sale;
		// It may as well have been the same service for somebody else: the seller has to hear of it.
		const isFromBefore = !isOther && formData.current.placeholderInvoiceId !== paid.invoiceId;
		const outcome: ParamsOf<"PaymentOutcome"> = {
			paymentSuccessful: true,
			isOfflinePayment: false,
			paymentAmount,
			collectPaymentData: toPaidData(paid),
			isEarlierSale: isOther,
			isFromBefore,
		};
		lastSale.forget();
		// The same service again is a new sale.
		if (isOther) setFormData({ invoicedSale: "" });
		if (isOther) open(PAYMENT_OUTCOME_ROUTE, outcome);
		else endPaid(PAYMENT_OUTCOME_ROUTE, outcome);
	};

	const findOrCreateInvoice = async (sale: string): Promise<LastSale> => {
		const { placeholderClientId, placeholderInvoiceId, invoicedSale } = formData.current;
		if (placeholderClientId && placeholderInvoiceId && invoicedSale === sale)
			return { clientId: placeholderClientId, invoiceId: placeholderInvoiceId, sale };
		const { data } = await createPlaceholderData({
			lineItems: formData.current.lineItems ?? [],
			tax: {
				taxCalculationMethod: TaxCalculationMethodType.EXCLUSIVE,
				taxRateId: selectedTaxRate?.id,
			},
		});
		const { client: payer, invoice, userErrors } = data?.createPlaceholderClientInvoice ?? {};
		if (userErrors?.[0]) throw new Refusal(userErrors[0].message);
		if (!payer || !invoice) throw new Error("The service has made no invoice");
		const made = { clientId: payer.id, invoiceId: invoice.id, sale };
		lastSale.write(made);
		setFormData({
			placeholderClientId: payer.id,
			placeholderInvoiceId: invoice.id,
			invoicedSale: sale,
		});
		return made;
	};

	const collect = async (isLocationAnswered: boolean): Promise<void> => {
		if (!(await canTakePayments())) return;
		if (isPilot) {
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
		else navigateToPOSPayment({ ...data, isClientNew: true });
	};

	const [onCollectPayment, loading] = useOneAtATime(async (isLocationAnswered?: boolean) => {
		setFormError();
		if (!isOnline.current) return showUnavailableNetworkAlert(formatMessage);
		try {
			await collect(isLocationAnswered ?? false);
		} catch (error) {
			const isRefusal = error instanceof Refusal;
			if (!isRefusal && !isNetworkFailure(error)) recordError(error);
			setFormError({
				title: "Error",
				message: isRefusal ? error.message : formatMessage(commonMessages.defaultError),
			});
		}
	});
	return {
		onCollectPayment,
		loading,
		phoneProblem,
		forgetPhoneProblem: () => setPhoneProblem(undefined),
	};
}
