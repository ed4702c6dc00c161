import isEqual from "fast-deep-equal";
import { CHANGE_UNCONFIRMED } from "@/tessaline";
import { createListeners } from "@/utils/listeners";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import { requestTimings, waitUntilRequestExpired } from "@/utils/unconfirmedRequests";
import { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
import { notSentError } from "./notSentError";

type Fields = Record<string, unknown>;

/** Lists count too, with a field for each position. */
const hasFields = (value: unknown): value is Fields =>
	Array.isArray(value) || (value as object | null | undefined)?.constructor === Object;

/** Whether two changes set the same field to different values, so that their order matters. */
function contradicts(one: unknown, other: unknown): boolean {
	if (one === undefined || other === undefined) return false;
	const areComparable = hasFields(one) && hasFields(other) && one.length === other.length;
	if (!areComparable) return !isEqual(one, other);
	return Object.keys(one).some((name) => contradicts(one[name], other[name]));
}

interface SentChange {
	variables: unknown;
	result: Promise<unknown>;
}
/** The error of a change. It has a time if the result was lost, so that the change may still arrive. */
interface LostChange {
	sentAt?: number;
}

/** Resolves once an earlier change has arrived, or can't arrive any more. */
const waitUntilCertain = (result: Promise<unknown>) =>
	result.catch(({ sentAt }: LostChange) => (sentAt ? waitUntilRequestExpired(sentAt) : undefined));

const { subscribe, notify } = createListeners();
/** Calls back once a change without a response can't arrive any more, so that screens refetch. */
export const onChangeExpired = subscribe;

/** Changes that have no result yet, or whose result was lost, by record id. */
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
		for (const { result } of earlierChanges) await waitUntilCertain(result);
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
	const sentChange: SentChange = { variables, result };
	pendingChanges.set(record, recordChanges.add(sentChange));
	const removeChange = () => recordChanges.delete(sentChange);
	result.then(removeChange, ({ sentAt }: LostChange) => {
		if (!sentAt) removeChange();
	});
	return result;
}
