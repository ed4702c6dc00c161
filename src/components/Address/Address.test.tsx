import { parsePlaceSelection } from "./parsePlaceSelection";
import { getPostalCodeLabel, getProvinceLabel, getProvinces } from "./provinces";

const place = (parts: Record<string, string>) =>
	parsePlaceSelection({
		address_components: Object.entries(parts).map(([type, long_name]) => ({
			long_name,
			types: [type],
		})),
	});

test.each([
	[
		{ street_number: "812", route: "8th Street" },
		{ street1: "812 8th Street", street2: "" },
	],
	[{ route: "8th Street" }, { street1: "8th Street" }],
	[
		{ neighborhood: "North End", subpremise: "4" },
		{ street1: "", street2: "North End" },
	],
	[{ route: "A", subpremise: "4", sublocality: "B", neighborhood: "C" }, { street2: "4" }],
	[
		{ country: "United Kingdom", postal_town: "Guildford", locality: "Onslow" },
		{ city: "Guildford", province: "" },
	],
	[
		{ country: "United Kingdom", locality: "Onslow", administrative_area_level_1: "England" },
		{ city: "Onslow", province: "" },
	],
	[
		{ country: "United States", administrative_area_level_1: "Idaho", postal_code: "83702" },
		{ province: "Idaho", postalCode: "83702", city: "" },
	],
])("the place %j", (parts, expected) => {
	expect(place(parts)).toMatchObject(expected);
});

test.each([
	["Canada", "Postal code", "Province", 13],
	["United States", "Zip code", "State", 51],
	["Australia", "Postcode", "State", 0],
	["United Kingdom", "Postcode", "County", 0],
	["New Zealand", "Postcode", "Region", 0],
	["Ireland", "Eircode", "County", 0],
	["France", "Postal code", "Province", 0],
	["", "Postal code", "Province", 0],
])("in %p: %s, %s", (country, postalCode, province, choices) => {
	expect(getPostalCodeLabel(country).defaultMessage).toBe(postalCode);
	expect(getProvinceLabel(country).defaultMessage).toBe(province);
	expect(getProvinces(country)).toHaveLength(choices);
});
