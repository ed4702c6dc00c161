import { renderHook } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import type { CollectPaymentData } from "../types";
import { useGetBriskoPaymentsList } from "./usePaymentMethodOptions";

const saved = (__typename: string, last4: string, defaultMethod: boolean) => ({
	__typename,
	last4,
	defaultMethod,
});

test("lists only one default method, which comes first, and bank accounts before cards", () => {
	const data = {
		isBriskoPaymentsEnabled: true,
		vaultedBankAccounts: [
			saved("BankAccountPaymentMethod", "1111", false),
			saved("BankAccountPaymentMethod", "2222", true),
		],
		vaultedCreditCards: [
			saved("CreditCardPaymentMethod", "3333", true),
			saved("CreditCardPaymentMethod", "4444", false),
		],
	} as unknown as CollectPaymentData;
	const { result } = renderHook(() => useGetBriskoPaymentsList(data), {
		wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider>,
	});
	expect(result.current.map(({ getLabel }) => getLabel().slice(-4))).toEqual([
		"2222",
		"1111",
		"4444",
		"ails",
	]);
});
