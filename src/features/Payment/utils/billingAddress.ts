interface ClientAddress {
	street1?: string | null;
	street2?: string | null;
	city?: string | null;
	province?: string | null;
	postalCode?: string | null;
	/** By its English name. */
	country?: string | null;
}

const letters = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];
let codes: Map<string, string> | undefined;

/** The two-letter codes by the countries' English names, from the phone's own tables. */
function countryCodes(): Map<string, string> {
	const names = new Intl.DisplayNames(["en"], { type: "region", fallback: "none" });
	const all = letters.flatMap((first) => letters.map((second) => first + second));
	// Former codes have names too; each stands for its present one, as UK does for GB.
	const present = all.filter(
		(code) => Intl.getCanonicalLocales(`und-${code}`)[0] === `und-${code}`,
	);
	return new Map(present.map((code) => [names.of(code) ?? "", code]));
}

/** The billing address as the card processor takes it; nothing without a country. */
export function mapClientAddressToStripe(address: ClientAddress | null | undefined) {
	if (!address?.country) return {};
	codes ??= countryCodes();
	return {
		line1: address.street1,
		line2: address.street2,
		city: address.city,
		country: codes.get(address.country),
		state: address.province,
		postalCode: address.postalCode,
	};
}
