import type { IntlShape } from "react-intl";
import { commonMessages } from "@/intl";

export const MAX_PHONE_LENGTH = 12;
const MIN_PHONE_LENGTH = 10;

/** True for a valid number, else the error message. */
export function validatePhoneNumber(
	phoneNumber: string,
	formatMessage: IntlShape["formatMessage"],
): true | string {
	const digits = phoneNumber.replace(/[() -]/g, "");
	if (digits.length > MAX_PHONE_LENGTH) {
		return formatMessage(commonMessages.phoneNumberMaxLength, { maxLength: MAX_PHONE_LENGTH });
	}
	const hasOnlyDigits = /^\d*$/.test(digits);
	const isTooShort = digits.length > 0 && digits.length < MIN_PHONE_LENGTH;
	if (!hasOnlyDigits || isTooShort) {
		return formatMessage(commonMessages.phoneNumberRequired, { requiredLength: MIN_PHONE_LENGTH });
	}
	return true;
}
