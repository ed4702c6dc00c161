import { useRef } from "react";
import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { useSharedText } from "@/components/SharedText";
import { asInput } from "@/graphql/submit";
import { useDoubleSubmitGuard } from "@/hooks/useDoubleSubmitGuard";
import { navigateBack } from "@/navigation/routes";
import { Banner, Card, Content, type FormHandle, InputText } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { useFreshVisit } from "../../hooks";
import { useVisitEditDetail } from "../../hooks/useVisitEditDetail";
import { messages } from "./messages";

interface VisitEditInstructionsProps {
	initialVisit: { id: string; instructions: string | null; job: { jobType: string | null } | null };
}

export function VisitEditInstructions({ initialVisit }: VisitEditInstructionsProps) {
	const { formatMessage } = useIntl();
	const { handleSubmit } = useVisitEditDetail(initialVisit.id);
	const fetchVisit = useFreshVisit(initialVisit.id);
	const formRef = useRef<FormHandle<{ instructions: string }>>(null);
	const sharedText = useSharedText({
		form: formRef,
		name: "instructions",
		async fetchText() {
			const newestVisit = await fetchVisit();
			return newestVisit?.instructions;
		},
	});
	const navigateBackOnce = useDoubleSubmitGuard(navigateBack);
	const pciRule = usePciRule();
	return (
		<Form<{ instructions: string }>
			record={initialVisit.id}
			formRef={formRef}
			initialValues={{ instructions: initialVisit.instructions ?? "" }}
			showStickySaveButton
			onBeforeSubmit={sharedText.isReadyToSave}
			onSubmit={sendChanges(({ changes }) => handleSubmit(asInput(changes)))}
			onSubmitSuccess={() => navigateBackOnce()}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			{initialVisit.job?.jobType === "RECURRING" ? (
				<Banner type="warning">{formatMessage(messages.thisVisitOnly)}</Banner>
			) : null}
			{sharedText.conflictNotice}
			<Card>
				<Content>
					<InputText
						name="instructions"
						placeholder={formatMessage(messages.instructions)}
						validations={pciRule}
						multiline
						autoFocus
						testID="visit-instructions-input"
					/>
				</Content>
			</Card>
		</Form>
	);
}
