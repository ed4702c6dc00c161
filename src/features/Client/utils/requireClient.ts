import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** Throws if a response lacks the saved client: that counts as a failure. */
export function requireClient<Response extends { data: { client: object | null } | null }>(
	response: Response,
) {
	const client = response.data?.client;
	if (client) return response as Response & { data: { client: NonNullable<typeof client> } };
	const failure: FormSubmitError = {
		errorType: FormSubmitErrorType.NetworkError,
		networkErrors: "The service answered no client",
	};
	throw failure;
}
