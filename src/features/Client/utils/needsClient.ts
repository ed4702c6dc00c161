import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** An answer without the client that was saved is none, whatever else it says. */
export function needsClient<Data extends { data: { client: object | null } | null }>(answer: Data) {
	const client = answer.data?.client;
	if (client) return answer as Data & { data: { client: NonNullable<typeof client> } };
	const failure: FormSubmitError = {
		errorType: FormSubmitErrorType.NetworkError,
		networkErrors: "The service answered no client",
	};
	throw failure;
}
