import isEqual from "fast-deep-equal";
import { CHANGE_UNCONFIRMED } from "@/tessaline";
import { createListeners } from "@/utils/listeners";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import { requestTimings, waitUntilRequestExpired } from "@/utils/unconfirmedRequests";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
import { notSent } from "./notSent";

type Parts = Record<string, unknown>;

const isParts = (value: unknown): value is Parts =>
	Array.isArray(value) || (value as object | null | undefined)?.constructor === Object;

/** Whether two changes set the same field to different values, so that their order matters. */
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

const { listen, notify } = createListeners();
/** Calls back once a change without an answer can't arrive any more, so that screens refetch. */
export const onChangeExpired = listen;

/** Changes that have no answer yet, or whose answer was lost, by record id. */
const unanswered = new Map<string, Set<Sent>>();

/**
 * Saves a change of an existing record, with a form's error handling. `record` is the id of the smallest part
 * that it changes, such as a line item.
 *
 * If an earlier, contradicting change of the same record may still arrive, this one waits for it. Otherwise
 * the service could apply the older change last.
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
			await answer.catch(({ sentAt }: Lost) =>
				sentAt ? waitUntilRequestExpired(sentAt) : undefined,
			);
		const at = Date.now();
		const hasLeft = isDeviceOnline();
		try {
			return await apolloFormSubmitPromise(() => mutate({ variables }));
		} catch (error) {
			if (!hasLeft || outcomeOf(error) !== "unclear") throw error;
			void pause(requestTimings.maxArrivalMs).then(notify);
			// `sentAt` is when this attempt was sent, without the time spent waiting for earlier changes.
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
