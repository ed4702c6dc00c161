import type { SubmitParameters, SubmitResult, WorkObjectType } from "./definition";

interface Creation<Result> {
	objectType: WorkObjectType;
	params: SubmitParameters;
	/** Rejects as `apolloFormSubmitPromise` does. */
	executeMutation: (params: SubmitParameters) => Promise<Result>;
	idExtractor: (result: Result) => string | undefined;
	/** What the user should be told besides "created". */
	noteOf?: (result: Result) => string | undefined;
}

const NOT_CREATED =
	"An error occurred while creating the object. It isn't certain whether it exists. Tell the user so, and ask whether to try again. Then submit this same form: it looks for the object first and never creates it twice.";

/** The service's messages, if it refused the request: for single fields, or for the whole request. */
interface Refusal {
	userErrors?: Record<string, string>;
	reasons?: string[];
}

/** Creates the record that a form describes. Never rejects: the model is told the reason, and the form stays open. */
export async function createWorkObjectUsingGql<Result>({
	objectType,
	params,
	executeMutation,
	idExtractor,
	noteOf,
}: Creation<Result>): Promise<SubmitResult> {
	const source = "MUTATION";
	try {
		const result = await executeMutation(params);
		const createdObjectId = idExtractor(result);
		if (!createdObjectId) return { source, error: NOT_CREATED };
		const note = noteOf?.(result);
		return { source, createdObjectType: objectType, createdObjectId, ...(note && { note }) };
	} catch (error) {
		const refusal = error as Refusal | undefined;
		const reasons = refusal?.reasons ?? Object.values(refusal?.userErrors ?? {});
		if (reasons.length) return { source, error: reasons.join("\n") };
		params.telemetry.recordError(
			`${objectType} create form could not create ${objectType} via mutation`,
		);
		return { source, error: NOT_CREATED };
	}
}
