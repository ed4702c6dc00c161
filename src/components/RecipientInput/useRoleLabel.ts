import { useIntl } from "react-intl";
import { messages } from "./messages";

/** A contact's role: "Site manager (Billing Contact)". */
export function useRoleLabel() {
	const { formatMessage } = useIntl();
	const generateRoleLabel = (
		role: string | null | undefined,
		{ isPrimary, isBilling }: { isPrimary: boolean; isBilling: boolean },
	): string | undefined => {
		if (!isPrimary && !isBilling) return role ?? undefined;
		const singleRole = isPrimary ? messages.primaryContact : messages.billingContact;
		const hasBothRoles = isPrimary && isBilling;
		const label = formatMessage(hasBothRoles ? messages.primaryAndBillingContact : singleRole);
		return role ? `${role} (${label})` : label;
	};
	return { generateRoleLabel };
}
