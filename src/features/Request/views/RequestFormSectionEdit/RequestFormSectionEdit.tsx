import { useMutation } from "@apollo/client/react";
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { CustomForm, RequestValidationContext } from "@/components/CustomForm";
import { Form, sendChanges } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { SubmissionSourceType } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { navigateOnCurrentTab, REQUEST_VIEW_ROUTE, useParams } from "@/navigation/routes";
import type { FormValues } from "@/providers/FormSubmissionQueue";
import { FormBannerMessageType } from "@/tessaline";
import { REQUEST_EDIT_SUBMISSION } from "../../hooks/editDocuments";
import { buildAnswers } from "../../utils/requestAnswers";
import { messages } from "./messages";

/** Changes the answers of one section of a request's form. */
export const RequestFormSectionEdit = needsParams(["requestId", "section"], () => {
	const { formatMessage } = useIntl();
	const { requestId, section, formId, requestSource } = useParams("RequestFormSectionEdit");
	useModalTitle(formatMessage(messages.requestFormSectionEditHeader));
	const [edit] = useMutation(REQUEST_EDIT_SUBMISSION);
	const isExternal = requestSource === SubmissionSourceType.EXTERNAL_REQUEST;
	const strictness = useMemo(() => ({ isEdit: true, isExternal }), [isExternal]);
	const form = useMemo(() => ({ sections: { nodes: [section] } }), [section]);
	return (
		<RequestValidationContext value={strictness}>
			<Form<FormValues>
				bannerMessages={
					isExternal
						? [
								{
									message: formatMessage(messages.externalRequestWarningBanner),
									messageType: FormBannerMessageType.WarningMessage,
								},
							]
						: undefined
				}
				saveButtonLabel={formatMessage(messages.saveButtonLabel)}
				showStickySaveButton
				onSubmit={sendChanges((changes) => {
					const input = { formId: formId ?? "", items: buildAnswers(changes as FormValues, form) };
					return apolloFormSubmitPromise(() => edit({ variables: { id: requestId, input } }));
				})}
				onSubmitSuccess={() =>
					navigateOnCurrentTab({ name: REQUEST_VIEW_ROUTE, params: { requestId } })
				}
				errorTitle={formatMessage(messages.serverValidationError)}
			>
				<CustomForm form={form} editMode="inline" requiresPCIValidation />
			</Form>
		</RequestValidationContext>
	);
});
