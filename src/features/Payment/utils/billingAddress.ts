import { countryCodes } from "@/intl/countryCodes";

interface ClientAddress {
	street1?: string | null;
	street2?: string | null;
	city?: string | null;
	province?: string | null;
	postalCode?: string | null;
	/** The country's English name. */
	country?: string | null;
}

/** The billing address in the card processor's format. Empty without a country. */
export function mapClientAddressToStripe(address: ClientAddress | null | undefined) {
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
