import type { Control, FieldValues } from "react-hook-form";

/** What each form's fields are still fetching for their values. */
const unfinished = new WeakMap<object, Set<Promise<unknown>>>();

type AnyControl<Values extends FieldValues = FieldValues> = Control<Values>;

/**
 * Delays the form's save until a field has received its value, such as a place's details. If the work fails, nothing is
 * saved, and the field shows why.
 */
export function finishBeforeSave<Result>(
	control: AnyControl,
	work: Promise<Result>,
): Promise<Result> {
	const all = unfinished.get(control) ?? new Set();
	unfinished.set(control, all.add(work));
	const end = () => void all.delete(work);
	work.then(end, end);
	return work;
}

/** Waits for the fields' running fetches, and resolves with whether all succeeded. Undefined if there are none. */
export function finishFields(control: object): Promise<boolean> | undefined {
	const all = unfinished.get(control);
	if (!all?.size) return undefined;
	return Promise.allSettled(all).then((ends) => ends.every(({ status }) => status === "fulfilled"));
}
