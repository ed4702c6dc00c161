import { push } from "@/platform/push";
import { recordError } from "@/utils/logging";
import { isDeviceOnline, online } from "@/utils/network";
import { PUSH_TOPICS_KEY, storage } from "@/utils/storage";

interface Topics {
	/** The signed-in person's. */
	present?: string;
	/** Those of earlier people, which the push service may still send to this phone. */
	toLeave: string[];
}

const read = (): Topics => storage.readObject(PUSH_TOPICS_KEY) ?? { toLeave: [] };
const write = (topics: Topics) => storage.write(PUSH_TOPICS_KEY, topics);

let last: Promise<unknown> = Promise.resolve();
let isSettled = true;

async function change(): Promise<void> {
	isSettled = false;
	for (const topic of read().toLeave) {
		await push.unsubscribe(topic);
		const { present, toLeave } = read();
		write({ present, toLeave: toLeave.filter((other) => other !== topic) });
	}
	const { present } = read();
	if (present) await push.subscribe(present);
	isSettled = true;
}

/** Leaves what is to be left before it joins anything. Without a network that waits until there is one. */
function settle(): Promise<void> {
	const next = last.then(change).catch((error) => {
		if (isDeviceOnline()) throw error;
	});
	last = next.catch(() => undefined);
	return next;
}

export function joinTopic(topic: string): Promise<void> {
	const { present, toLeave } = read();
	const others = [...toLeave, present].filter((one) => one && one !== topic) as string[];
	write({ present: topic, toLeave: [...new Set(others)] });
	return settle();
}

export function leaveTopics(): Promise<void> {
	const { present, toLeave } = read();
	write({ toLeave: present ? [...new Set([...toLeave, present])] : toLeave });
	return settle();
}

/** Makes up for what failed without a network. */
export function settleTopicsOnceOnline(): void {
	online.subscribe((isOnline) => {
		if (isOnline && (!isSettled || read().toLeave.length)) settle().catch(recordError);
	});
}
