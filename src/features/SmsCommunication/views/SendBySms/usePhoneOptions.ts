import { type RecipientOption, useRoleLabel } from "@/components/RecipientInput";
import type { ClientPhone } from "./types";

const getDigits = (text: string): string => text.replace(/\D/g, "");

const getName = ({ contact, client }: ClientPhone): string =>
	contact ? [contact.firstName, contact.lastName].filter(Boolean).join(" ") : (client?.name ?? "");

/** The client's numbers that match the typed digits, can receive texts, and aren't chosen yet. */
export function usePhoneOptions(
	clientPhones: readonly ClientPhone[],
	chosenNumbers: readonly string[],
	typedText: string,
): RecipientOption[] {
	const { generateRoleLabel } = useRoleLabel();
	const typedDigits = getDigits(typedText);

	return clientPhones.flatMap((phone) => {
		const { id, smsAllowed, normalizedPhoneNumber, friendly, contact, client } = phone;
		if (!smsAllowed || !normalizedPhoneNumber) return [];
		if (chosenNumbers.includes(normalizedPhoneNumber)) return [];
		if (!getDigits(friendly).includes(typedDigits)) return [];
		const owner = contact ?? client;
		const role = generateRoleLabel(owner?.role, {
			isPrimary: !contact,
			isBilling: owner?.isBillingContact ?? false,
		});
		return [
			{
				id,
				recipient: normalizedPhoneNumber,
				name: getName(phone),
				details: [role, friendly],
			},
		];
	});
}
