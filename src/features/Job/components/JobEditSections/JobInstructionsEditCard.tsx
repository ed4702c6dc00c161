import { useIntl } from "react-intl";
import { Banner, Card, Content, InputText } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { instructionsMessages as messages } from "./messages";

interface JobInstructionsEditCardProps {
	/** Warns that the new text replaces the instructions of future visits. */
	isWarningVisible: boolean;
}

export function JobInstructionsEditCard({ isWarningVisible }: JobInstructionsEditCardProps) {
	const { formatMessage } = useIntl();
	const pciRule = usePciRule();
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
						validations={pciRule}
						multiline
						autoFocus
						testID="job-instructions-input"
					/>
				</Content>
			</Card>
		</>
	);
}
