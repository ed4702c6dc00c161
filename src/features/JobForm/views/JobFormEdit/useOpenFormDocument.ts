import { useMutation } from "@apollo/client/react";
import { WORK_OBJECT_PREVIEW_PDF, WorkflowObjectType } from "@/graphql/documents";
import type { SavedSubmission } from "@/providers/FormSubmissionQueue";
import { openExternalUrl } from "@/utils/openExternalUrl";

/** Lets the service create the document of a saved form, and opens it. */
export function useOpenFormDocument(onError: () => void) {
	const [createPdf] = useMutation(WORK_OBJECT_PREVIEW_PDF);
	return async ({ formAttachmentId }: SavedSubmission): Promise<void> => {
		if (!formAttachmentId) return onError();
		try {
			const { data } = await createPdf({
				variables: { attachmentId: formAttachmentId, attachmentType: WorkflowObjectType.Form },
			});
			const url = data?.data?.pdfPreviewData?.url;
			if (!url) return onError();
			await openExternalUrl({ url, onError });
		} catch {
			onError();
		}
	};
}
