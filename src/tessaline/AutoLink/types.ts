import type { ReactNode } from "react";

export interface AutoLinkProps {
	children?: string;
	email?: boolean;
	phone?: boolean;
	urls?: boolean;
	bottomTabsVisible?: boolean;
	selectable?: boolean;
}

export interface LinkProps {
	children?: ReactNode;
	onPress?: () => void;
	onLongPress?: () => void;
}
