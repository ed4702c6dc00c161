import { countryCodes } from "@/intl/countryCodes";
import type { BillingAddress } from "../types";

/** The billing address in the card processor's format. Empty without a country. */
export function mapClientAddressToStripe(address: BillingAddress | null | undefined) {
	if (!address?.country) return {};
	return {
		line1: address.street1,
		line2: address.street2,
		city: address.city,
		country: countryCodes().get(address.country),
		state: address.province,
		postalCode: address.postalCode,
	};
}
