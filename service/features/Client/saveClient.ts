import { mergeCustomFields } from "../../core/customFields";
import { UserError } from "../../core/errors";
import type { Records } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { formattedPhoneNumber, normalisedPhoneNumber } from "../SmsCommunication/phoneNumbers";

/** An id that no other record has. */
const nextId = (db: Records) => db.remove(db.create("Id", {})).id;

/** The fields that the request contains. Missing ones stay unchanged. */
const sent = (fields: Fields, keys: readonly string[]) =>
	Object.fromEntries(keys.filter((key) => key in fields).map((key) => [key, fields[key]]));

const ADDRESS = ["street1", "street2", "city", "province", "postalCode", "country"];
const PLACE = ["latitude", "longitude"];
/** A property's input also contains the parts of its address, which the record has in an object of its own. */
const ADDRESS_INPUT = [...ADDRESS, ...PLACE, "placeId"];

/** An address that wasn't picked from a list has no coordinates yet. */
function addressFrom(db: Records, input: Fields, before: Fields | undefined): Fields {
	// Empty texts become null, as in the sample records.
	const parts = Object.entries(sent(input, ADDRESS)).map(([part, text]) => [part, text || null]);
	const address: Fields = {
		...before,
		...Object.fromEntries(parts),
		id: before?.id ?? nextId(db),
	};
	const hasMoved = ADDRESS.some((part) => (address[part] || "") !== (before?.[part] || ""));
	const [latitude, longitude] = PLACE.map((key) => input[key]);
	const isPicked = latitude != null && longitude != null;
	return {
		...address,
		street: [address.street1, address.street2].filter(Boolean).join(", "),
		...((hasMoved || isPicked) && {
			geoStatus: isPicked ? "SUCCESS" : "PENDING",
			coordinates: isPicked
				? {
						latitude,
						longitude,
						latitudeString: String(latitude),
						longitudeString: String(longitude),
						point: `${latitude},${longitude}`,
					}
				: null,
		}),
	};
}

function phoneFrom(db: Records, clientId: string, input: Fields, before: Row[]): Fields {
	return {
		...before.find(({ id }) => id === input.id),
		...input,
		id: input.id ?? nextId(db),
		clientId,
		primary: Boolean(input.primary),
		smsAllowed: input.smsAllowed ?? true,
		friendly: formattedPhoneNumber(input.number, db),
		normalizedPhoneNumber: normalisedPhoneNumber(input.number, db),
	};
}

const emailFrom = (db: Records, input: Fields): Fields => ({
	...input,
	id: input.id ?? nextId(db),
	primary: Boolean(input.primary),
});

function saveProperty(db: Records, client: Row, input: Fields) {
	const before = input.id ? db.getOrThrow("Property", input.id) : undefined;
	const ownFields = Object.entries(input).filter(([key]) => !ADDRESS_INPUT.includes(key));
	const fields = {
		...Object.fromEntries(ownFields),
		clientId: client.id,
		address: addressFrom(db, input, before?.address),
		customFields: mergeCustomFields(
			db,
			before?.id ?? nextId(db),
			"ALL_PROPERTIES",
			input.customFields,
			before?.customFields,
		),
	};
	if (before) db.update(before, fields);
	// The form for a new property shows the default tax rate if none was chosen, but doesn't send it.
	else db.create("Property", { ...fields, taxRateId: input.taxRateId || usualTaxRate(db) });
}

const usualTaxRate = (db: Records) => db.all("TaxRate").find((rate) => rate.default)?.id;

/** Stores a client's form, for a new client if `before` is missing. Lists are replaced as a whole. */
export function saveClient(
	{ db, now }: Pick<Context, "db" | "now">,
	before: Row | undefined,
	attributes: Fields,
): Row {
	const {
		phones,
		emails,
		billingAddress,
		properties,
		customFields,
		sourceAttribution,
		...ownFields
	} = attributes;
	const updatedAt = now.toISOString();
	const named = { ...before, ...ownFields } as Fields;
	if (![named.firstName, named.lastName, named.companyName].some((name) => name?.trim()))
		throw new UserError(["attributes", "firstName"], "Enter a name or a company name");

	const client =
		before ??
		db.create("Client", {
			isCompany: false,
			...ownFields,
			isLead: false,
			isArchived: false,
			isBillingContact: true,
			phones: [],
			emails: [],
			createdAt: updatedAt,
		});
	db.update(client, {
		...ownFields,
		...(phones && {
			phones: phones.map((phone: Fields) => phoneFrom(db, client.id, phone, client.phones)),
		}),
		...(emails && { emails: emails.map((email: Fields) => emailFrom(db, email)) }),
		...(billingAddress && {
			billingAddress: {
				...addressFrom(db, billingAddress, client.billingAddress),
				...sent(billingAddress, ["name"]),
			},
		}),
		...(sourceAttribution && { sourceAttribution }),
		customFields: mergeCustomFields(
			db,
			client.id,
			"ALL_CLIENTS",
			customFields,
			client.customFields,
		),
		updatedAt,
	});
	for (const property of properties ?? []) saveProperty(db, client, property);
	return client;
}

/** A client without a billing address is billed at the first property. */
export const billingAddressOf = (db: Records, client: Row): Fields | null =>
	client.billingAddress ?? db.where("Property", "clientId", client.id)[0]?.address ?? null;

export function isBillingAddress(db: Records, property: Row): boolean {
	const client = db.get(property.clientId);
	if (!client) return false;
	const billing = billingAddressOf(db, client);
	return (
		billing === property.address ||
		ADDRESS.every((part) => (billing?.[part] || "") === (property.address[part] || ""))
	);
}
