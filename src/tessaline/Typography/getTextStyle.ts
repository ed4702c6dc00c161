import { PixelRatio, StyleSheet, type TextStyle } from "react-native";
import { capitalize } from "../capitalize";
import { getColor, MAX_TEXT_SCALE, scaleText, scaleToLimit, type Tokens } from "../theme";
import { fonts } from "../theme/fonts";
import { getTypographyStyles, type TypographyStyles } from "./getTypographyStyles";
import type { TypographyProps } from "./types";

type TextStyleOptions = Required<
	Pick<
		TypographyProps,
		| "fontFamily"
		| "fontStyle"
		| "fontWeight"
		| "color"
		| "reverseTheme"
		| "size"
		| "letterSpacing"
		| "align"
		| "strikeThrough"
		| "allowFontScaling"
	>
> &
	Pick<TypographyProps, "lineHeight" | "underline" | "maxFontScaleSize"> & {
		/** The text has no nested texts and isn't nested itself. */
		isStandalone: boolean;
	};

interface ComputedTextStyle {
	style: TextStyle;
	/** The maximum factor by which the phone's text size enlarges it. */
	maxScale: number;
	/** The style already has the maximum size, so the phone must not scale it again. */
	isScaled: boolean;
}

const cachesByTheme = new Map<
	Tokens,
	{ typographyStyles: TypographyStyles; computedStyles: Map<string, ComputedTextStyle> }
>();

function getThemeCache(tokens: Tokens) {
	let cache = cachesByTheme.get(tokens);
	if (!cache) {
		cache = { typographyStyles: getTypographyStyles(tokens), computedStyles: new Map() };
		cachesByTheme.set(tokens, cache);
	}
	return cache;
}

export const getThemeTypographyStyles = (tokens: Tokens): TypographyStyles =>
	getThemeCache(tokens).typographyStyles;

function getFont({ fontFamily, fontStyle, fontWeight }: TextStyleOptions) {
	const key = `${fontFamily}${capitalize(fontStyle)}${capitalize(fontWeight)}`;
	const fallback = fontFamily === "display" ? fonts.displayRegularBold : fonts.baseRegularRegular;
	return fonts[key as keyof typeof fonts] ?? fallback;
}

function computeTextStyle(
	tokens: Tokens,
	typographyStyles: TypographyStyles,
	options: TextStyleOptions,
): ComputedTextStyle {
	const { color, reverseTheme, size, lineHeight, underline, maxFontScaleSize } = options;
	const sized = {
		...typographyStyles[`${size}Size`],
		...(lineHeight && typographyStyles[`${lineHeight}LineHeight`]),
	};
	const { fontSize } = sized;
	const maxScale = maxFontScaleSize ? maxFontScaleSize / fontSize : MAX_TEXT_SCALE;
	const canLimit = options.allowFontScaling && options.isStandalone;
	const limited = canLimit ? scaleToLimit(sized, maxScale) : undefined;
	const scaled = options.allowFontScaling ? scaleText(sized, maxScale) : sized;
	const { text } = StyleSheet.create({
		text: {
			...getFont(options),
			color:
				color === "default"
					? typographyStyles.greyBlue.color
					: getColor(tokens, color, reverseTheme),
			...typographyStyles[`${options.align}Align`],
			...(limited ?? scaled),
			...typographyStyles[`${options.letterSpacing}LetterSpacing`],
			...(options.strikeThrough && typographyStyles.strikeThrough),
			...(underline && { textDecorationStyle: underline, ...typographyStyles.underline }),
		},
	});
	return { style: text, maxScale, isScaled: limited !== undefined };
}

/** Cached, since a screen has hundreds of texts in a few styles. */
export function getTextStyle(tokens: Tokens, options: TextStyleOptions): ComputedTextStyle {
	const { typographyStyles, computedStyles } = getThemeCache(tokens);
	// On Android, the script keeps running when the text size changes.
	const key = [...Object.values(options), PixelRatio.getFontScale()].join("|");
	let computedStyle = computedStyles.get(key);
	if (!computedStyle) {
		computedStyle = computeTextStyle(tokens, typographyStyles, options);
		computedStyles.set(key, computedStyle);
	}
	return computedStyle;
}
