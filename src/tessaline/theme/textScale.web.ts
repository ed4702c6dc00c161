import type { TextStyle } from "react-native";

export const MAX_TEXT_SCALE = 1.3;

const BROWSER_FONT_SIZE_PX = 16;
const toScaledSize = (points: number, maxScale: number) =>
	`min(${points / BROWSER_FONT_SIZE_PX}rem, ${Math.round(points * maxScale * 100) / 100}px)`;

/**
 * Browsers have no text scale for apps. Sizes follow the user's own text size, i.e. the page's root font size, up to
 * the same limit as on phones.
 */
export function scaleText(style: TextStyle, maxScale = MAX_TEXT_SCALE): TextStyle {
	const { fontSize, lineHeight } = style;
	return {
		...style,
		...(fontSize && { fontSize: toScaledSize(fontSize, maxScale) as unknown as number }),
		...(lineHeight && { lineHeight: toScaledSize(lineHeight, maxScale) as unknown as number }),
	};
}

/** Only needed on Android: browsers limit the line height in the same way as the font size. */
export const scaleToLimit = (_style: TextStyle, _maxScale?: number): TextStyle | undefined =>
	undefined;
