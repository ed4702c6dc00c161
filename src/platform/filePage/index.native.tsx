import { WebView } from "react-native-webview";
import type { FilePageProps } from "./types";

/** An iPhone's web view shows nearly every kind of document. Scripts in the file are disabled. */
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
