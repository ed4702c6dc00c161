import isEqual from "fast-deep-equal";
import { CHANGE_UNCONFIRMED } from "@/tessaline";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { arrivalOf, times } from "@/utils/sentOnce";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";

type Parts = Record<string, unknown>;

const isParts = (value: unknown): value is Parts =>
	Array.isArray(value) || (value as object | null | undefined)?.constructor === Object;

/** Whether the record would end otherwise, depending on which of the two the service does last. */
function contradicts(one: unknown, other: unknown): boolean {
	if (one === undefined || other === undefined) return false;
	const areParts = isParts(one) && isParts(other) && one.length === other.length;
	return areParts
		? Object.keys(one).some((name) => contradicts(one[name], other[name]))
		: !isEqual(one, other);
}

/** By the record that they are about: the changes to which no answer came. */
const unanswered = new Map<string, { variables: unknown; at: number }[]>();

/**
 * Changes a record that the service has; rejects as a form's save does. `record` is the id of the smallest thing
 * that it changes, such as a line of an invoice. While an earlier change of it may still arrive that says something
 * else, this one waits: the service would do the old one last.
 */
export async function submitChange<Variables, Data>(
	record: string,
	mutate: (options: {
		variables: Variables;
	}) => ReturnType<Parameters<typeof apolloFormSubmitPromise<Data>>[0]>,
	variables: Variables,
): Promise<Data> {
	const earlier = (unanswered.get(record) ?? []).filter(
		({ at }) => at > Date.now() - times.arrival,
	);
	const others = earlier.filter((sent) => contradicts(sent.variables, variables));
	if (others.length) await arrivalOf(Math.max(...others.map(({ at }) => at)));
	const at = Date.now();
	const hasLeft = isDeviceOnline();
	try {
		return await apolloFormSubmitPromise(() => mutate({ variables }));
	} catch (error) {
		if (!hasLeft || outcomeOf(error) !== "unclear") throw error;
		unanswered.set(record, [...earlier, { variables, at }]);
		// Whoever looks for it counts from here, however long it has waited.
		throw { ...(error as object), networkErrors: CHANGE_UNCONFIRMED, sentAt: at };
	}
}
