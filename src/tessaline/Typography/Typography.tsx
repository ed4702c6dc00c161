import { Children, createContext, memo, type ReactNode, useContext } from "react";
import { I18nManager, Text } from "react-native";
import { capitalize } from "../capitalize";
import { useCanSelect } from "../platform/HeardAsOne";
import type { PressAndHold } from "../platform/pressAndHold.types";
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

/**
 * Props for a text within a link, instead of a role of its own. Phones use the innermost text's role, and Android's
 * screen reader presses only that text.
 */
export const LinkContext = createContext<PressAndHold | undefined>(undefined);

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
	const link = useContext(LinkContext);
	const isOfWords = typeof children !== "object";
	const isAlone = !useContext(WithinTextContext) && isOfWords;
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
		isAlone,
	});
	const given = UNSAFE_style?.textStyle;
	const scaled = given && isScaled ? scaleToLimit(given, maxScale) : undefined;
	const own = given && allowFontScaling ? (scaled ?? scaleText(given)) : given;
	const content = transformTexts(children, transform);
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
			{...(hideFromScreenReader ? hidden : (link ?? { accessibilityRole }))}
		>
			{isOfWords ? content : <WithinTextContext value={true}>{content}</WithinTextContext>}
		</Text>
	);
});
