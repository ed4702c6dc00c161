import { useState } from "react";
import { useIntl } from "react-intl";
import { Form, getBannerErrors } from "@/components/Form";
import type { ParamsOf } from "@/navigation/routes";
import type { FormBannerErrors, FormSubmitError } from "@/tessaline";
import { ContactDetailsFormSection } from "./ContactDetailsFormSection";
import { buildInput, type ContactValues, getInitialValues } from "./contactValues";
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
	const [initialValues] = useState(() => getInitialValues(clientPhones, clientEmails));
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const { handleSubmit } = useContactDetailsEdit(clientId);
	return (
		<Form<ContactValues>
			initialValues={initialValues}
			bannerErrors={bannerErrors}
			showStickySaveButton
			onSubmit={(values) => {
				setBannerErrors(undefined);
				return handleSubmit(buildInput(values, initialValues));
			}}
			onSubmitSuccess={navigateBack}
			onSubmitError={(error: FormSubmitError) =>
				setBannerErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)))
			}
		>
			<ContactDetailsFormSection isCreate={false} />
		</Form>
	);
}
