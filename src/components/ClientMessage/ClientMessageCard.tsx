import { useIntl } from "react-intl";
import { EditableTextCard } from "@/components/EditableTextCard";
import { messages } from "./messages";

interface ClientMessageCardProps {
	message?: string | null;
	onEdit: () => void;
	canEdit?: boolean;
}

/** The business's message to the client on a quote or an invoice. */
export function ClientMessageCard({ message, onEdit, canEdit = true }: ClientMessageCardProps) {
	const { formatMessage } = useIntl();
	return (
		<EditableTextCard
			title={formatMessage(messages.cardTitle)}
			text={message}
			onEdit={canEdit ? onEdit : undefined}
		/>
	);
}
