import { type NotificationTaskPayload, registerTaskAsync } from "expo-notifications";
import { defineTask } from "expo-task-manager";

const TASK_NAME = "brisko-notices";
const handlers: ((payload: NotificationTaskPayload) => unknown)[] = [];

/** Phones look for the task as soon as the script has loaded, so it is defined before there are handlers. */
defineTask<NotificationTaskPayload>(TASK_NAME, async ({ data }) => {
	await Promise.all(handlers.map((handle) => handle(data)));
});
registerTaskAsync(TASK_NAME).catch(() => undefined);

/** Adds a handler of presses and pushed messages that arrive while the app isn't open. */
export const onBackgroundNotice = (handle: (payload: NotificationTaskPayload) => unknown): void => {
	handlers.push(handle);
};
