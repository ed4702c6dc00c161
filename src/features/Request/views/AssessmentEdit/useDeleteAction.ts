import { useMutation } from "@apollo/client/react";
import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { useDeleteRecord } from "@/hooks/useDeleteRecord";
import { navigateBack } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import type { FormBannerErrors, FormHandle, FormSecondaryAction } from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { ASSESSMENT_DELETE } from "../../hooks/assessmentDocuments";
import type { AssessmentFormValues, AssessmentValue } from "../../utils/assessment";
import { messages } from "./messages";

interface DeleteActionOptions {
	assessment: AssessmentValue | undefined;
	/** Removes an unsaved assessment. */
	onRemove?: () => Promise<unknown>;
	formRef: RefObject<FormHandle<AssessmentFormValues> | null>;
	setBannerErrors: (errors: FormBannerErrors | undefined) => void;
}

/** The form's action that deletes the assessment after a question. Undefined if the user may not delete it. */
export function useDeleteAction({
	assessment,
	onRemove,
	formRef,
	setBannerErrors,
}: DeleteActionOptions): FormSecondaryAction | undefined {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const [deleteAssessment] = useMutation(ASSESSMENT_DELETE);
	const assessmentId = assessment?.id ?? "";
	const title = formatMessage(messages.deleteAssessmentTitle);
	const description = formatMessage(messages.deleteAssessmentMessage);

	const deleteSavedAssessment = useDeleteRecord({
		record: { __typename: "Assessment", id: assessmentId },
		async send() {
			setBannerErrors(undefined);
			const sendDeletion = () => deleteAssessment({ variables: { assessmentId } });
			const form = formRef.current;
			const { data } = await (form ? form.keepBusyDuring(sendDeletion) : sendDeletion());
			const { deletedAssessment = null, userErrors = [] } = data?.data ?? {};
			// Leaves out the response's request: all records in the result are removed from the cache, but the request still
			// exists.
			return { data: { data: { deletedAssessment, userErrors } } };
		},
		texts: { title, description, deleted: formatMessage(messages.assessmentDeleted) },
		// What was typed is deleted with the assessment, without a question.
		onDeleted: () => formRef.current?.discard(),
		onError(error) {
			if (!error) return;
			setBannerErrors({
				bannerError: {
					title: formatMessage(messages.deletionError),
					messages: [getErrorMessage(error, formatMessage) ?? ""],
				},
			});
		},
	});

	const confirmDeletion = () =>
		askForConfirmation({
			title,
			description,
			cancel: formatMessage(messages.deleteCancelButton),
			confirm: formatMessage(messages.deleteConfirmButton),
			isDestructive: true,
		});

	const mayDelete = Boolean(onRemove) || can("deleteSchedule");
	if (!assessment || !mayDelete) return undefined;
	const button = {
		label: formatMessage(messages.deleteAssessment),
		icon: "trash",
		destructive: true,
	} as const;
	if (!onRemove) {
		// It reports its own result, and isn't awaited, so that the save button isn't busy during the question.
		return { ...button, handleAction: { onSubmit: async () => void deleteSavedAssessment() } };
	}
	return {
		...button,
		handleAction: {
			onBeforeSubmit: confirmDeletion,
			onSubmit: onRemove,
			onSubmitSuccess: navigateBack,
		},
	};
}
