import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { submitChange } from "@/graphql/submit";
import { navigateBack, useParams } from "@/navigation/routes";
import { Card, Content, InputText } from "@/tessaline";
import { REQUEST_TITLE_EDIT } from "../../hooks/editDocuments";
import { messages } from "./messages";

/** Edits a request's title. */
export const RequestTitleEdit = needsParams(["requestId"], () => {
	const { formatMessage } = useIntl();
	const { requestId, title } = useParams("RequestTitleEdit");
	useModalTitle(
		formatMessage(title ? messages.requestTitleEditEditTitle : messages.requestTitleEditAddTitle),
	);
	const [edit] = useMutation(REQUEST_TITLE_EDIT);
	const placeholder = formatMessage(messages.placeholder);
	return (
		<Form<{ title: string }>
			record={requestId}
			initialValues={{ title: title ?? "" }}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={sendChanges(({ changes }) =>
				submitChange(requestId, edit, { id: requestId, title: changes.title }),
			)}
			onSubmitSuccess={navigateBack}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<Card>
				<Content>
					<InputText
						name="title"
						placeholder={placeholder}
						accessibilityLabel={placeholder}
						autoFocus
					/>
				</Content>
			</Card>
		</Form>
	);
});
