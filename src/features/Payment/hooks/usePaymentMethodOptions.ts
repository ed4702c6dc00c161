import { useIntl } from "react-intl";
import { countryCodes } from "@/intl/countryCodes";
import { device } from "@/platform/device";
import { useAccountContext } from "@/providers/Account";
import type { CollectPaymentData, PaymentMethodOption } from "../types";
import {
	type BankAccountPaymentMethod,
	type CreditCardPaymentMethod,
	getCheckPaymentMethodName,
	isBankAccountPaymentMethod,
	SelectablePaymentMethods as Methods,
	sortDefaultFirst,
} from "../utils";
import { optionMessages as messages } from "./messages";

type SavedMethod = CreditCardPaymentMethod | BankAccountPaymentMethod;

function toOption(savedMethod: SavedMethod): PaymentMethodOption {
	const option: PaymentMethodOption = {
		paymentMethod: Methods.BPAY_CARD_AND_ACH_TRANSER,
		getLabel: () => `••••\u00a0${savedMethod.last4}`,
		uuid: savedMethod.uuid,
		defaultMethod: savedMethod.defaultMethod,
	};
	if (isBankAccountPaymentMethod(savedMethod)) return { ...option, bankName: savedMethod.bankName };
	return {
		...option,
		brand: savedMethod.brand,
		expiryMonth: savedMethod.expiryMonth,
		expiryYear: savedMethod.expiryYear,
		isExpired: savedMethod.expired,
	};
}

/** The name of taking cards with the phone itself, on this kind of phone. */
export function useGetTapToPayLabel(): string {
	const { formatMessage } = useIntl();
	const labels = { ios: messages.tapToPayiPhoneLabel, android: messages.tapToPayAndroidLabel };
	return formatMessage(labels[device.system()] ?? messages.tapToPayLabel);
}

/** The methods with which the client can pay through the app. */
export function useGetBriskoPaymentsList(data: CollectPaymentData): PaymentMethodOption[] {
	const { formatMessage } = useIntl();
	const tapToPayLabel = useGetTapToPayLabel();
	if (!data.isBriskoPaymentsEnabled) return [];
	const options: PaymentMethodOption[] = [];
	if (data.shouldShowTapToPay)
		options.push({ paymentMethod: Methods.BPAY_TAP_TO_PAY, getLabel: () => tapToPayLabel });

	const savedMethods = sortDefaultFirst<SavedMethod>([
		...data.vaultedBankAccounts,
		...data.vaultedCreditCards,
	]);
	// An account and a card may both be the default. Only the first one is listed.
	const listedMethods = savedMethods.filter(
		({ defaultMethod }, index) => index === 0 || !defaultMethod,
	);
	options.push(...listedMethods.map(toOption));

	options.push({
		paymentMethod: Methods.BPAY_CARD,
		icon: "payment",
		getLabel: () => formatMessage(messages.manualCardEntryLabel),
	});
	if (data.isCardReaderEnabled)
		options.push({
			paymentMethod: Methods.BPAY_READER,
			icon: "briskoCardReader",
			getLabel: () => formatMessage(messages.cardReaderLabel),
		});
	return options;
}

/** The payment methods outside the system. */
export function useGetOfflinePaymentsList(): PaymentMethodOption[] {
	const { formatMessage } = useIntl();
	const { country } = useAccountContext().account;
	const check = getCheckPaymentMethodName(countryCodes().get(country));
	const checkLabel = check === Methods.OFFLINE_CHEQUE ? messages.chequeLabel : messages.checkLabel;
	return [
		{
			paymentMethod: Methods.OFFLINE_CASH,
			icon: "cash",
			getLabel: () => formatMessage(messages.cashLabel),
		},
		{ paymentMethod: check, icon: "cheque", getLabel: () => formatMessage(checkLabel) },
		{
			paymentMethod: Methods.OFFLINE_OTHER,
			icon: "compose",
			getLabel: () => formatMessage(messages.otherPaymentRecordLabel),
		},
	];
}
