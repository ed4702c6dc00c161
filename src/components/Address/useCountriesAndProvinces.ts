import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { getProvinces } from "./provinces";

/** All countries by their English names, as the service stores them. */
export const useCountries = (): readonly string[] => [...countryCodes().keys()];

export function useCountriesAndProvinces(country?: string) {
	const accountCountry = useAccountContext().account.country;
	const currentCountry = country || accountCountry;
	return {
		currentCountry,
		countries: useCountries(),
		provinces: getProvinces(currentCountry ?? undefined),
	};
}
