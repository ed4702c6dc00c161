import type { TextStyle } from "react-native";

/** Texts follow the phone's text size up to this factor, unless they name another limit. */
export const MAX_TEXT_SCALE = 1.3;

/** The phone scales texts itself, within `maxFontSizeMultiplier`. */
export const scaleText = (style: TextStyle, _maxScale?: number): TextStyle => style;
