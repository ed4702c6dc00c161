import { Children, createContext, memo, type ReactNode, useContext } from "react";
import { I18nManager, Text } from "react-native";
import { capitalize } from "../capitalize";
import { SelectionContext } from "../platform/HeardAsOne";
import { reportLines } from "../platform/textLines";
import { scaleText, scaleToLimit, useTessalineTheme } from "../theme";
import { textStyle } from "./textStyle";
import type { MaxLines, TextTransform, TypographyProps } from "./types";

const lineLimits = { single: 1, small: 2, base: 4, large: 8, extraLarge: 16, unlimited: undefined };
const toLineLimit = (lines: MaxLines) => (typeof lines === "number" ? lines : lineLimits[lines]);

const transforms: Record<Exclude<TextTransform, "none">, (text: string) => string> = {
	lowercase: (text) => text.toLowerCase(),
	uppercase: (text) => text.toUpperCase(),
	capitalize,
};

const transformTexts = (children: ReactNode, transform: TextTransform): ReactNode =>
	transform === "none"
		? children
		: Children.map(children, (child) =>
				typeof child === "string" ? transforms[transform](child) : child,
			);

const hidden = {
	accessible: false,
	accessibilityElementsHidden: true,
	importantForAccessibility: "no-hide-descendants",
	"aria-hidden": true,
} as const;

/** Whether the words belong to a link: for phones the innermost text says what they are. */
export const LinkContext = createContext(false);

/** Every text of the kit is drawn here; screens mostly use its presets `Text` and `Heading`. */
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
	const canSelect = useContext(SelectionContext);
	const isLink = useContext(LinkContext);
	const { style, maxScale, isScaled } = textStyle(tokens, {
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
	});
	const given = UNSAFE_style?.textStyle;
	const own =
		given && allowFontScaling ? (scaleToLimit(given, maxScale) ?? scaleText(given)) : given;
	return (
		<Text
			ref={ref}
			style={own ? [style, own] : style}
			numberOfLines={toLineLimit(maxLines)}
			allowFontScaling={allowFontScaling && !isScaled}
			maxFontSizeMultiplier={maxScale}
			adjustsFontSizeToFit={adjustsFontSizeToFit}
			selectable={selectable ?? canSelect}
			selectionColor={tokens["color-brand--highlight"]}
			testID={testID}
			{...reportLines(onTextLayout)}
			{...(hideFromScreenReader ? hidden : !isLink && { accessibilityRole })}
		>
			{transformTexts(children, transform)}
		</Text>
	);
});
