import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import type { ParamsOf } from "@/navigation/routes";
import { ContactDetailsFormSection } from "./ContactDetailsFormSection";
import { type ContactValues, getInitialValues } from "./contactValues";
import { messages } from "./messages";
import { useContactDetailsEdit } from "./useContactDetailsEdit";

type ClientContactDetailsEditProps = ParamsOf<"ClientContactDetailsEdit"> & {
	navigateBack: () => void;
};

/** Changes a client's numbers and e-mail addresses, and which of them gets the reminders. */
export function ClientContactDetailsEdit({
	clientId,
	clientPhones,
	clientEmails,
	navigateBack,
}: ClientContactDetailsEditProps) {
	const { formatMessage } = useIntl();
	const { handleSubmit } = useContactDetailsEdit(clientId);
	return (
		<Form<ContactValues>
			record={clientId}
			initialValues={getInitialValues(clientPhones, clientEmails)}
			showStickySaveButton
			onSubmit={sendChanges(({ values, valuesBefore }) =>
				handleSubmit(values, { ...values, ...valuesBefore }),
			)}
			onSubmitSuccess={navigateBack}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<ContactDetailsFormSection isCreate={false} />
		</Form>
	);
}
