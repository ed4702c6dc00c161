import { subscribeToTopicAsync, unsubscribeFromTopicAsync } from "expo-notifications";

export const topics = {
	subscribe: subscribeToTopicAsync,
	unsubscribe: unsubscribeFromTopicAsync,
};
