import type { TextStyle } from "react-native";

export const MAX_TEXT_SCALE = 1.3;

const browserDefault = 16;
const scaled = (points: number, maxScale: number) =>
	`min(${points / browserDefault}rem, ${Math.round(points * maxScale * 100) / 100}px)`;

/**
 * Browsers have no text scale for apps: sizes follow the reader's own text size, which is the size of
 * the page's root, up to the same limit as on a phone.
 */
export function scaleText(style: TextStyle, maxScale = MAX_TEXT_SCALE): TextStyle {
	const { fontSize, lineHeight } = style;
	return {
		...style,
		...(fontSize && { fontSize: scaled(fontSize, maxScale) as unknown as number }),
		...(lineHeight && { lineHeight: scaled(lineHeight, maxScale) as unknown as number }),
	};
}

/** Browsers scale both alike. */
export const scaleToLimit = (_style: TextStyle, _maxScale?: number): TextStyle | undefined =>
	undefined;
