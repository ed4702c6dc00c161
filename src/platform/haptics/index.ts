import {
	ImpactFeedbackStyle,
	impactAsync,
	NotificationFeedbackType,
	notificationAsync,
} from "expo-haptics";
import type { Haptics } from "./types";

/** Some phones can't vibrate, or have it switched off. */
const ignore = () => undefined;

export const haptics: Haptics = {
	success: () => void notificationAsync(NotificationFeedbackType.Success).catch(ignore),
	error: () => void notificationAsync(NotificationFeedbackType.Error).catch(ignore),
	listening: () => void impactAsync(ImpactFeedbackStyle.Heavy).catch(ignore),
	shutter: () => void impactAsync(ImpactFeedbackStyle.Light).catch(ignore),
};
