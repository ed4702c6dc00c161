import type { LayoutChangeEvent, TextLayoutEvent, TextProps } from "react-native";

/**
 * Browsers only report a text's height, not its lines. This calculates their number, including lines that a limit cuts
 * off. The entries contain no details of each line.
 */
export function reportLines(onTextLayout: TextProps["onTextLayout"]): TextProps {
	if (!onTextLayout) return {};
	const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
		const { target: textElement } = nativeEvent as unknown as { target: HTMLElement };
		const height = Number.parseFloat(getComputedStyle(textElement).lineHeight);
		const lines = Array(Math.round(textElement.scrollHeight / height)).fill({ height });
		onTextLayout({ nativeEvent: { lines } } as unknown as TextLayoutEvent);
	};
	return { onLayout };
}
