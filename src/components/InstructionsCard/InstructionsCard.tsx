import { useIntl } from "react-intl";
import { EditableTextCard } from "@/components/EditableTextCard";
import { messages } from "./messages";

interface InstructionsCardProps {
	instructions?: string | null;
	canEdit?: boolean;
	onPress?: () => void;
}

/** What the crew has to know. */
export const InstructionsCard = ({ instructions, canEdit, onPress }: InstructionsCardProps) => (
	<EditableTextCard
		title={useIntl().formatMessage(messages.title)}
		text={instructions}
		linkable
		onEdit={canEdit ? onPress : undefined}
		testID="instructionsCard"
	/>
);
