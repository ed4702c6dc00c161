const letters = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];
/** The tables name these too: groups of countries, and "unknown region". */
const NO_COUNTRIES = ["EU", "EZ", "UN", "ZZ", "QO", "XA", "XB"];

let codes: ReadonlyMap<string, string> | undefined;

/** The countries' two-letter codes by their English names, in the order of the names; from the phone's own tables. */
export function countryCodes(): ReadonlyMap<string, string> {
	if (codes) return codes;
	const names = new Intl.DisplayNames(["en"], { type: "region", fallback: "none" });
	const all = letters.flatMap((first) => letters.map((second) => first + second));
	const named = all.flatMap((code): [string, string][] => {
		const name = names.of(code);
		// Former codes have names too; each stands for its present one, as UK does for GB.
		const isPresent = Intl.getCanonicalLocales(`und-${code}`)[0] === `und-${code}`;
		return name && isPresent && !NO_COUNTRIES.includes(code) ? [[name, code]] : [];
	});
	codes = new Map(named.sort(([one], [other]) => (one < other ? -1 : 1)));
	return codes;
}
