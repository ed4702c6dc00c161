import {
	ImpactFeedbackStyle,
	impactAsync,
	NotificationFeedbackType,
	notificationAsync,
} from "expo-haptics";
import type { Haptics } from "./types";

const notify = (type: NotificationFeedbackType) => () => {
	// Some phones can't vibrate, or have it switched off.
	notificationAsync(type).catch(() => undefined);
};

export const haptics: Haptics = {
	success: notify(NotificationFeedbackType.Success),
	error: notify(NotificationFeedbackType.Error),
	listening: () => void impactAsync(ImpactFeedbackStyle.Heavy).catch(() => undefined),
	shutter: () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined),
};
