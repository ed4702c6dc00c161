import { inTime } from "@/utils/inTime";
import { iphoneModule } from "../briskoNative/iphoneModule";

/** In milliseconds. Without a network Apple's service doesn't respond at all. */
const TOPIC_TIMEOUT_MS = 30_000;

/** The push service refuses every topic until the phone has its token from Apple. */
const once = (change: ((topic: string) => Promise<void>) | undefined) => async (topic: string) => {
	if (!iphoneModule || !change) throw new Error("This build lacks its own native part");
	await inTime(iphoneModule.pushToken(), TOPIC_TIMEOUT_MS);
	await inTime(change(topic), TOPIC_TIMEOUT_MS);
};

export const topics = {
	subscribe: once(iphoneModule?.subscribeToTopic),
	unsubscribe: once(iphoneModule?.unsubscribeFromTopic),
};
