import type { CommonTextProps } from "../Typography";
import type { ColorName } from "../theme";

export type HeadingLevel = "title" | "subtitle" | "heading" | "subHeading";

export interface HeadingProps
	extends Pick<
		CommonTextProps,
		| "children"
		| "align"
		| "reverseTheme"
		| "maxLines"
		| "allowFontScaling"
		| "selectable"
		| "testID"
	> {
	level?: HeadingLevel;
	variation?: ColorName;
}
