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

const toOption = (savedMethod: SavedMethod): PaymentMethodOption => ({
	paymentMethod: Methods.BPAY_CARD_AND_ACH_TRANSER,
	getLabel: () => `••••\u00a0${savedMethod.last4}`,
	uuid: savedMethod.uuid,
	defaultMethod: savedMethod.defaultMethod,
	...(isBankAccountPaymentMethod(savedMethod)
		? { bankName: savedMethod.bankName }
		: {
				brand: savedMethod.brand,
				expiryMonth: savedMethod.expiryMonth,
				expiryYear: savedMethod.expiryYear,
				isExpired: savedMethod.expired,
			}),
});

/** The name of taking cards with the phone itself, on this kind of phone. */
export function useGetTapToPayLabel(): string {
	const { formatMessage } = useIntl();
	const names = { ios: messages.tapToPayiPhoneLabel, android: messages.tapToPayAndroidLabel };
	return formatMessage(names[device.system()] ?? messages.tapToPayLabel);
}

/** The methods with which the client can pay through the app. */
export function useGetBriskoPaymentsList(data: CollectPaymentData): PaymentMethodOption[] {
	const { formatMessage } = useIntl();
	const tapToPayLabel = useGetTapToPayLabel();
	if (!data.isBriskoPaymentsEnabled) return [];
	const savedMethods: SavedMethod[] = [...data.vaultedBankAccounts, ...data.vaultedCreditCards];
	return [
		...(data.shouldShowTapToPay
			? [{ paymentMethod: Methods.BPAY_TAP_TO_PAY, getLabel: () => tapToPayLabel }]
			: []),
		...sortDefaultFirst(savedMethods)
			.filter(({ defaultMethod }, index) => index === 0 || !defaultMethod)
			.map(toOption),
		{
			paymentMethod: Methods.BPAY_CARD,
			icon: "payment",
			getLabel: () => formatMessage(messages.manualCardEntryLabel),
		},
		...(data.isCardReaderEnabled
			? [
					{
						paymentMethod: Methods.BPAY_READER,
						icon: "briskoCardReader" as const,
						getLabel: () => formatMessage(messages.cardReaderLabel),
					},
				]
			: []),
	];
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
