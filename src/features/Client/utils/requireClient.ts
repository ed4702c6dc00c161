import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** An answer without the saved client counts as a failure. */
export function requireClient<Data extends { data: { client: object | null } | null }>(
	response: Data,
) {
	const client = response.data?.client;
	if (client) return response as Data & { data: { client: NonNullable<typeof client> } };
	const failure: FormSubmitError = {
		errorType: FormSubmitErrorType.NetworkError,
		networkErrors: "The service answered no client",
	};
	throw failure;
}
