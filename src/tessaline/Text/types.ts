import type { CommonTextProps } from "../Typography";
import type { ColorName } from "../theme";

export type TextLevel = "text" | "textSupporting";
export type TextEmphasis = "strong";

export interface TextProps extends CommonTextProps {
	level?: TextLevel;
	variation?: ColorName;
	emphasis?: TextEmphasis;
	italic?: boolean;
}
