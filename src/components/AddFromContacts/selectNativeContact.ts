/*
 * Asks for access to the contacts, opens the native picker and passes the parsed choice to a
 * callback. Each step waits for the one before, and a rejection from either reaches the caller
 * through the promise.
 */
import type { IntlShape } from "react-intl";
import { alerts } from "@/platform/alerts";
import { contacts } from "@/platform/contacts";
import { messages } from "./messages";
import { type ImportedContact, parseContact } from "./parseContact";

interface Selection {
	formatMessage: IntlShape["formatMessage"];
	onSelected: (contact: ImportedContact) => void;
	/** Called when the user closes the picker without a choice. */
	onDismissed?: () => void;
}

/** Lets the user pick one of the phone's contacts. */
export async function selectNativeContact({
	formatMessage,
	onSelected,
	onDismissed,
}: Selection): Promise<void> {
	const permission = await contacts.requestPermission({
		title: formatMessage(messages.contactPermissionTitle),
		message: formatMessage(messages.contactPermissionMessage),
		buttonPositive: formatMessage(messages.contactPermissionPositive),
	});
	// Once the system no longer asks, only the device's settings can help, so the user is told.
	// Any other refusal ends without an alert.
	if (permission === "never_ask_again")
		alerts.alert(
			formatMessage(messages.contactDeniedTitle),
			formatMessage(messages.contactDeniedMessage),
			[{ text: formatMessage(messages.contactPermissionPositive), style: "cancel" }],
		);
	// Without permission neither callback runs; onDismissed is only for a picker that was opened.
	if (permission !== "granted") return;
	const contact = await contacts.pick();
	if (contact) onSelected(parseContact(contact));
	else onDismissed?.();
}
