import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { useDoubleSubmitGuard } from "@/hooks/useDoubleSubmitGuard";
import { navigateBack } from "@/navigation/routes";
import { Card, Content, InputText } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { useVisitEditDetail } from "../../hooks/useVisitEditDetail";
import { messages } from "./messages";

interface VisitEditInstructionsProps {
	initialVisit: { id: string; instructions: string | null };
}

/** What the crew has to know of one visit. */
export function VisitEditInstructions({ initialVisit }: VisitEditInstructionsProps) {
	const { formatMessage } = useIntl();
	const { handleSubmit } = useVisitEditDetail(initialVisit.id);
	const leave = useDoubleSubmitGuard(navigateBack);
	return (
		<Form
			initialValues={{ instructions: initialVisit.instructions ?? "" }}
			showStickySaveButton
			onSubmit={({ instructions }) => {
				// A cleared field holds nothing, which would leave the old text.
				return handleSubmit({ instructions: instructions ?? "" });
			}}
			onSubmitSuccess={() => leave()}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<Card>
				<Content>
					<InputText
						name="instructions"
						placeholder={formatMessage(messages.instructions)}
						validations={usePciRule()}
						multiline
						autoFocus
						testID="visit-instructions-input"
					/>
				</Content>
			</Card>
		</Form>
	);
}
