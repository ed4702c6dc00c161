/*
 * Works out which offline payment methods can be offered in a country and gives each one a value
 * and a translated label. The full list is filtered by the exclusions for the country, a flag may
 * add one more method, and the rest is mapped to options. The result is memoized, so the list
 * keeps its identity until the country, the flag or the formatter changes.
 */
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	determineMessage,
	getCheckPaymentMethodName,
	SelectablePaymentMethods as Methods,
} from "../../utils";

/**
 * This order is the order of the options, since filtering keeps it.
 */
const ALL_METHODS = [
	Methods.OFFLINE_ACH_BANK_PAYMENT,
	Methods.OFFLINE_BANK_TRANSFER,
	Methods.OFFLINE_CASH,
	Methods.OFFLINE_CHECK,
	Methods.OFFLINE_CREDIT_CARD,
	Methods.OFFLINE_CASH_APP,
	Methods.OFFLINE_E_TRANSFER,
	Methods.OFFLINE_PAYPAL,
	Methods.OFFLINE_VENMO,
	Methods.OFFLINE_ZELLE,
] as const;

/** Methods that are only used in the US. */
const AMERICAN_METHODS: readonly Methods[] = [
	Methods.OFFLINE_ACH_BANK_PAYMENT,
	Methods.OFFLINE_CASH_APP,
	Methods.OFFLINE_VENMO,
	Methods.OFFLINE_ZELLE,
];
/**
 * The lookup is exact, so "us" or an empty code falls back to EXCLUDED_ELSEWHERE. For CA, five of
 * the ten methods drop out, which leaves cash, check, credit card, e-transfer and PayPal.
 */
const EXCLUDED_BY_COUNTRY: Partial<Record<string, readonly Methods[]>> = {
	US: [Methods.OFFLINE_BANK_TRANSFER, Methods.OFFLINE_E_TRANSFER],
	CA: [...AMERICAN_METHODS, Methods.OFFLINE_BANK_TRANSFER],
};
const EXCLUDED_ELSEWHERE = [...AMERICAN_METHODS, Methods.OFFLINE_E_TRANSFER];

/** The payment methods outside the system in the account's country, given by its two-letter code. */
export function useOfflinePaymentMethods({ countryCode = "" }: { countryCode?: string }) {
	const { formatMessage } = useIntl();
	const hasOtherMethod = useFlags().flagEnabled(FLAGS.CollectPaymentsRefreshMobile);
	const offlinePaymentMethods = useMemo(() => {
		const excludedMethods = EXCLUDED_BY_COUNTRY[countryCode] ?? EXCLUDED_ELSEWHERE;
		const availableMethods: Methods[] = ALL_METHODS.filter(
			(method) => !excludedMethods.includes(method),
		);
		// The filter has returned a new array, so this push doesn't alter ALL_METHODS, and the
		// extra method comes last.
		if (hasOtherMethod) availableMethods.push(Methods.OFFLINE_OTHER);
		return availableMethods.map((method) => {
			const isCheck = method === Methods.OFFLINE_CHECK;
			// The value for a check depends on the country, and the label is looked up by that
			// value and not by OFFLINE_CHECK.
			const value = isCheck ? getCheckPaymentMethodName(countryCode) : method;
			return { value, label: determineMessage(formatMessage, value) };
		});
	}, [countryCode, hasOtherMethod, formatMessage]);
	return { offlinePaymentMethods };
}
