import type { Control, FieldValues } from "react-hook-form";

/** By form, what its fields still fetch for their own values. */
const unfinished = new WeakMap<object, Set<Promise<unknown>>>();

type AnyControl<Values extends FieldValues = FieldValues> = Control<Values>;

/** Has a form wait with its save until a field has got what somebody chose, such as a picked place's details. */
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

/** Nothing when there is nothing to wait for. */
export function finishFields(control: object): Promise<unknown> | undefined {
	const all = unfinished.get(control);
	return all?.size ? Promise.allSettled(all) : undefined;
}
