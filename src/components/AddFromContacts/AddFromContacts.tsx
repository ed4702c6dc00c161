/*
 * Renders a button that starts the selection of a phone contact and hands the parsed result to the
 * caller. Permission, picker and parsing are left to selectNativeContact.
 */
import { useIntl } from "react-intl";
import { Button } from "@/tessaline";
import { messages } from "./messages";
import type { ImportedContact } from "./parseContact";
import { selectNativeContact } from "./selectNativeContact";

interface AddFromContactsProps {
	onStartSelection?: () => void;
	onContactSelected: (contact: ImportedContact) => void;
}

/** Fills a form from the phone's contacts. */
export function AddFromContacts({ onStartSelection, onContactSelected }: AddFromContactsProps) {
	const { formatMessage } = useIntl();
	return (
		<Button
			label={formatMessage(messages.addFromContacts)}
			icon="user"
			type="secondary"
			testID="ClientAddFromContacts"
			onPress={() => {
				// Runs on each press, before permission is requested, so it doesn't mean that a
				// contact will follow.
				onStartSelection?.();
				// Rejects if a picker is open already.
				selectNativeContact({ formatMessage, onSelected: onContactSelected }).catch(
					() => undefined,
				);
			}}
		/>
	);
}
