import { type RecipientOption, useRoleLabel } from "@/components/RecipientInput";
import { toSearchableText } from "@/utils/format";
import type { ClientEmail } from "./types";

const nameOf = ({ contact, client }: ClientEmail) =>
	contact ? [contact.firstName, contact.lastName].filter(Boolean).join(" ") : (client?.name ?? "");

/** Matches the address or the name, also if the name is typed without spaces. */
function matchesText(email: ClientEmail, typedText: string): boolean {
	const searchText = toSearchableText(typedText);
	const name = toSearchableText(nameOf(email));
	const searchableTexts = [email.address.toLowerCase(), name, name.replaceAll(" ", "")];
	return searchableTexts.some((text) => text.includes(searchText));
}

/** The client's addresses that match the typed text and aren't chosen yet. */
export function useEmailOptions(
	clientEmails: readonly ClientEmail[],
	chosenAddresses: readonly string[],
	typedText: string,
): RecipientOption[] {
	const { generateRoleLabel } = useRoleLabel();

	function buildOption(email: ClientEmail): RecipientOption {
		const { id, address, contact, client } = email;
		const role = contact
			? generateRoleLabel(contact.role, { isPrimary: false, isBilling: contact.isBillingContact })
			: generateRoleLabel(client?.role, {
					isPrimary: true,
					isBilling: Boolean(client?.isBillingContact),
				});
		return { id, recipient: address, name: nameOf(email), details: [role, address] };
	}
	return clientEmails
		.filter(({ address }) => !chosenAddresses.includes(address))
		.filter((email) => matchesText(email, typedText))
		.map(buildOption);
}
