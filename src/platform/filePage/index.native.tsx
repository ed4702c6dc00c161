import { WebView } from "react-native-webview";
import type { FilePageProps } from "./types";

/** iPhones show nearly every document in a page. No script of a file runs. */
export const FilePage = ({ uri, onError, style }: FilePageProps) => (
	<WebView
		source={{ uri }}
		originWhitelist={["file://*"]}
		allowingReadAccessToURL={uri}
		javaScriptEnabled={false}
		onError={onError}
		style={style}
	/>
);
