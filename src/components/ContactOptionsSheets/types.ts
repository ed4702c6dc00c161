/** A client's number, or that of a contact. */
export interface PhoneNumber {
	id: string;
	/** "Main", "Work", "Mobile", "Personal", "Home", "Fax", or a word of the business's own. */
	description?: string | null;
	/** As people read it. */
	friendly?: string | null;
	/** As a phone dials it. */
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
