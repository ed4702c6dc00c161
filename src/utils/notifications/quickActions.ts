import type { Category } from "@/platform/notices";

/** The sets of buttons for notifications. */
export const NotificationActionGroupId = {
	startTimer: "startTimer",
	stopTimer: "stopTimer",
} as const;
export type NotificationActionGroupId = keyof typeof NotificationActionGroupId;

export const QuickActionId = { startTimer: "startTimer", stopTimer: "stopTimer" } as const;
export type QuickActionId = keyof typeof QuickActionId;

const groups: Record<NotificationActionGroupId, Category["actions"]> = {
	startTimer: [{ id: QuickActionId.startTimer, title: "Start timer" }],
	stopTimer: [{ id: QuickActionId.stopTimer, title: "Stop timer" }],
};

export const buildCategories = (): Category[] =>
	Object.entries(groups).map(([id, actions]) => ({ id, actions }));

export const buildAndroidNotificationActions = (group: NotificationActionGroupId) => ({
	actions: (groups[group] ?? []).map(({ id, title }) => ({ title, pressAction: { id } })),
});

export const buildIosNotificationActions = (group: NotificationActionGroupId) => ({
	categoryId: group,
});
