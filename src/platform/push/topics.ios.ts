import { inTime } from "@/utils/inTime";
import { own } from "../briskoNative/own";

/** Without a network Apple's service doesn't answer at all. */
const PATIENCE = 30_000;

/** The push service knows a phone only once Apple has named it, and refuses every topic before. */
const once = (change: ((topic: string) => Promise<void>) | undefined) => async (topic: string) => {
	if (!own || !change) throw new Error("This build lacks its own native part");
	await inTime(own.pushToken(), PATIENCE);
	await inTime(change(topic), PATIENCE);
};

export const topics = {
	subscribe: once(own?.subscribeToTopic),
	unsubscribe: once(own?.unsubscribeFromTopic),
};
