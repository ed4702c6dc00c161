import type { Press } from "@/platform/notices";
import { recordLog } from "@/utils/logging";

/** Does what a notice's button says, without any screen; the location timers fill it. */
export async function handleBackgroundLocalNotificationActionEvent({
	pressAction,
}: Press): Promise<void> {
	recordLog("Notification button pressed", { button: pressAction?.id });
}
