import type { StyleProp, ViewStyle } from "react-native";

export interface WebPageProps {
	/** Encrypted, or the service's own. Its links to a mailbox or a telephone open there. */
	url: string;
	/**
	 * Is asked before the page goes to another address, at least once for each; false keeps it where it is.
	 * It must answer at once. Without it links to other origins open in the phone's browser.
	 */
	mayOpen?: (url: string) => boolean;
	onLoadStart: () => void;
	onLoadEnd: () => void;
	/** No page came, or one that says so. */
	onError: () => void;
	accessibilityLabel?: string;
	style?: StyleProp<ViewStyle>;
}

export interface HtmlPageProps {
	/** The app's own text: nothing from outside, and no script runs in it. */
	html: string;
	style?: StyleProp<ViewStyle>;
}
