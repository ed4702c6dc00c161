import { useMemo, useRef } from "react";
import { useIntl } from "react-intl";
import { CustomForm, RequestValidationContext } from "@/components/CustomForm";
import { Form, sendChanges } from "@/components/Form";
import { useSaveAfterUploads } from "@/components/InputFile";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { SubmissionSourceType } from "@/graphql/enums";
import { navigateBack, useParams } from "@/navigation/routes";
import { type FormValues, getPhotos } from "@/providers/FormSubmissionQueue";
import { FormBannerMessageType, type FormHandle } from "@/tessaline";
import { useEditSubmission } from "../../hooks/useEditSubmission";
import { messages } from "./messages";

/** Changes the answers of one section of a request's form. */
export const RequestFormSectionEdit = needsParams(["requestId", "section"], () => {
	const { formatMessage } = useIntl();
	const { requestId, section, formId, requestSource } = useParams("RequestFormSectionEdit");
	useModalTitle(formatMessage(messages.requestFormSectionEditHeader));
	const isExternal = requestSource === SubmissionSourceType.EXTERNAL_REQUEST;
	const validationContext = useMemo(() => ({ isEdit: true, isExternal }), [isExternal]);
	const form = useMemo(() => ({ sections: { nodes: [section] } }), [section]);
	const formRef = useRef<FormHandle<FormValues>>(null);
	const photos = useSaveAfterUploads(formRef, getPhotos);
	const save = useEditSubmission(requestId, formId ?? "", form);
	const externalRequestWarning = {
		message: formatMessage(messages.externalRequestWarningBanner),
		messageType: FormBannerMessageType.WarningMessage,
	};
	return (
		<RequestValidationContext value={validationContext}>
			<Form<FormValues>
				record={requestId}
				formRef={formRef}
				bannerErrors={photos.bannerErrors}
				bannerMessages={isExternal ? [externalRequestWarning] : undefined}
				saveButtonLabel={formatMessage(messages.saveButtonLabel)}
				showStickySaveButton
				onBeforeSubmit={photos.isReadyToSave}
				onSubmit={sendChanges(({ changes }) => save(changes as FormValues))}
				onSubmitSuccess={navigateBack}
				errorTitle={formatMessage(messages.serverValidationError)}
			>
				<CustomForm form={form} editMode="inline" requiresPCIValidation />
			</Form>
		</RequestValidationContext>
	);
});
