const letters = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];
/** Codes that `Intl` names but that aren't countries: groups such as the EU, and "unknown region". */
const NO_COUNTRIES = ["EU", "EZ", "UN", "ZZ", "QO", "XA", "XB"];

let codes: ReadonlyMap<string, string> | undefined;

/** Two-letter country codes by English name, sorted by name. They come from the phone's `Intl` data. */
export function countryCodes(): ReadonlyMap<string, string> {
	if (codes) return codes;
	const names = new Intl.DisplayNames(["en"], { type: "region", fallback: "none" });
	const all = letters.flatMap((first) => letters.map((second) => first + second));
	const named = all.flatMap((code): [string, string][] => {
		const name = names.of(code);
		// Skips former codes, which have names too, such as UK for GB.
		const isPresent = Intl.getCanonicalLocales(`und-${code}`)[0] === `und-${code}`;
		return name && isPresent && !NO_COUNTRIES.includes(code) ? [[name, code]] : [];
	});
	codes = new Map(named.sort(([one], [other]) => (one < other ? -1 : 1)));
	return codes;
}
