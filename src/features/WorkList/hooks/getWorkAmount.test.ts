import { createIntl } from "react-intl";
import { getWorkAmount } from "./getWorkAmount";

const { formatMessage } = createIntl({ locale: "en", onError: () => undefined });

test.each([
	[2040, undefined, "$2k"],
	[2040, 2040, "$2k"],
	[2040, 0, "$2k"],
	[2040, 2010, "$2,010 left of $2,040"],
	[245.92, 0.42, "$0.42 left of $245.92"],
	[250, 0.5, "$0.50 left of $250.00"],
])("of an invoice over %d, %d are open", (amount, balance, text) => {
	expect(getWorkAmount({ amount, balance, currencySymbol: "$", formatMessage })).toBe(text);
});
