import { useIntl } from "react-intl";
import { type Address, AddressOptions } from "@/components/AddressOptions";
import { EditableBlock } from "@/components/EditableBlock";
import { CLIENT_UPSERT_ROUTE, open } from "@/navigation/routes";
import { Card } from "@/tessaline";
import { ClientSectionEnum } from "../../utils/sections";
import { messages } from "./messages";

interface ClientBillingAddressCardProps {
	billingAddress: Address & { name?: string | null };
	clientId: string;
	editPermissions: boolean;
}

export function ClientBillingAddressCard({
	billingAddress,
	clientId,
	editPermissions,
}: ClientBillingAddressCardProps) {
	const { formatMessage } = useIntl();
	const title = formatMessage(messages.billingAddress);
	const openForm = () =>
		open(CLIENT_UPSERT_ROUTE, { section: ClientSectionEnum.Billing, clientId });
	return (
		<Card accessibilityLabel={formatMessage(messages.billingAddressCardA11YLabel)}>
			<EditableBlock
				title={title}
				editLabel={`${formatMessage(messages.editButton)} ${title}`}
				onEdit={editPermissions ? openForm : undefined}
				observability-label="BILLING_ADDRESS"
			>
				<AddressOptions address={billingAddress} name={billingAddress.name} />
			</EditableBlock>
		</Card>
	);
}
