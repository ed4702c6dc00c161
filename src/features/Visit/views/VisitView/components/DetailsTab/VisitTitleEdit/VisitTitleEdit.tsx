import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { useDoubleSubmitGuard } from "@/hooks/useDoubleSubmitGuard";
import { navigateBack, useParams } from "@/navigation/routes";
import { Card, Content, InputText } from "@/tessaline";
import { messages } from "./messages";

/** Edits a visit's title. The screen that opens it saves the title. */
export const VisitTitleEdit = needsParams(["onSave"], () => {
	const { formatMessage } = useIntl();
	const { record, visitDetails, onSave } = useParams("VisitTitle");
	useModalTitle(formatMessage(messages.visitTitleEdit));
	const navigateBackOnce = useDoubleSubmitGuard(navigateBack);
	return (
		<Form<{ title: string }>
			record={record}
			initialValues={{ title: visitDetails?.title ?? "" }}
			showStickySaveButton
			onSubmit={sendChanges(({ changes }) => onSave(changes))}
			onSubmitSuccess={() => navigateBackOnce()}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<Card>
				<Content>
					<InputText name="title" placeholder={formatMessage(messages.placeholder)} autoFocus />
				</Content>
			</Card>
		</Form>
	);
});
