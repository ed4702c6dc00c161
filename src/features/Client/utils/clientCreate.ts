import type { AddressValue } from "@/components/Address";
import type { CustomFieldValue } from "@/components/CustomField";
import { parseName } from "@/utils/parseName";
import type { SourceAttribution } from "../components/LeadSource/attribution";

export interface ContactEntry {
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
