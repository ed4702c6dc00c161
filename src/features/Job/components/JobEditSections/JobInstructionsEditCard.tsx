import { useIntl } from "react-intl";
import { Banner, Card, Content, InputText } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { instructionsMessages as messages } from "./messages";

interface JobInstructionsEditCardProps {
	/** Visits still to come get the new text in place of their own. */
	isWarningVisible: boolean;
}

export function JobInstructionsEditCard({ isWarningVisible }: JobInstructionsEditCardProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			{isWarningVisible ? (
				<Banner type="warning">{formatMessage(messages.jobInstructionsWarning)}</Banner>
			) : null}
			<Card>
				<Content>
					<InputText
						name="instructions"
						placeholder={formatMessage(messages.jobInstructionsPlaceholder)}
						validations={usePciRule()}
						multiline
						autoFocus
						testID="job-instructions-input"
					/>
				</Content>
			</Card>
		</>
	);
}
