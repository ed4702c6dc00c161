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

interface Deletion {
	assessment: AssessmentValue | undefined;
	/** Removes an unsaved assessment. */
	onRemove?: () => Promise<unknown>;
	form: RefObject<FormHandle<AssessmentFormValues> | null>;
	tell: (errors: FormBannerErrors | undefined) => void;
}

/** The form's action that deletes the assessment, for users who may; it asks first. */
export function useDeleteAction({
	assessment,
	onRemove,
	form,
	tell,
}: Deletion): FormSecondaryAction | undefined {
	const { formatMessage } = useIntl();
	const mayDelete = useAuthorize().can("deleteSchedule");
	const [remove] = useMutation(ASSESSMENT_DELETE);
	const id = assessment?.id ?? "";
	const title = formatMessage(messages.deleteAssessmentTitle);
	const description = formatMessage(messages.deleteAssessmentMessage);

	const deleteStored = useDeleteRecord({
		record: { __typename: "Assessment", id },
		async send() {
			tell(undefined);
			const send = () => remove({ variables: { assessmentId: id } });
			const { data } = await (form.current?.keepBusyDuring(send) ?? send());
			const { deletedAssessment = null, userErrors = [] } = data?.data ?? {};
			// Leaves out the answer's request: all records in the result are removed from the cache, but the request still
			// exists.
			return { data: { data: { deletedAssessment, userErrors } } };
		},
		texts: { title, description, deleted: formatMessage(messages.assessmentDeleted) },
		// What was typed is deleted with the assessment, without a question.
		onDeleted: () => form.current?.discard(),
		onError(error) {
			if (!error) return;
			tell({
				bannerError: {
					title: formatMessage(messages.deletionError),
					messages: [getErrorMessage(error, formatMessage) ?? ""],
				},
			});
		},
	});
	const ask = () =>
		askForConfirmation({
			title,
			description,
			cancel: formatMessage(messages.deleteCancelButton),
			confirm: formatMessage(messages.deleteConfirmButton),
			isDestructive: true,
		});

	if (!assessment || !(onRemove || mayDelete)) return undefined;
	const shared = {
		label: formatMessage(messages.deleteAssessment),
		icon: "trash",
		destructive: true,
	} as const;
	// `deleteStored` reports its own result. It isn't awaited: the save button isn't busy during the question.
	if (!onRemove) return { ...shared, handleAction: { onSubmit: async () => void deleteStored() } };
	return {
		...shared,
		handleAction: {
			onBeforeSubmit: ask,
			onSubmit: onRemove,
			onSubmitSuccess: navigateBack,
		},
	};
}
