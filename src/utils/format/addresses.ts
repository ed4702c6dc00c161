export interface PostalAddress {
	street1?: string | null;
	street2?: string | null;
	city?: string | null;
	province?: string | null;
	postalCode?: string | null;
}

const joinParts = (parts: (string | null | undefined)[], separator: string) =>
	parts.filter(Boolean).join(separator);

export function formattedAddressInArray(address?: PostalAddress | null) {
	const { street1, street2, city, province, postalCode } = address ?? {};
	return [
		street1,
		street2,
		joinParts([joinParts([city, province], ", "), postalCode], " "),
	] as const;
}

/** One line for each part that isn't empty. */
export const formattedAddress = (address?: PostalAddress | null): string =>
	joinParts([...formattedAddressInArray(address)], "\n");
