import { isSupportedCountry, isValidPhoneNumber } from "libphonenumber-js/min";
import { useMemo } from "react";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { cleanPastedNumber } from "@/utils/format/cleanPastedNumber";
import { e164PhoneFormat, friendlyPhoneFormat } from "@/utils/format/phoneNumbers";

/** Parses and formats phone numbers for the account's country. */
export function useAccountPhoneFormat() {
	const { country } = useAccountContext().account;
	const countryCode = countryCodes().get(country ?? "") ?? "";
	const region = isSupportedCountry(countryCode) ? countryCode : "US";
	return useMemo(
		() => ({
			isValidNumber: (text: string) => isValidPhoneNumber(cleanPastedNumber(text), region),
			/** The format that the service expects, such as "+12085550147". */
			e164: (text: string) => e164PhoneFormat(cleanPastedNumber(text), region),
			/** The format for users. A number that can't be parsed stays as it is stored. */
			friendly(number: string) {
				try {
					return friendlyPhoneFormat(number, region);
				} catch {
					return number;
				}
			},
		}),
		[region],
	);
}
