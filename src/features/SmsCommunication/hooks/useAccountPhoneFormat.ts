import { isSupportedCountry, isValidPhoneNumber } from "libphonenumber-js/min";
import { useMemo } from "react";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { cleanPastedNumber } from "@/utils/format/cleanPastedNumber";
import { e164PhoneFormat, friendlyPhoneFormat } from "@/utils/format/phoneNumbers";

/** Parses and formats phone numbers for the account's country. */
export function useAccountPhoneFormat() {
	const { country } = useAccountContext().account;
	const code = countryCodes().get(country ?? "") ?? "";
	const region = isSupportedCountry(code) ? code : "US";
	return useMemo(
		() => ({
			isValidNumber: (text: string) => isValidPhoneNumber(cleanPastedNumber(text), region),
			e164: (text: string) => e164PhoneFormat(cleanPastedNumber(text), region),
			/** A number that can't be parsed stays as it is stored. */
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
