/** The contact that the user picked from the phone's address book. */
export interface PhoneContact {
	name: string;
	phones: { number: string; type?: string }[];
	emails: { address: string; type?: string }[];
}

export interface Contacts {
	/** Only Android asks. iPhones need no permission. */
	requestPermission(question: {
		title: string;
		message: string;
		buttonPositive: string;
	}): Promise<"granted" | "denied" | "never_ask_again">;
	/** Lets the user pick a contact; null if none was picked. */
	pick(): Promise<PhoneContact | null>;
}
