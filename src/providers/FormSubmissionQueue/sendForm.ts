import type { ApolloClient } from "@apollo/client";
import { CombinedGraphQLErrors, ServerError } from "@apollo/client/errors";
import { VISIT_FORM_SUBMISSION, VISIT_FORM_SUBMISSION_SAVE } from "@/graphql/documents/forms";
import type { FileUploadManager } from "@/providers/FileUpload/uploadManager";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { photosOf, uploadsOf, withStoredPhotos } from "./photos";
import { createCustomFormPayloadTransformer } from "./submissionItems";
import type { SavedSubmission, SubmissionRequest } from "./types";

/** The service has answered, and doesn't take the form. */
class Refusal extends Error {
	constructor(readonly reasons: readonly string[]) {
		super("The service refused a form");
	}
}

/** Why the service won't take a form however often it is sent; nothing when another attempt may go well. */
export function readRefusal(error: unknown): readonly string[] | undefined {
	if (error instanceof Refusal) return error.reasons;
	if (CombinedGraphQLErrors.is(error)) return error.errors.map(({ message }) => message);
	const status = ServerError.is(error) ? error.statusCode : 0;
	return status >= 400 && status < 500 && ![401, 408, 429].includes(status) ? [] : undefined;
}

/** The same for a form's screen. */
export const refusalOf = (reasons: readonly string[]): FormSubmitError =>
	reasons.length > 0
		? {
				errorType: FormSubmitErrorType.UserError,
				userErrors: Object.fromEntries(reasons.map((reason, at) => [String(at), reason])),
			}
		: { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Not saved" };

interface Sending {
	client: ApolloClient;
	uploads: FileUploadManager;
	variables: SubmissionRequest["variables"];
	/** An attempt before this one has got no answer: the service is asked which photos it has. */
	mayHaveArrived: boolean;
	context?: object;
}

/** One attempt to save a form. */
export async function sendForm({
	client,
	uploads,
	variables: { values, ...form },
	mayHaveArrived,
	context,
}: Sending): Promise<SavedSubmission> {
	let answers = values;
	if (mayHaveArrived && photosOf(values).length > 0) {
		const { data } = await client.query({
			query: VISIT_FORM_SUBMISSION,
			variables: form,
			fetchPolicy: "no-cache",
			context,
		});
		const stored = data?.visitFormSubmission;
		if (stored) answers = withStoredPhotos(values, stored);
	}
	const { data, error } = await client.mutate({
		mutation: VISIT_FORM_SUBMISSION_SAVE,
		variables: createCustomFormPayloadTransformer()(
			{ ...form, values: answers },
			uploadsOf(values, uploads),
		),
		// An older state than the one that the phone knows mustn't take its place.
		fetchPolicy: "no-cache",
		// Beside the saved form there may be an error for one of its fields.
		errorPolicy: "all",
		context,
	});
	const { submission, userErrors = [] } = data?.data ?? {};
	if (submission && userErrors.length === 0) return submission;
	throw error ?? new Refusal(userErrors.map(({ message }) => message));
}
