/*
 * Checks the rules behind the overlay without rendering it: the validity of a typed amount, the
 * offline payment methods by country and the warning about a card's expiry.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { IntlProvider } from "react-intl";
import { isCardExpiringSoon } from "./buildBriskoPaymentsPaymentMethod";
import { inputAmountValidator } from "./inputAmountValidator";
import { useOfflinePaymentMethods } from "./useOfflinePaymentMethods";

// Length is checked before the total: "1234567.89" has 10 characters, so it counts as too long
// although it also exceeds 100.
it.each([
	["", 100, "validInput"],
	["0", 100, "negativeNumberError"],
	[-5, 100, "negativeNumberError"],
	[Number.NaN, 100, "invalidCharacters"],
	[123456.78, 1e9, "validInput"],
	[1234567.89, 1e9, "maxLengthError"],
	["1234567.89", 100, "maxLengthError"],
	[150, 100, "higherThanTotalError"],
	[100, 100, "validInput"],
])("an amount of %s of %d: %s", (amount, total, validity) => {
	expect(inputAmountValidator(amount, total)).toBe(validity);
});

it.each([
	["US", "achbankpayment cash check creditcard cashapp paypal venmo zelle"],
	["CA", "cash cheque creditcard etransfer paypal"],
	["GB", "banktransfer cash cheque creditcard paypal"],
	["FR", "banktransfer cash check creditcard paypal"],
	[undefined, "banktransfer cash check creditcard paypal"],
])("the methods outside the system in %s", (countryCode, methods) => {
	const wrapper = ({ children }: { children: ReactNode }) => (
		<IntlProvider locale="en">{children}</IntlProvider>
	);
	const { result } = renderHook(() => useOfflinePaymentMethods({ countryCode }), { wrapper });
	// Joining the values makes their order count, too.
	expect(result.current.offlinePaymentMethods.map(({ value }) => value).join(" ")).toBe(methods);
});

it("warns of a card that ends this month", () => {
	const march = new Date(2026, 2, 15);
	// Month 3 gives 1 April, since Date counts months from 0. That is 1 month after March, below
	// the limit of 2; month 4 gives 2.
	expect(isCardExpiringSoon(3, 26, march)).toBe(true);
	expect(isCardExpiringSoon(4, 26, march)).toBe(false);
	// Month 12 rolls over to 1 January 2027, again 1 month away.
	expect(isCardExpiringSoon(12, 26, new Date(2026, 11, 31))).toBe(true);
});
