import type { StyleProp, ViewStyle } from "react-native";

export interface WebPageProps {
	/** Encrypted, or the service's own. */
	url: string;
	onLoadStart: () => void;
	onLoadEnd: () => void;
	/** No page came, or one that says so. */
	onError: () => void;
	style?: StyleProp<ViewStyle>;
}
