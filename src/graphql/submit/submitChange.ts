import isEqual from "fast-deep-equal";
import { CHANGE_UNCONFIRMED } from "@/tessaline";
import { createListeners } from "@/utils/listeners";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import { requestTimings, waitUntilRequestExpired } from "@/utils/unconfirmedRequests";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
import { notSentError } from "./notSentError";

type Fields = Record<string, unknown>;

const hasFields = (value: unknown): value is Fields =>
	Array.isArray(value) || (value as object | null | undefined)?.constructor === Object;

/** Whether two changes set the same field to different values, so that their order matters. */
function contradicts(one: unknown, other: unknown): boolean {
	if (one === undefined || other === undefined) return false;
	const haveFields = hasFields(one) && hasFields(other) && one.length === other.length;
	return haveFields
		? Object.keys(one).some((name) => contradicts(one[name], other[name]))
		: !isEqual(one, other);
}

interface SentChange {
	variables: unknown;
	answer: Promise<unknown>;
}
type LostChange = { sentAt?: number };

const { listen, notify } = createListeners();
/** Calls back once a change without an answer can't arrive any more, so that screens refetch. */
export const onChangeExpired = listen;

/** Changes that have no answer yet, or whose answer was lost, by record id. */
const pendingChanges = new Map<string, Set<SentChange>>();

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
	const recordChanges = pendingChanges.get(record) ?? new Set();
	const earlierChanges = [...recordChanges].filter((sent) =>
		contradicts(sent.variables, variables),
	);
	const send = async (): Promise<Data> => {
		if (earlierChanges.length && !isDeviceOnline()) throw notSentError();
		for (const { answer } of earlierChanges)
			await answer.catch(({ sentAt }: LostChange) =>
				sentAt ? waitUntilRequestExpired(sentAt) : undefined,
			);
		const sentAt = Date.now();
		const wasOnline = isDeviceOnline();
		try {
			return await apolloFormSubmitPromise(() => mutate({ variables }));
		} catch (error) {
			if (!wasOnline || outcomeOf(error) !== "unclear") throw error;
			void pause(requestTimings.maxArrivalMs).then(notify);
			// `sentAt` is when this attempt was sent, without the time spent waiting for earlier changes.
			throw { ...(error as object), networkErrors: CHANGE_UNCONFIRMED, sentAt };
		}
	};
	const result = send();
	const sentChange: SentChange = { variables, answer: result };
	pendingChanges.set(record, recordChanges.add(sentChange));
	const removeChange = () => recordChanges.delete(sentChange);
	result.then(removeChange, ({ sentAt }: LostChange) => sentAt || removeChange());
	return result;
}
