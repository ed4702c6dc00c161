import type { ReactNode } from "react";
import type { TextAlign, TypographyProps } from "../Typography";
import type { ColorName } from "../theme";

export interface ActionLabelProps {
	children?: ReactNode;
	variation?: ColorName;
	type?: "default" | "cardTitle";
	disabled?: boolean;
	align?: TextAlign;
	onTextLayout?: TypographyProps["onTextLayout"];
}
