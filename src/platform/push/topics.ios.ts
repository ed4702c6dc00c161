import { withTimeout } from "@/utils/withTimeout";
import { iphoneModule } from "../briskoNative/iphoneModule";

/** Without a network Apple's service doesn't respond at all. */
const TIMEOUT_MS = 30_000;

/** The push service refuses every topic until the phone has its token from Apple. */
async function moduleWithPushToken() {
	if (!iphoneModule) throw new Error("This build lacks its own native part");
	await withTimeout(iphoneModule.pushToken(), TIMEOUT_MS);
	return iphoneModule;
}

export const topics = {
	async subscribe(topic: string): Promise<void> {
		const readyModule = await moduleWithPushToken();
		await withTimeout(readyModule.subscribeToTopic(topic), TIMEOUT_MS);
	},
	async unsubscribe(topic: string): Promise<void> {
		const readyModule = await moduleWithPushToken();
		await withTimeout(readyModule.unsubscribeFromTopic(topic), TIMEOUT_MS);
	},
};
