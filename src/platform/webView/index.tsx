import { WebView } from "react-native-webview";
import type { WebPageProps } from "./types";

/** A page of the web inside the app, always fetched anew. */
export const WebPage = ({ url, onLoadStart, onLoadEnd, onError, style }: WebPageProps) => (
	<WebView
		source={{ uri: url }}
		cacheEnabled={false}
		bounces={false}
		onLoadStart={onLoadStart}
		onLoadEnd={onLoadEnd}
		onError={onError}
		// A refusal of the server is no error of the page's.
		onHttpError={onError}
		style={style}
	/>
);
