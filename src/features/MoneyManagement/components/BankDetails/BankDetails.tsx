import { useIntl } from "react-intl";
import { Text } from "@/tessaline";
import { messages } from "./messages";

interface BankDetailsProps {
	bankName?: string;
	accountType?: string;
	last4?: string;
	/** Shows everything on one line. */
	isCompact?: boolean;
}

/** Any account that isn't a checking account counts as a savings account. */
export function useAccountTypeLabel() {
	const { formatMessage } = useIntl();
	return (accountType: string | undefined): string => {
		const isChecking = accountType?.toLowerCase() === "checking";
		return formatMessage(isChecking ? messages.checkingLabel : messages.savingsLabel);
	};
}

export function BankDetails({ bankName, accountType, last4, isCompact }: BankDetailsProps) {
	const getAccountTypeLabel = useAccountTypeLabel();
	const accountTypeLabel = getAccountTypeLabel(accountType);
	if (isCompact) return <Text>{`${bankName} - ${accountTypeLabel} - ${last4}`}</Text>;
	return (
		<>
			<Text>{`${bankName} - ${accountTypeLabel}`}</Text>
			<Text>{`********${last4}`}</Text>
		</>
	);
}
