import isEqual from "fast-deep-equal";
import { CHANGE_UNCONFIRMED } from "@/tessaline";
import { createListeners } from "@/utils/listeners";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import { arrivalOf, times } from "@/utils/sentOnce";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
import { notSent } from "./notSent";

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

interface Sent {
	variables: unknown;
	answer: Promise<unknown>;
}
type Lost = { sentAt?: number };

const { listen, tell } = createListeners();
/** Calls once a change without an answer can't arrive any more: screens may show what held before. */
export const onChangeExpired = listen;

/** By the record that they are about: the changes to which no answer came, or none yet. */
const unanswered = new Map<string, Set<Sent>>();

/**
 * Changes a record that the service has; rejects as a form's save does. `record` is the id of the smallest thing
 * that it changes, such as a line of an invoice. While an earlier change of it may still arrive that says something
 * else, this one waits: the service would do the old one last.
 */
export function submitChange<Variables, Data>(
	record: string,
	mutate: (options: {
		variables: Variables;
	}) => ReturnType<Parameters<typeof apolloFormSubmitPromise<Data>>[0]>,
	variables: Variables,
): Promise<Data> {
	const changes = unanswered.get(record) ?? new Set();
	const others = [...changes].filter((sent) => contradicts(sent.variables, variables));
	const send = async (): Promise<Data> => {
		if (others.length && !isDeviceOnline()) throw notSent();
		for (const { answer } of others)
			await answer.catch(({ sentAt }: Lost) => (sentAt ? arrivalOf(sentAt) : undefined));
		const at = Date.now();
		const hasLeft = isDeviceOnline();
		try {
			return await apolloFormSubmitPromise(() => mutate({ variables }));
		} catch (error) {
			if (!hasLeft || outcomeOf(error) !== "unclear") throw error;
			void pause(times.arrival).then(tell);
			// Whoever looks for it counts from here, however long it has waited.
			throw { ...(error as object), networkErrors: CHANGE_UNCONFIRMED, sentAt: at };
		}
	};
	const answer = send();
	const sent: Sent = { variables, answer };
	unanswered.set(record, changes.add(sent));
	const forget = () => changes.delete(sent);
	answer.then(forget, ({ sentAt }: Lost) => sentAt || forget());
	return answer;
}
