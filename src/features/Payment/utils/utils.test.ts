import { createIntl } from "react-intl";
import {
	determineMessage,
	getCheckPaymentMethodName,
	isOfflinePayment,
	mapClientAddressToStripe,
	SelectablePaymentMethods,
	showRefunds,
} from ".";

const { formatMessage } = createIntl({ locale: "en" });

it("recognises payments outside the system", () => {
	const methods = Object.values(SelectablePaymentMethods);
	expect(methods.filter(isOfflinePayment)).toHaveLength(13);
	expect(["card", "reader", "tap_to_pay", undefined].some(isOfflinePayment)).toBe(false);
	expect(determineMessage(formatMessage, "banktransfer")).toBe("Bank transfer");
	expect(determineMessage(formatMessage, "card")).toBe("Select");
	expect(["CA", "GB", "US", "NZ", undefined].map(getCheckPaymentMethodName)).toEqual([
		"cheque",
		"cheque",
		"check",
		"check",
		"check",
	]);
});

it.each([
	[undefined, {}],
	[{ street1: "1 Main St" }, {}],
	[
		{ city: "Calgary", country: "Canada" },
		{ city: "Calgary", country: "CA" },
	],
	[{ country: "United Kingdom" }, { country: "GB" }],
	[
		{ city: "Oz", country: "Nowhere" },
		{ city: "Oz", country: undefined },
	],
])("maps the address %j for the card processor", (address, expected) => {
	expect(mapClientAddressToStripe(address)).toEqual(expected);
});

it("lists refunds only under a settled payment of the system", () => {
	expect(showRefunds([{}], "REFUNDED")).toBe(true);
	expect(showRefunds([{}], "DISPUTED")).toBe(false);
	expect(showRefunds([{}], null)).toBe(false);
	expect(showRefunds([], "REFUNDED")).toBe(false);
});
