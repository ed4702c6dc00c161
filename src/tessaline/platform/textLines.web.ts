import type { LayoutChangeEvent, TextLayoutEvent, TextProps } from "react-native";

/**
 * Browsers don't tell how a text was broken into lines, only its height: also of what a line limit cuts
 * off. So there are as many lines as on a phone, but nothing is known of each.
 */
export const reportLines = (onTextLayout: TextProps["onTextLayout"]): TextProps =>
	onTextLayout
		? {
				onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
					const { target: text } = nativeEvent as unknown as { target: HTMLElement };
					const height = Number.parseFloat(getComputedStyle(text).lineHeight);
					const lines = Array(Math.round(text.scrollHeight / height)).fill({ height });
					onTextLayout({ nativeEvent: { lines } } as unknown as TextLayoutEvent);
				},
			}
		: {};
