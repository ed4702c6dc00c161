import { useIntl } from "react-intl";
import { ActionItem, Text } from "@/tessaline";
import type { ManagedAccount } from "../../../../hooks/useBriskoPaymentsManagedAccountQuery";
import { messages } from "./messages";

interface Props {
	managedAccountData: ManagedAccount;
	openPayoutAccountOverlay: () => void;
}

export function PayoutAccountActionItem({ managedAccountData, openPayoutAccountOverlay }: Props) {
	const { formatMessage } = useIntl();
	const { bankName, bankLast4 } = managedAccountData;
	const hasBank = Boolean(bankName && bankLast4);
	return (
		<ActionItem
			title={formatMessage(messages.payoutAccountTitle)}
			actionIcon={hasBank ? "arrowRight" : "add"}
			onPress={openPayoutAccountOverlay}
		>
			<Text>{hasBank ? `${bankName} ${bankLast4}` : formatMessage(messages.addPayoutAccount)}</Text>
		</ActionItem>
	);
}
