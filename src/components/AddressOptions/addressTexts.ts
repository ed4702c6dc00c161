import type { PostalAddress } from "@/utils/format";

export interface Address extends PostalAddress {
	country?: string | null;
	/** "MANUAL_OVERRIDE" if a user has placed the point. */
	geoStatus?: string | null;
	coordinates?: { point?: string | null } | null;
}

/** The text for the clipboard. */
export const buildClipboardText = ({
	street1,
	street2,
	city,
	province,
	country,
}: Address): string => [street1, street2, city, province, country].filter(Boolean).join(", ");

/** The text for a map app's search. */
export const buildDestinationText = (address: Address): string => {
	const { street1, street2, city, province, postalCode, country } = address;
	return [street1, street2, city, province, postalCode, country].filter(Boolean).join(",");
};
