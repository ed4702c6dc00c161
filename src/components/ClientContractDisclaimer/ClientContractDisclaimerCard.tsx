import { useIntl } from "react-intl";
import { EditableTextCard } from "@/components/EditableTextCard";
import { messages } from "./messages";

interface ClientContractDisclaimerCardProps {
	contractDisclaimer?: string | null;
	onEdit: () => void;
	canEdit?: boolean;
}

/** The terms under a quote or an invoice. */
export function ClientContractDisclaimerCard({
	contractDisclaimer,
	onEdit,
	canEdit = false,
}: ClientContractDisclaimerCardProps) {
	const { formatMessage } = useIntl();
	return (
		<EditableTextCard
			title={formatMessage(messages.cardTitle)}
			text={contractDisclaimer}
			maxLines="large"
			onEdit={canEdit ? onEdit : undefined}
		/>
	);
}
