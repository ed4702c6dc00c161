import type { StyleProp, ViewStyle } from "react-native";

export interface FilePageProps {
	/** Of a file that lies on the phone. */
	uri: string;
	type?: string;
	onError: () => void;
	style?: StyleProp<ViewStyle>;
}
