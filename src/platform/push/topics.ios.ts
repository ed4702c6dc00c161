import { inTime } from "@/utils/inTime";
import { own } from "../briskoNative/own";

/** In milliseconds. Without a network Apple's service doesn't respond at all. */
const PATIENCE = 30_000;

/** The push service refuses every topic until the phone has its token from Apple. */
const once = (change: ((topic: string) => Promise<void>) | undefined) => async (topic: string) => {
	if (!own || !change) throw new Error("This build lacks its own native part");
	await inTime(own.pushToken(), PATIENCE);
	await inTime(change(topic), PATIENCE);
};

export const topics = {
	subscribe: once(own?.subscribeToTopic),
	unsubscribe: once(own?.unsubscribeFromTopic),
};
