import { useMutation } from "@apollo/client/react";
import { useRef } from "react";
import type { CustomFormFields } from "@/components/CustomForm";
import { fetchNewest, sendOnce, submitChange } from "@/graphql/submit";
import {
	compareAnswers,
	type FormValues,
	getPhotos,
	withPhotoKeys,
	withRemovedPhotos,
	withStoredPhotos,
} from "@/providers/FormSubmissionQueue";
import { buildAnswers } from "../utils/requestAnswers";
import { REQUEST_EDIT_SUBMISSION } from "./editDocuments";
import { useFreshRequest } from "./useRequestQuery";

/**
 * Changes answers of a request's form. The service adds a photo each time it is sent, so the stored photos are
 * fetched first, and again after a lost response.
 */
export function useEditSubmission(requestId: string, formId: string, form: CustomFormFields) {
	const [edit] = useMutation(REQUEST_EDIT_SUBMISSION);
	const fetchRequest = useFreshRequest(requestId);
	/** The changes of all attempts that had photos. Some of them may have got no response. */
	const sentChangesRef = useRef<FormValues[]>([]);

	async function fetchForm() {
		const request = await fetchRequest();
		return request?.requestDetails?.form;
	}

	function sendValues(values: FormValues) {
		const input = { formId, items: buildAnswers(values, form) };
		return submitChange(requestId, edit, { id: requestId, input });
	}

	return async (changes: FormValues): Promise<unknown> => {
		const mayChangePhotos = getPhotos(changes).length > 0 || sentChangesRef.current.length > 0;
		if (!mayChangePhotos) return sendValues(changes);
		const values = withRemovedPhotos(withPhotoKeys(changes), sentChangesRef.current);
		const storedForm = await fetchNewest(fetchForm);
		sentChangesRef.current.push(values);

		async function isStored(): Promise<boolean> {
			const newestForm = await fetchForm();
			if (!newestForm) return false;
			const { missingNames } = await compareAnswers({ values }, { form: newestForm });
			return missingNames.length === 0;
		}
		return sendOnce<unknown>(
			() => sendValues(withStoredPhotos(values, { form: storedForm })),
			isStored,
		);
	};
}
