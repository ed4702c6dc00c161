export interface PlaceDetails {
	address_components?: { long_name: string; types: string[] }[];
	geometry?: { location?: { lat: number; lng: number } };
	place_id?: string;
}

/** An address from the places provider. */
export interface ParsedPlace {
	street1: string;
	street2: string;
	city: string;
	province: string;
	postalCode: string;
	country: string;
	latitude?: number;
	longitude?: number;
	placeId?: string;
}

/** Always returns all six texts, if need be empty ones: otherwise the previous address's text would stay. */
export function parsePlaceSelection(details: PlaceDetails | null | undefined): ParsedPlace {
	const parts: Record<string, string | undefined> = {};
	for (const { long_name, types } of details?.address_components ?? [])
		for (const type of types) parts[type] = long_name;

	const isInUnitedKingdom = parts.country === "United Kingdom";
	const street1 = [parts.street_number, parts.route].filter(Boolean).join(" ").trim();
	const partOfStreet = parts.subpremise || parts.sublocality || "";
	const street2 = street1 ? partOfStreet : parts.neighborhood || partOfStreet;
	const locality = parts.locality || "";
	const location = details?.geometry?.location;
	return {
		street1,
		street2,
		city: isInUnitedKingdom ? parts.postal_town || locality : locality,
		province: isInUnitedKingdom ? "" : parts.administrative_area_level_1 || "",
		postalCode: parts.postal_code ?? "",
		country: parts.country ?? "",
		latitude: location?.lat,
		longitude: location?.lng,
		placeId: details?.place_id,
	};
}
