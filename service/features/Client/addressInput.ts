import type { Records } from "../../core/records";
import type { Fields } from "../../core/types";

/** An id that no other record has. */
export const createId = (db: Records): string => db.remove(db.create("Id", {})).id;

/** The fields that the request contains. Missing ones stay unchanged. */
export function pickFields(input: Fields, names: readonly string[]): Fields {
	const sentNames = names.filter((name) => name in input);
	return Object.fromEntries(sentNames.map((name) => [name, input[name]]));
}

const ADDRESS_FIELDS = ["street1", "street2", "city", "province", "postalCode", "country"];
/** A property's input also contains the parts of its address, which the record has in an object of its own. */
export const ADDRESS_INPUT_FIELDS = [...ADDRESS_FIELDS, "latitude", "longitude", "placeId"];

export const isSameAddress = (one?: Fields | null, other?: Fields | null): boolean =>
	ADDRESS_FIELDS.every((name) => (one?.[name] || "") === (other?.[name] || ""));

/** An address that wasn't picked from a list has no coordinates yet. */
export function coordinatesFrom({ latitude, longitude }: Fields): Fields | null {
	if (latitude == null || longitude == null) return null;
	return {
		latitude,
		longitude,
		latitudeString: String(latitude),
		longitudeString: String(longitude),
		point: `${latitude},${longitude}`,
	};
}

/** The stored address after a change by a form. */
export function addressFrom(
	db: Records,
	input: Fields,
	addressBefore: Fields | null | undefined,
): Fields {
	const address: Fields = { ...addressBefore };
	// Empty texts become null, as in the sample records.
	for (const [name, text] of Object.entries(pickFields(input, ADDRESS_FIELDS)))
		address[name] = text || null;
	address.id = addressBefore?.id ?? createId(db);
	address.street = [address.street1, address.street2].filter(Boolean).join(", ");
	const coordinates = coordinatesFrom(input);
	if (!coordinates && isSameAddress(address, addressBefore)) return address;
	return { ...address, geoStatus: coordinates ? "SUCCESS" : "PENDING", coordinates };
}
