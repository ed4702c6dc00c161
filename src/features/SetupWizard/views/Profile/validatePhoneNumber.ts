import type { IntlShape, MessageDescriptor } from "react-intl";
import { commonMessages } from "@/intl";

export const MAX_PHONE_LENGTH = 12;
const REQUIRED_LENGTH = 10;

const tooLong: MessageDescriptor = commonMessages.phoneNumberMaxLength;
const tooShort: MessageDescriptor = commonMessages.phoneNumberRequired;

/** True for a valid number, else the error message. */
export function validatePhoneNumber(
	value: string,
	formatMessage: IntlShape["formatMessage"],
): true | string {
	const digits = value.replace(/[() -]/g, "");
	if (digits.length > MAX_PHONE_LENGTH) {
		return formatMessage(tooLong, { maxLength: MAX_PHONE_LENGTH });
	}
	if (digits && !/^\d{10,}$/.test(digits)) {
		return formatMessage(tooShort, { requiredLength: REQUIRED_LENGTH });
	}
	return true;
}
