const LETTERS = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];
/** Codes that `Intl` names but that aren't countries: groups such as the EU, and "unknown region". */
const NOT_COUNTRIES = ["EU", "EZ", "UN", "ZZ", "QO", "XA", "XB"];

let codesByName: ReadonlyMap<string, string> | undefined;

/** Two-letter country codes by English name, sorted by name. They come from the phone's `Intl` data. */
export function countryCodes(): ReadonlyMap<string, string> {
	codesByName ??= findCountryCodes();
	return codesByName;
}

function findCountryCodes(): ReadonlyMap<string, string> {
	const englishNames = new Intl.DisplayNames(["en"], { type: "region", fallback: "none" });
	const possibleCodes = LETTERS.flatMap((first) => LETTERS.map((second) => first + second));
	const countries: { name: string; code: string }[] = [];
	for (const code of possibleCodes) {
		const name = englishNames.of(code);
		// Former codes have names too, such as UK for GB.
		const isCurrentCode = Intl.getCanonicalLocales(`und-${code}`)[0] === `und-${code}`;
		if (name && isCurrentCode && !NOT_COUNTRIES.includes(code)) countries.push({ name, code });
	}
	countries.sort((one, other) => (one.name < other.name ? -1 : 1));
	return new Map(countries.map(({ name, code }) => [name, code]));
}
