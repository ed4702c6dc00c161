import type { PostalAddress } from "@/utils/format";

export interface Address extends PostalAddress {
	country?: string | null;
	/** "MANUAL_OVERRIDE" when somebody has placed the point by hand. */
	geoStatus?: string | null;
	coordinates?: { point?: string | null } | null;
}

/** For the clipboard. */
export const copyText = ({ street1, street2, city, province, country }: Address): string =>
	[street1, street2, city, province, country].filter(Boolean).join(", ");

/** For a map app's search. */
export const destinationText = (address: Address): string => {
	const { street1, street2, city, province, postalCode, country } = address;
	return [street1, street2, city, province, postalCode, country].filter(Boolean).join(",");
};
