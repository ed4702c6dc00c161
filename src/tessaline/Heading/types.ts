import type { Ref } from "react";
import type { TextInstance } from "react-native";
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
	ref?: Ref<TextInstance>;
	level?: HeadingLevel;
	variation?: ColorName;
}
