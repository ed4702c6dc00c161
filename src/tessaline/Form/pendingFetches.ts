import type { Control, FieldValues } from "react-hook-form";

/** What each form's fields are still fetching for their values. */
const pendingFetches = new WeakMap<object, Set<Promise<unknown>>>();

/**
 * Delays the form's save until a field has received its value, such as a place's details. If that fails, nothing is saved,
 * and the field shows why.
 */
export function finishBeforeSave<Result>(
	control: Control<FieldValues>,
	fetching: Promise<Result>,
): Promise<Result> {
	const pendingOfForm = pendingFetches.get(control) ?? new Set();
	pendingOfForm.add(fetching);
	pendingFetches.set(control, pendingOfForm);
	const removeFetch = () => {
		pendingOfForm.delete(fetching);
	};
	fetching.then(removeFetch, removeFetch);
	return fetching;
}

/** Waits for the fields' running fetches, and resolves with whether all succeeded. Undefined if there are none. */
export function waitForPendingFetches(control: object): Promise<boolean> | undefined {
	const pendingOfForm = pendingFetches.get(control);
	if (!pendingOfForm?.size) return undefined;
	return Promise.allSettled(pendingOfForm).then((results) =>
		results.every(({ status }) => status === "fulfilled"),
	);
}
