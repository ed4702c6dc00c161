import { useState } from "react";
import { useIntl } from "react-intl";
import { Form, getBannerErrors } from "@/components/Form";
import { useDoubleSubmitGuard } from "@/hooks/useDoubleSubmitGuard";
import { navigateBack } from "@/navigation/routes";
import { Card, Content, type FormBannerErrors, type FormSubmitError, InputText } from "@/tessaline";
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
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const leave = useDoubleSubmitGuard(navigateBack);
	return (
		<Form
			initialValues={{ instructions: initialVisit.instructions ?? "" }}
			bannerErrors={bannerErrors}
			showStickySaveButton
			onSubmit={({ instructions }) => {
				setBannerErrors(undefined);
				// A cleared field holds nothing, which would leave the old text.
				return handleSubmit({ instructions: instructions ?? "" });
			}}
			onSubmitSuccess={() => leave()}
			onSubmitError={(error: FormSubmitError) =>
				setBannerErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)))
			}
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
