import type { ImportedContact } from "@/components/AddFromContacts";
import type { AddressValue } from "@/components/Address";
import {
	type CustomFieldAttributes,
	type CustomFieldValue,
	customFieldEditAttributes,
} from "@/components/CustomField";
import { parseName } from "@/utils/parseName";
import {
	convertSourceAttributionToAttributes,
	type SourceAttribution,
} from "../components/LeadSource/attribution";

interface ContactEntry {
	/** Absent for a new one. */
	id?: string;
	description: string;
	/** Whether reminders go to it. */
	primary?: boolean;
}
export interface PhoneEntry extends ContactEntry {
	number: string;
	smsAllowed: boolean;
}
export interface EmailEntry extends ContactEntry {
	address: string;
}

export const newPhone = (): PhoneEntry => ({
	number: "",
	description: "Main",
	smsAllowed: true,
	primary: false,
});
export const newEmail = (): EmailEntry => ({ address: "", description: "Main", primary: false });

/** A client's names. `isCompany`: the company's is the main one. */
export interface ClientNames {
	firstName?: string;
	lastName?: string;
	companyName?: string;
	isCompany?: boolean;
}

export interface PropertyValue extends AddressValue {
	taxRateId?: string | null;
}

/** What a form that creates a client holds. */
export interface ClientCreateState extends ClientNames {
	phones: PhoneEntry[];
	emails: EmailEntry[];
	/** Set once the user has edited the address. */
	property?: PropertyValue;
	propertyCustomFields: CustomFieldValue[];
	clientCustomFields: CustomFieldValue[];
	billingAddressMatchesProperty: boolean;
	/** Used only while it differs from the property's. */
	billingAddress?: AddressValue;
	sourceAttributes?: SourceAttribution;
	/** The client was created from another form, and can no longer be changed there. */
	readOnly?: boolean;
}

export const initClientCreate: ClientCreateState = {
	phones: [],
	emails: [],
	propertyCustomFields: [],
	clientCustomFields: [],
	billingAddressMatchesProperty: true,
};

/** What the text of a search says about a new client: a name, or a phone number. An address is neither. */
export function parseSearchedClient(text: string): Partial<ClientCreateState> {
	const hasDigit = /\d/.test(text);
	const hasLetter = /\p{L}/u.test(text);
	if (!hasDigit) return parseName(text);
	if (hasLetter) return {};
	return { phones: [{ ...newPhone(), number: text.trim() }] };
}

interface ClientCreateAction {
	type: "update";
	client: Partial<ClientCreateState>;
}

/**
 * Applies a change: addresses are merged, all else is replaced. A merged lead source would keep the former one's id.
 */
export function clientCreateReducer(
	state: ClientCreateState,
	{ type, client }: ClientCreateAction,
): ClientCreateState {
	if (type !== "update") return state;
	const nextState = { ...state, ...client };
	if (client.property) nextState.property = { ...state.property, ...client.property };
	if (client.billingAddress)
		nextState.billingAddress = { ...state.billingAddress, ...client.billingAddress };
	return nextState;
}

/** Without the country code of North America. */
const toComparableNumber = ({ number }: { number: string }) =>
	number.replace(/\D/g, "").replace(/^1(?=\d{10}$)/, "");
const toComparableAddress = ({ address }: { address: string }) => address.trim().toLowerCase();

/** The typed rows, then the contact's rows that aren't among them. */
function mergeRows<Row>(
	rows: readonly Row[],
	previousContactRows: readonly Row[] = [],
	contactRows: readonly Row[] = [],
	getText: (row: Row) => string,
): Row[] {
	const typedRows = rows.filter((row) => !previousContactRows.includes(row));
	// A blank row makes room for the contact's.
	const remainingRows = contactRows.length > 0 ? typedRows.filter(getText) : typedRows;
	const remainingTexts = remainingRows.map(getText);
	const newRows = contactRows.filter((row) => !remainingTexts.includes(getText(row)));
	return [...remainingRows, ...newRows];
}

/** Adds one of the phone's contacts to the form. It replaces what is unchanged of the previous contact. */
export function mergeContact(
	client: ClientCreateState,
	contact: ImportedContact,
	previousContact?: ImportedContact,
): Pick<ClientCreateState, "firstName" | "lastName" | "phones" | "emails"> {
	function mergeName(name: "firstName" | "lastName"): string | undefined {
		if (contact[name]) return contact[name];
		const isFromPreviousContact = client[name] === previousContact?.[name];
		return isFromPreviousContact ? "" : client[name];
	}
	return {
		firstName: mergeName("firstName"),
		lastName: mergeName("lastName"),
		phones: mergeRows<PhoneEntry>(
			client.phones,
			previousContact?.phones,
			contact.phones,
			toComparableNumber,
		),
		emails: mergeRows<EmailEntry>(
			client.emails,
			previousContact?.emails,
			contact.emails,
			toComparableAddress,
		),
	};
}

/** A property as the service takes it; without an id it is a new one. */
interface PropertyAttributes extends PropertyValue {
	id?: string;
	customFields?: CustomFieldAttributes[];
}

/** A client as the service expects it. Absent fields stay as they are. */
export interface ClientUpdateAttributes extends ClientNames {
	phones?: PhoneEntry[];
	emails?: EmailEntry[];
	billingAddress?: AddressValue;
	properties?: PropertyAttributes[];
	customFields?: CustomFieldAttributes[];
	sourceAttribution?: ReturnType<typeof convertSourceAttributionToAttributes>;
}

const withFirstAsPrimary = <Entry extends ContactEntry>(entries: Entry[]) =>
	entries.map((entry, index) => (index === 0 ? { ...entry, primary: true } : entry));

/** Without the rows that were left empty; the first of the others is the one for reminders. */
export const buildPhones = (phones: readonly PhoneEntry[]): PhoneEntry[] =>
	withFirstAsPrimary(phones.filter(({ number }) => number.trim()));
export const buildEmails = (emails: readonly EmailEntry[]): EmailEntry[] =>
	withFirstAsPrimary(emails.filter(({ address }) => address.trim()));

const ADDRESS_PARTS = ["street1", "street2", "city", "province", "postalCode"] as const;

/** A country alone doesn't count as a property, since it is preset. */
export const isPropertySpecified = (property: PropertyValue | undefined): boolean =>
	ADDRESS_PARTS.some((part) => property?.[part]?.trim());

/** Undefined where a form doesn't show them: the service then sets their defaults. */
const toCustomFieldAttributes = (fields: CustomFieldValue[]) =>
	fields.length ? customFieldEditAttributes(fields) : undefined;

/** The input to create a client. */
export function buildClientAttributes(state: ClientCreateState): ClientUpdateAttributes {
	const { firstName, lastName, companyName, isCompany, property, sourceAttributes } = state;
	const hasSource = Boolean(sourceAttributes?.sourceText || sourceAttributes?.source?.id);
	return {
		firstName,
		lastName,
		companyName,
		isCompany,
		phones: buildPhones(state.phones),
		emails: buildEmails(state.emails),
		properties: isPropertySpecified(property)
			? [{ ...property, customFields: toCustomFieldAttributes(state.propertyCustomFields) }]
			: undefined,
		billingAddress: state.billingAddressMatchesProperty ? undefined : state.billingAddress,
		customFields: toCustomFieldAttributes(state.clientCustomFields),
		sourceAttribution: hasSource
			? convertSourceAttributionToAttributes(sourceAttributes)
			: undefined,
	};
}
