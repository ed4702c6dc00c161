import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { type FormSubmitError, FormSubmitErrorType, RECORD_DELETED } from "@/tessaline";
import { outcomeOf } from "@/utils/network";

interface UserError {
	path: readonly (string | number)[];
	message: string;
}

/** A mutation's result. The mutation must request its payload under the alias `data`. */
interface MutationResult<Data> {
	data?: Data | null;
	error?: { message: string };
	errors?: readonly { message: string }[];
}

const isMessage = (error: unknown): error is { message: string } =>
	typeof (error as { message?: unknown } | null)?.message === "string";

/** The record no longer exists: somebody deleted it while it was being edited. */
const isDeleted = (error: unknown): boolean =>
	CombinedGraphQLErrors.is(error) &&
	error.errors.some(
		({ message, extensions }) =>
			extensions?.code === "NOT_FOUND" || /^\w+ not found\b/i.test(message),
	);

const getUserErrors = (data: unknown): UserError[] =>
	(data as { data?: { userErrors?: UserError[] | null } | null }).data?.userErrors ?? [];

function describeFailure(error: unknown): string {
	if (isDeleted(error)) return RECORD_DELETED;
	return isMessage(error) ? error.message : String(error);
}

function networkFailure(error: unknown): FormSubmitError {
	const isRefused = CombinedGraphQLErrors.is(error) && outcomeOf(error) === "refused";
	return {
		errorType: FormSubmitErrorType.NetworkError,
		networkErrors: describeFailure(error),
		...(isRefused && { reasons: error.errors.map(({ message }) => message) }),
		...(isMessage(error) && { cause: error }),
	};
}

/**
 * Turns a mutation's result into what a form expects. Resolves with the saved data. Rejects with the fields
 * that the user has to correct, or with the failure of the request.
 */
export async function apolloFormSubmitPromise<Data>(
	mutationPromise: () => Promise<MutationResult<Data>>,
): Promise<Data> {
	let result: MutationResult<Data>;
	try {
		result = await mutationPromise();
	} catch (error) {
		throw networkFailure(error);
	}

	const { data, error = result.errors?.[0] } = result;
	const userErrors = data ? getUserErrors(data) : [];
	if (userErrors.length) {
		const refusal: FormSubmitError = {
			errorType: FormSubmitErrorType.UserError,
			userErrors: Object.fromEntries(
				userErrors.map(({ path, message }) => [path.join("."), message]),
			),
		};
		throw refusal;
	}
	if (error || !data) throw networkFailure(error ?? "The service answered nothing");
	return data;
}
