import { NativeModules } from "react-native";

const native = NativeModules.BriskoNative;

/** iOS knows no topics: the app's own module keeps them with the push service. */
export const topics = {
	subscribe: async (topic: string) => native?.subscribeToTopic(topic),
	unsubscribe: async (topic: string) => native?.unsubscribeFromTopic(topic),
};
