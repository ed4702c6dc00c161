import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useIntl } from "react-intl";
import { useSetUpContext, useSetUpRefreshContext } from "@/features/BriskoPayments/forScreens";
import { PayableWorkObjectTypes } from "@/features/Payment";
import {
	chargingMessages,
	findPhoneProblem,
	type PhoneProblem,
	useFetchCollectPaymentData,
} from "@/features/Payment/forScreens";
import { TaxCalculationMethodType } from "@/graphql/enums";
import { hasServiceResponded, isRefusal } from "@/graphql/submit";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { commonMessages } from "@/intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { toCents } from "@/utils/format";
import { type LastSale, lastSale } from "@/utils/lastSale";
import { recordError } from "@/utils/logging";
import { showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { type ChosenTaxRate, usePOSCheckoutWizard } from "../views/POSCheckout/wizard";
import { useCreateSaleInvoice } from "./useCreateSaleInvoice";
import { useLastSale } from "./useLastSale";
import { usePOSPaymentNavigation } from "./usePOSPaymentNavigation";

interface SaleToCollect {
	selectedTaxRate?: ChosenTaxRate;
	/** The total on the screen: nothing else is ever charged. */
	total: number;
	/** Called if another amount is due than the screen shows. */
	onNewTotal: (total: number) => void;
}

interface CollectOptions {
	/** Takes the card with this phone. Otherwise the seller chooses a payment method next. */
	isByTap: boolean;
	/** The user has just come from the overlay about the location permission. */
	isLocationAnswered?: boolean;
}

/**
 * Goes from the sale to its payment. An unchanged sale keeps its invoice. Before another invoice is created, the app finds
 * out whether the last sale was paid, so that no client pays twice.
 */
export function useOnPOSCollectPayment({ selectedTaxRate, total, onNewTotal }: SaleToCollect) {
	const navigation = useNavigation();
	const isMounted = useIsMounted();
	const { formatMessage } = useIntl();
	const isOnlineRef = useLatest(useIsDeviceOnline());
	const setUpStatusRef = useLatest(useSetUpContext());
	const { refetchOnce } = useSetUpRefreshContext();
	const { formData, setFormData, setFormError } = usePOSCheckoutWizard();
	const createSaleInvoice = useCreateSaleInvoice();
	const { settleLastSale, showPaidSale } = useLastSale();
	const fetchCollectPaymentData = useFetchCollectPaymentData();
	const [phoneProblem, setPhoneProblem] = useState<PhoneProblem>();
	const { navigateToPOSPayment } = usePOSPaymentNavigation({
		onTermsMissing: () => setPhoneProblem("terms"),
	});
	const latestTaxRateIdRef = useLatest(selectedTaxRate?.id);
	/** Whether the seller still sees the sale for which the button was pressed. */
	const isSaleVisible = () =>
		isMounted() && navigation.isFocused() && latestTaxRateIdRef.current === selectedTaxRate?.id;

	/** On a slow connection the screen shows before it is known whether the business takes cards. */
	const fetchSetUpStatus = async () => {
		const isLoaded = setUpStatusRef.current.hostedOnboardingCompleted !== undefined;
		return isLoaded ? setUpStatusRef.current : refetchOnce();
	};

	const canTakePayments = async (): Promise<boolean> => {
		const setUpStatus = await fetchSetUpStatus();
		if (!setUpStatus) throw new Error("The service doesn't say whether payments are set up");
		return Boolean(setUpStatus.hostedOnboardingCompleted && setUpStatus.bankAccountConnected);
	};

	const findOrCreateInvoice = async (saleKey: string): Promise<LastSale> => {
		const { placeholderClientId, placeholderInvoiceId, invoicedSaleKey } = formData.current;
		if (placeholderClientId && placeholderInvoiceId && invoicedSaleKey === saleKey)
			return { clientId: placeholderClientId, invoiceId: placeholderInvoiceId, sale: saleKey };
		const { clientId, invoiceId } = await createSaleInvoice({
			lineItems: formData.current.lineItems ?? [],
			tax: {
				taxCalculationMethod: TaxCalculationMethodType.EXCLUSIVE,
				taxRateId: selectedTaxRate?.id,
			},
		});
		const invoicedSale = { clientId, invoiceId, sale: saleKey };
		lastSale.write(invoicedSale);
		setFormData({
			placeholderClientId: clientId,
			placeholderInvoiceId: invoiceId,
			invoicedSaleKey: saleKey,
		});
		return invoicedSale;
	};

	const showError = (message: string) => setFormError({ title: "Error", message });

	const collect = async ({ isByTap, isLocationAnswered }: CollectOptions): Promise<void> => {
		if (!(await canTakePayments())) return;
		if (isByTap) {
			const newPhoneProblem = await findPhoneProblem(formatMessage, isLocationAnswered);
			if (newPhoneProblem) return setPhoneProblem(newPhoneProblem);
		}

		const saleKey = JSON.stringify([formData.current.lineItems, selectedTaxRate?.id]);
		const lastSaleState = await settleLastSale(saleKey, isSaleVisible);
		if (lastSaleState === "unconfirmed")
			return showError(formatMessage(chargingMessages.unconfirmed));
		if (lastSaleState === "paid" || !isSaleVisible()) return;

		const invoicedSale = await findOrCreateInvoice(saleKey);
		const collectPaymentData = await fetchCollectPaymentData({
			clientId: invoicedSale.clientId,
			workObjectId: invoicedSale.invoiceId,
			workObjectType: PayableWorkObjectTypes.INVOICE,
		});
		if (!isSaleVisible()) return;
		const amountDue = collectPaymentData.paymentAmount;
		if (amountDue === undefined) throw new Error("The service doesn't say what is due");
		if (toCents(amountDue) <= 0) showPaidSale(invoicedSale, total, saleKey);
		else if (toCents(amountDue) !== toCents(total)) onNewTotal(amountDue);
		else navigateToPOSPayment(collectPaymentData, { isByTap });
	};

	/** Every error happens before the charge, so without a response the seller reads that nothing was charged. */
	const getErrorMessage = (error: unknown): string => {
		const [refusalReason] = isRefusal(error) ? Object.values(error.userErrors) : [];
		if (refusalReason) return refusalReason;
		if (!hasServiceResponded(error)) return formatMessage(chargingMessages.notSent);
		recordError(error);
		return formatMessage(commonMessages.defaultError);
	};

	const [onCollectPayment, loading] = useOneAtATime(async (options: CollectOptions) => {
		setFormError();
		if (!isOnlineRef.current) return showUnavailableNetworkAlert(formatMessage);
		try {
			await collect(options);
		} catch (error) {
			showError(getErrorMessage(error));
		}
	});
	return {
		onCollectPayment,
		loading,
		phoneProblem,
		forgetPhoneProblem: () => setPhoneProblem(undefined),
	};
}
