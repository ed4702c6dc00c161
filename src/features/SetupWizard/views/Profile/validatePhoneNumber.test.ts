import { createIntl } from "react-intl";
import { validatePhoneNumber } from "./validatePhoneNumber";

const { formatMessage } = createIntl({ locale: "en" });
const tooShort = "Must be at least 10 digits (numbers only)";

test.each([
	["(208) 555-0199", true],
	["442079460958", true],
	["", true],
	["55501", tooShort],
	["208.555.0199", tooShort],
	// Twelve characters, but not twelve digits.
	["+1 208 555 0199", tooShort],
	["2085550199123", "Cannot exceed 12 digits (numbers only)"],
])("the number %p", (number, expected) => {
	expect(validatePhoneNumber(number, formatMessage)).toBe(expected);
});
