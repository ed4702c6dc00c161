import { push } from "@/platform/push";
import { recordError } from "@/utils/logging";
import { isDeviceOnline, onlineStatus } from "@/utils/network";
import { PUSH_TOPICS_KEY, storage } from "@/utils/storage";

interface Topics {
	/** The signed-in user's topic. */
	present?: string;
	/** Topics of earlier users, to which this phone may still be subscribed. */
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

/** Leaves the old topics before joining the current one. Offline, this waits until the phone is online. */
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

/** Retries what failed while offline. */
export function retryTopicsWhenOnline(): void {
	onlineStatus.subscribe((isOnline) => {
		if (isOnline && (!isSettled || read().toLeave.length)) settle().catch(recordError);
	});
}
