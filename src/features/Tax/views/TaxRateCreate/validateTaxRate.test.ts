import type { IntlShape } from "react-intl";
import { validateTaxRate } from "./validateTaxRate";

const formatMessage = ((message: { defaultMessage: string }) =>
	message.defaultMessage) as IntlShape["formatMessage"];

it.each([
	["", "Enter a number greater than or equal to zero"],
	[-1, "Enter a number greater than or equal to zero"],
	["abc", "Enter a number greater than or equal to zero"],
	[0, true],
	[7.1234, true],
	[7.12345, "Max of 4 decimal places"],
	[0.0000001, "Max of 4 decimal places"],
	[100.12345, "Max of 4 decimal places"],
	[99.9999, true],
	[100, "Enter a number less than one hundred"],
])("a rate of %p: %s", (rate, result) => {
	expect(validateTaxRate(rate, formatMessage)).toBe(result);
});
