import type { AddressValue } from "@/components/Address";
import {
	type CustomFieldAttributes,
	type CustomFieldValue,
	customFieldEditAttributes,
} from "@/components/CustomField";
import {
	convertSourceAttributionToAttributes,
	type SourceAttribution,
} from "../components/LeadSource/attribution";

interface ContactEntry {
	/** Of a stored one. */
	id?: string;
	description: string;
	/** The one that reminders go to. */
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

/** The names of a client: `isCompany` says that the company's is the one he goes by. */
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
	/** Only once somebody has touched the address. */
	property?: PropertyValue;
	propertyCustomFields: CustomFieldValue[];
	clientCustomFields: CustomFieldValue[];
	billingAddressMatchesProperty: boolean;
	/** Counts only while it differs from the property's. */
	billingAddress?: AddressValue;
	sourceAttributes?: SourceAttribution;
	/** He has been created from inside another form, and no longer changes there. */
	readOnly?: boolean;
}

export const initClientCreate: ClientCreateState = {
	phones: [],
	emails: [],
	propertyCustomFields: [],
	clientCustomFields: [],
	billingAddressMatchesProperty: true,
};

interface ClientCreateAction {
	type: "update";
	client: Partial<ClientCreateState>;
}

/**
 * Puts a change into the state: addresses part by part, all else whole. A lead source above all, or the
 * former one's id would stay under the new one's name.
 */
export function clientCreateReducer(
	state: ClientCreateState,
	{ type, client }: ClientCreateAction,
): ClientCreateState {
	if (type !== "update") return state;
	const next = { ...state, ...client };
	if (client.property) next.property = { ...state.property, ...client.property };
	if (client.billingAddress)
		next.billingAddress = { ...state.billingAddress, ...client.billingAddress };
	return next;
}

/** A property as the service takes it; without an id it is a new one. */
interface PropertyAttributes extends PropertyValue {
	id?: string;
	customFields?: CustomFieldAttributes[];
}

/** What the service takes of a client. What is absent stays as it is. */
export interface ClientUpdateAttributes extends ClientNames {
	phones?: PhoneEntry[];
	emails?: EmailEntry[];
	billingAddress?: AddressValue;
	properties?: PropertyAttributes[];
	customFields?: CustomFieldAttributes[];
	sourceAttribution?: ReturnType<typeof convertSourceAttributionToAttributes>;
}

const withPrimary = <Entry extends ContactEntry>(entries: Entry[]) =>
	entries.map((entry, position) => (position ? entry : { ...entry, primary: true }));

/** Without the rows that were left empty; the first of the others is the one for reminders. */
export const buildPhones = (phones: readonly PhoneEntry[]): PhoneEntry[] =>
	withPrimary(phones.filter(({ number }) => number.trim()));
export const buildEmails = (emails: readonly EmailEntry[]): EmailEntry[] =>
	withPrimary(emails.filter(({ address }) => address.trim()));

const ADDRESS_PARTS = ["street1", "street2", "city", "province", "postalCode"] as const;

/** A country alone makes no property: it is there before anyone has typed. */
export const isPropertySpecified = (property: PropertyValue | undefined): boolean =>
	ADDRESS_PARTS.some((part) => property?.[part]?.trim());

/** Nothing where a form doesn't ask for them: the service then fills in what they begin with. */
const customFieldsOf = (fields: CustomFieldValue[]) =>
	fields.length ? customFieldEditAttributes(fields) : undefined;

/** A new client as the service takes him. */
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
			? [{ ...property, customFields: customFieldsOf(state.propertyCustomFields) }]
			: undefined,
		billingAddress: state.billingAddressMatchesProperty ? undefined : state.billingAddress,
		customFields: customFieldsOf(state.clientCustomFields),
		sourceAttribution: hasSource
			? convertSourceAttributionToAttributes(sourceAttributes)
			: undefined,
	};
}
