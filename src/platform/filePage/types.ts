import type { StyleProp, ViewStyle } from "react-native";

export interface FilePageProps {
	/** The address of a file on the phone. */
	uri: string;
	type?: string;
	onError: () => void;
	style?: StyleProp<ViewStyle>;
}
