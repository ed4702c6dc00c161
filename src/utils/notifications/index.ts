/** A press on a notice or on one of its buttons. */
export interface NotificationActionEvent {
	id?: string;
	data?: Record<string, unknown>;
	action?: string;
}

/** Readies the notices and hears their presses, also in the background; the notices' own work fills it. */
export function initializeNotifications(
	_onAction: (event: NotificationActionEvent) => Promise<void>,
): void {}

/** Does what a notice's button says, such as starting a timer, without any screen. */
export async function handleBackgroundLocalNotificationActionEvent(
	_event: NotificationActionEvent,
): Promise<void> {}
