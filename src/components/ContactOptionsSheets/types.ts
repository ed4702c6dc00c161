/** A client's number, or that of a contact. */
export interface PhoneNumber {
	id: string;
	/** "Main", "Work", "Mobile", "Personal", "Home", "Fax", or a word of the business's own. */
	description?: string | null;
	/** Formatted for reading. */
	friendly?: string | null;
	/** Formatted for dialling. */
	normalizedPhoneNumber?: string | null;
	primary?: boolean | null;
	smsAllowed?: boolean | null;
}

export interface EmailAddress {
	id: string;
	description?: string | null;
	address?: string | null;
	primary?: boolean | null;
}
