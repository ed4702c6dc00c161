import type { ReactNode } from "react";
import type { TextProps } from "../Text";

export interface AutoLinkProps {
	children?: string;
	email?: boolean;
	phone?: boolean;
	urls?: boolean;
	bottomTabsVisible?: boolean;
	selectable?: boolean;
}

export interface LinkProps extends Pick<TextProps, "variation" | "emphasis" | "level" | "testID"> {
	children?: ReactNode;
	onPress?: () => void;
	onLongPress?: () => void;
}
