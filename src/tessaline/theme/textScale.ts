import { PixelRatio, Platform, type TextStyle } from "react-native";

/** Texts follow the phone's text size up to this factor, unless they name another limit. */
export const MAX_TEXT_SCALE = 1.3;

/** The phone scales texts itself, within `maxFontSizeMultiplier`. */
export const scaleText = (style: TextStyle, _maxScale?: number): TextStyle => style;

/**
 * An Android keeps only the letters within that limit, and draws their lines as far apart as without one. There a text
 * beyond its limit comes as large as it may be, not to be scaled again; nothing for any other.
 */
export function scaleToLimit(style: TextStyle, maxScale = MAX_TEXT_SCALE): TextStyle | undefined {
	if (Platform.OS !== "android" || PixelRatio.getFontScale() <= maxScale) return undefined;
	const { fontSize, lineHeight } = style;
	return {
		...style,
		...(fontSize && { fontSize: fontSize * maxScale }),
		...(lineHeight && { lineHeight: lineHeight * maxScale }),
	};
}
