import { outside } from "../outside";
import type { Contacts, PhoneContact } from "./types";

declare module "../outside" {
	interface Questions {
		"may the app read the contacts?": "granted" | "denied" | "never_ask_again";
		"which contact?": PhoneContact | null;
	}
}

const sampleContact: PhoneContact = {
	name: "Rosa Villanueva Prieto",
	phones: [
		{ number: "208 555 0177", type: "mobile" },
		{ number: "208 555 0178", type: "fax" },
	],
	emails: [{ address: "rosa.villanueva@example.com", type: "home" }],
};

export const contacts: Contacts = {
	requestPermission: () => outside.ask("may the app read the contacts?", "granted"),
	pick: () => outside.ask("which contact?", sampleContact),
};

export type { PhoneContact } from "./types";
