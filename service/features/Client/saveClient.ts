import { mergeCustomFields } from "../../core/customFields";
import { UserError } from "../../core/errors";
import type { Records } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { formattedPhoneNumber, normalisedPhoneNumber } from "../SmsCommunication/phoneNumbers";
import {
	ADDRESS_INPUT_FIELDS,
	addressFrom,
	createId,
	isSameAddress,
	pickFields,
} from "./addressInput";

function phoneFrom(db: Records, client: Row, input: Fields): Fields {
	const phoneBefore = client.phones.find(({ id }: Row) => id === input.id);
	return {
		...phoneBefore,
		...input,
		id: input.id ?? createId(db),
		clientId: client.id,
		primary: Boolean(input.primary),
		smsAllowed: input.smsAllowed ?? true,
		friendly: formattedPhoneNumber(input.number, db),
		normalizedPhoneNumber: normalisedPhoneNumber(input.number, db),
	};
}

const emailFrom = (db: Records, input: Fields): Fields => ({
	...input,
	id: input.id ?? createId(db),
	primary: Boolean(input.primary),
});

const defaultTaxRateId = (db: Records) => db.all("TaxRate").find((rate) => rate.default)?.id;

function saveProperty(db: Records, client: Row, input: Fields): void {
	const propertyBefore = input.id ? db.getOrThrow("Property", input.id) : undefined;
	const ownFields = Object.entries(input).filter(([name]) => !ADDRESS_INPUT_FIELDS.includes(name));
	const savedFields: Fields = {
		...Object.fromEntries(ownFields),
		clientId: client.id,
		address: addressFrom(db, input, propertyBefore?.address),
		customFields: mergeCustomFields(db, {
			owner: propertyBefore?.id ?? createId(db),
			appliesTo: "ALL_PROPERTIES",
			inputs: input.customFields,
			fieldsBefore: propertyBefore?.customFields,
		}),
	};
	if (propertyBefore) {
		db.update(propertyBefore, savedFields);
		return;
	}
	// The form for a new property shows the default tax rate if none was chosen, but doesn't send it.
	const taxRateId = input.taxRateId || defaultTaxRateId(db);
	db.create("Property", { ...savedFields, taxRateId });
}

function checkClientName({ firstName, lastName, companyName }: Fields): void {
	const hasName = [firstName, lastName, companyName].some((name) => name?.trim());
	if (!hasName) throw new UserError(["attributes", "firstName"], "Enter a name or a company name");
}

/** Stores a client's form, for a new client if `clientBefore` is missing. Lists are replaced as a whole. */
export function saveClient(
	{ db, now }: Pick<Context, "db" | "now">,
	clientBefore: Row | undefined,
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
	checkClientName({ ...clientBefore, ...ownFields });

	const client =
		clientBefore ??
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
	const changes: Fields = { ...ownFields };
	if (phones) changes.phones = phones.map((phone: Fields) => phoneFrom(db, client, phone));
	if (emails) changes.emails = emails.map((email: Fields) => emailFrom(db, email));
	if (billingAddress)
		changes.billingAddress = {
			...addressFrom(db, billingAddress, client.billingAddress),
			...pickFields(billingAddress, ["name"]),
		};
	if (sourceAttribution) changes.sourceAttribution = sourceAttribution;
	changes.customFields = mergeCustomFields(db, {
		owner: client.id,
		appliesTo: "ALL_CLIENTS",
		inputs: customFields,
		fieldsBefore: client.customFields,
	});
	db.update(client, { ...changes, updatedAt });
	for (const property of properties ?? []) saveProperty(db, client, property);
	return client;
}

/** A client without a billing address is billed at the first property. */
export const billingAddressOf = (db: Records, client: Row): Fields | null =>
	client.billingAddress ?? db.where("Property", "clientId", client.id)[0]?.address ?? null;

export function isBillingAddress(db: Records, property: Row): boolean {
	const client = db.get(property.clientId);
	return client !== undefined && isSameAddress(billingAddressOf(db, client), property.address);
}
