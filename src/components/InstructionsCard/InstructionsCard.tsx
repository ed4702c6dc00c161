import { useIntl } from "react-intl";
import { EditableTextCard } from "@/components/EditableTextCard";
import { messages } from "./messages";

interface InstructionsCardProps {
	instructions?: string | null;
	canEdit?: boolean;
	onPress?: () => void;
}

/** The instructions for the team. */
export function InstructionsCard({ instructions, canEdit, onPress }: InstructionsCardProps) {
	const { formatMessage } = useIntl();
	return (
		<EditableTextCard
			title={formatMessage(messages.title)}
			text={instructions}
			linkable
			onEdit={canEdit ? onPress : undefined}
			testID="instructionsCard"
		/>
	);
}
