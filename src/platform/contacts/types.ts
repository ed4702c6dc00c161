/** What the phone's address book tells of the person that somebody has picked. */
export interface PhoneContact {
	name: string;
	phones: { number: string; type?: string }[];
	emails: { address: string; type?: string }[];
}

export interface Contacts {
	/** Android asks; an iPhone shows its picker without. */
	requestPermission(question: {
		title: string;
		message: string;
		buttonPositive: string;
	}): Promise<"granted" | "denied" | "never_ask_again">;
	/** Lets the person pick one; null when he picks nobody. */
	pick(): Promise<PhoneContact | null>;
}
