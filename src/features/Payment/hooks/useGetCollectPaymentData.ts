import { NetworkStatus } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useGetTapToPayEnabled } from "@/hooks/useGetTapToPayEnabled";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { PAYMENT_OVERLAY_QUERY } from "../components/PaymentOverlay/usePaymentOverlayQuery";
import type { CollectPaymentData } from "../types";
import {
	isBankAccountPaymentMethod,
	isCreditCardPaymentMethod,
	PayableWorkObjectTypes,
} from "../utils";
import { useTapToPaySupport } from "./useTapToPaySupport";

interface PaidFor {
	workObjectId?: string;
	workObjectType: PayableWorkObjectTypes;
	clientId?: string;
	/** Asks nothing while the invoice or its client doesn't exist yet. */
	enableQuerySkip?: boolean;
}

/**
 * All that the screens of a payment need to know, asked for anew at each visit: somebody else may have paid.
 * The phone's own answer, whether it takes cards, joins later.
 */
export function useGetCollectPaymentData({
	workObjectId = "",
	workObjectType,
	clientId = "",
	enableQuerySkip = false,
}: PaidFor) {
	const { country } = useAccountContext().account;
	const { isTapToPayEnabled } = useGetTapToPayEnabled();
	const { isSupported } = useTapToPaySupport();
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	const { data, previousData, error, refetch, networkStatus } = useQuery(PAYMENT_OVERLAY_QUERY, {
		fetchPolicy: "no-cache",
		notifyOnNetworkStatusChange: true,
		skip: enableQuerySkip && !(workObjectId && clientId),
		variables: { workObjectId, isInvoice, isQuote: !isInvoice, clientId },
	});
	// What is known stays while it is asked again.
	const known = data ?? previousData;
	const { invoice, quote, client, paymentMethods } = known ?? {};
	const methods = paymentMethods?.nodes ?? [];
	const isBriskoPaymentsEnabled = known?.feature?.enabled === true;

	const collectPaymentData: CollectPaymentData = {
		paymentAmount:
			invoice?.amounts?.invoiceBalance ?? quote?.amounts?.outstandingDepositAmount ?? undefined,
		clientName: client?.name,
		clientId,
		clientBillingAddress: client?.billingAddress,
		clientEmail: client?.emails?.[0]?.address,
		workObjectId,
		workObjectType,
		workObjectNumber: invoice?.invoiceNumber ?? quote?.quoteNumber,
		workObjectSubject: invoice?.subject ?? quote?.title,
		isBriskoPaymentsEnabled,
		isCardReaderEnabled:
			countryCodes().get(country) === "US" && known?.accountFeatureFlag?.enabled === true,
		shouldShowTapToPay: isSupported && isBriskoPaymentsEnabled && isTapToPayEnabled,
		hasAcceptedTtpIosTos: known?.briskoPaymentsManagedAccount?.acceptedTtpIosTos === true,
		stripeKey: known?.briskoPaymentsDialogSettings?.stripeKey ?? undefined,
		vaultedCreditCards: methods.filter(isCreditCardPaymentMethod),
		vaultedBankAccounts: methods.filter(isBankAccountPaymentMethod),
		autoSendEmailReceipt: known?.autoSendEmailReceipt?.enabled === true,
	};
	return {
		collectPaymentData,
		loading: !known && networkStatus < NetworkStatus.ready,
		error: known ? undefined : error,
		refetch,
	};
}
