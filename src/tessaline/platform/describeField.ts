import type { View } from "react-native";

type StopDescribing = () => void;

/** On phones the message lies over the field and speaks for itself. */
export const describeField =
	(_wrapper: View | null, _messageId: string): StopDescribing =>
	() =>
		undefined;
