import { Children, createContext, memo, type ReactNode, useContext } from "react";
import { I18nManager, Text } from "react-native";
import { capitalize } from "../capitalize";
import { reportLines } from "../platform/reportLines";
import { useCanSelect } from "../platform/ScreenReaderGroup";
import type { PressHandlers } from "../platform/usePressHandlers.types";
import { scaleText, scaleToLimit, useTessalineTheme } from "../theme";
import { getTextStyle } from "./getTextStyle";
import type { MaxLines, TextTransform, TypographyProps } from "./types";

const lineLimits = { single: 1, small: 2, base: 4, large: 8, extraLarge: 16, unlimited: undefined };
const toLineLimit = (lines: MaxLines) => (typeof lines === "number" ? lines : lineLimits[lines]);

const transforms: Record<Exclude<TextTransform, "none">, (text: string) => string> = {
	lowercase: (text) => text.toLowerCase(),
	uppercase: (text) => text.toUpperCase(),
	capitalize,
};

function transformTexts(children: ReactNode, transform: TextTransform): ReactNode {
	if (transform === "none") return children;
	return Children.map(children, (child) =>
		typeof child === "string" ? transforms[transform](child) : child,
	);
}

const hiddenFromScreenReader = {
	accessible: false,
	accessibilityElementsHidden: true,
	importantForAccessibility: "no-hide-descendants",
	"aria-hidden": true,
} as const;

/**
 * Props for a text within a link, instead of a role of its own. Phones use the innermost text's role, and Android's
 * screen reader presses only that text.
 */
export const LinkContext = createContext<PressHandlers | undefined>(undefined);

/** True within another text. Phones apply the outermost text's `allowFontScaling` to all nested ones. */
const WithinTextContext = createContext(false);

/** Renders all of the kit's texts. Screens mostly use the presets `Text` and `Heading`. */
export const Typography = memo(function Typography({
	ref,
	children,
	fontFamily = "base",
	fontStyle = "regular",
	fontWeight = "regular",
	color = "default",
	reverseTheme = false,
	size = "default",
	lineHeight,
	letterSpacing = "base",
	align = I18nManager.isRTL ? "end" : "start",
	maxLines = "unlimited",
	transform = "none",
	allowFontScaling = true,
	maxFontScaleSize,
	adjustsFontSizeToFit = false,
	strikeThrough = false,
	underline,
	hideFromScreenReader = false,
	accessibilityRole = "text",
	selectable,
	testID,
	onTextLayout,
	UNSAFE_style,
}: TypographyProps) {
	const { tokens } = useTessalineTheme();
	const canSelect = useCanSelect();
	const linkHandlers = useContext(LinkContext);
	const isPlainText = typeof children !== "object";
	const isWithinText = useContext(WithinTextContext);
	const isStandalone = isPlainText && !isWithinText;
	const { style, maxScale, isScaled } = getTextStyle(tokens, {
		fontFamily,
		fontStyle,
		fontWeight,
		color,
		reverseTheme,
		size,
		lineHeight,
		letterSpacing,
		align,
		strikeThrough,
		underline,
		allowFontScaling,
		maxFontScaleSize,
		isStandalone,
	});
	const getCustomStyle = () => {
		const customStyle = UNSAFE_style?.textStyle;
		if (!customStyle || !allowFontScaling) return customStyle;
		const limitedStyle = isScaled ? scaleToLimit(customStyle, maxScale) : undefined;
		return limitedStyle ?? scaleText(customStyle);
	};
	const customStyle = getCustomStyle();
	const content = transformTexts(children, transform);
	return (
		<Text
			ref={ref}
			style={customStyle ? [style, customStyle] : style}
			numberOfLines={toLineLimit(maxLines)}
			allowFontScaling={allowFontScaling && !isScaled}
			maxFontSizeMultiplier={maxScale}
			adjustsFontSizeToFit={adjustsFontSizeToFit}
			selectable={selectable ?? canSelect}
			selectionColor={tokens["color-brand--highlight"]}
			testID={testID}
			{...reportLines(onTextLayout)}
			{...(hideFromScreenReader ? hiddenFromScreenReader : (linkHandlers ?? { accessibilityRole }))}
		>
			{isPlainText ? content : <WithinTextContext value={true}>{content}</WithinTextContext>}
		</Text>
	);
});
