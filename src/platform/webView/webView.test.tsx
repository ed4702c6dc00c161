import { render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { links } from "../links";
import type { WebPageProps } from "./types";

interface Asked {
	url: string;
	isTopFrame?: boolean;
}
interface Events {
	onShouldStartLoadWithRequest: (asked: Asked) => boolean;
	onLoadStart: (event: { nativeEvent: Asked }) => void;
	onLoad: (event: { nativeEvent: Asked }) => void;
}
let mockPage: Events;
jest.mock("react-native-webview", () => ({
	WebView(props: Events) {
		mockPage = props;
		return null;
	},
}));
const { WebPage }: { WebPage: ComponentType<WebPageProps> } = jest.requireActual("./index.tsx");

const nothing = () => undefined;
const show = (mayOpen?: WebPageProps["mayOpen"]) =>
	render(
		<WebPage
			url="https://short.example/q1"
			mayOpen={mayOpen}
			onLoadStart={nothing}
			onLoadEnd={nothing}
			onError={nothing}
		/>,
	);

test("a quote's page may redirect anywhere until it has loaded; afterwards its links to other origins open in the browser", () => {
	const openURL = jest.spyOn(links, "openURL").mockResolvedValue(undefined);
	show();
	const goes = (url: string, isTopFrame?: boolean) =>
		mockPage.onShouldStartLoadWithRequest({ url, isTopFrame });
	const quote = "https://clients.example/quotes/1";
	expect(goes(quote)).toBe(true);
	mockPage.onLoad({ nativeEvent: { url: quote } });
	expect(goes("https://clients.example/quotes/1/terms")).toBe(true);
	expect(goes("https://films.example/embedded", false)).toBe(true);
	expect(openURL).not.toHaveBeenCalled();

	const stranger = "https://clients.example.evil.example/log-in";
	expect(goes(stranger)).toBe(false);
	// Android loads the page anyway after waiting too long for the answer.
	mockPage.onLoadStart({ nativeEvent: { url: stranger } });
	expect(openURL.mock.calls).toEqual([[stranger]]);
});

test("Android's requests to leave a page are passed to `mayOpen`, though they lack `isTopFrame`", () => {
	const mayOpen = jest.fn(() => false);
	show(mayOpen);
	expect(mockPage.onShouldStartLoadWithRequest({ url: "https://a.example/return" })).toBe(false);
	expect(mayOpen).toHaveBeenCalledWith("https://a.example/return");
});
