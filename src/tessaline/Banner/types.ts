import type { ReactNode } from "react";
import type { IconName } from "../Icon";

export type BannerType = "notice" | "warning" | "error" | "success";

export interface BannerProps {
	type: BannerType;
	text?: string;
	details?: string[];
	children?: ReactNode;
	/** Replaces the type's own icon. */
	icon?: IconName;
	/** Runs when the banner is pressed anywhere. */
	action?: { label: string; onPress: () => void };
}
