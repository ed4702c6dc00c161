import type { ViewInstance } from "react-native";

type StopDescribing = () => void;

/** Not needed on phones, where the message is an element of its own for screen readers. */
export const describeField =
	(_wrapper: ViewInstance | null, _messageId: string): StopDescribing =>
	() =>
		undefined;
