import type { ReactNode } from "react";
import type { IconName } from "../Icon";

export interface CardHeader {
	title?: string;
	onPress?: () => void;
	actionItem?: { label?: string; iconName?: IconName };
}

export interface CardProps {
	header?: CardHeader;
	footer?: { title: string; onPress: () => void };
	children?: ReactNode;
	elevation?: "none" | "low" | "base" | "high";
	error?: string;
	reportCardHeight?: (height: number) => void;
	accessibilityLabel?: string;
	testID?: string;
}
