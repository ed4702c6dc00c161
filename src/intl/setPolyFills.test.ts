/*
 * Checks that the polyfills restore the deleted parts of `Intl`, and that formatting several texts
 * reuses one resolved locale. The tests share `Intl` and the module's memory of loaded languages,
 * so their order matters: the first one triggers the installation, and the second one's call finds
 * English already loaded.
 */
import { createIntl } from "react-intl";
import { countryCodes } from "./countryCodes";
import { countryName, registerLocale, setPolyFills } from "./index";

/** Parts of `Intl` that many phones' JavaScript engines lack. */
const LACKING = [
	"PluralRules",
	"RelativeTimeFormat",
	"DisplayNames",
	"ListFormat",
	"Locale",
] as const;

test("a phone without language data speaks both languages, also if only Spanish is asked for", () => {
	// Must come before `setPolyFills`, which looks for missing parts just once, while no language
	// is loaded yet.
	for (const name of LACKING) delete (Intl as Partial<typeof Intl>)[name];
	setPolyFills("es");

	expect(countryCodes().get("United States")).toBe("US");
	expect(new Intl.PluralRules("es").select(1)).toBe("one");
	expect(new Intl.PluralRules("en").select(2)).toBe("other");
	expect(new Intl.RelativeTimeFormat("es").format(-2, "day")).toBe("hace 2 días");
	expect(new Intl.ListFormat("en").format(["a", "b", "c"])).toBe("a, b, and c");
	expect(new Intl.NumberFormat("es").formatToParts(1337.5).map(({ type }) => type)).toContain(
		"decimal",
	);

	registerLocale("es");
	expect(countryName("DE")).toBe("Alemania");
	// Any code but "es" means English, and the change of language drops the cached Spanish names.
	registerLocale("fr");
	expect(countryName("DE")).toBe("Germany");
});

test("texts resolve their locale only once, which takes milliseconds on Android", () => {
	setPolyFills("en");
	const { formatMessage } = createIntl({ locale: "en" });
	const look = jest.spyOn(Intl.NumberFormat, "supportedLocalesOf");
	const texts = ["Clients", "{count} jobs", "Home"].map((defaultMessage) =>
		formatMessage({ id: defaultMessage, defaultMessage }, { count: 2 }),
	);
	expect(texts).toEqual(["Clients", "2 jobs", "Home"]);
	expect(look.mock.calls.length).toBeLessThan(2);
	look.mockRestore();
});
