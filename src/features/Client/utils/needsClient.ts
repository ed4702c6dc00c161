import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** An answer without the saved client counts as a failure. */
export function needsClient<Data extends { data: { client: object | null } | null }>(answer: Data) {
	const client = answer.data?.client;
	if (client) return answer as Data & { data: { client: NonNullable<typeof client> } };
	const failure: FormSubmitError = {
		errorType: FormSubmitErrorType.NetworkError,
		networkErrors: "The service answered no client",
	};
	throw failure;
}
