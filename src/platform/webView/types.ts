import type { StyleProp, ViewStyle } from "react-native";

export interface WebPageProps {
	/** An HTTPS address, or one of the service. Mail and phone links on the page open in their apps. */
	url: string;
	/**
	 * Called before the page navigates to another address, at least once for each; false prevents it. It has to
	 * answer synchronously. Without it, links to other origins open in the phone's browser.
	 */
	mayOpen?: (url: string) => boolean;
	onLoadStart: () => void;
	onLoadEnd: () => void;
	/** The page didn't load, or reports a failure itself. */
	onError: () => void;
	accessibilityLabel?: string;
	style?: StyleProp<ViewStyle>;
}

export interface HtmlPageProps {
	/** The app's own HTML, never content from outside. Scripts are disabled. */
	html: string;
	style?: StyleProp<ViewStyle>;
}
