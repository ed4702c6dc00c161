import type { ReactNode } from "react";
import type { IconName } from "../Icon";

export type BannerType = "notice" | "warning" | "error" | "success";

export interface BannerProps {
	type: BannerType;
	text?: string;
	details?: string[];
	children?: ReactNode;
	/** In place of the type's own icon. */
	icon?: IconName;
	/** A press anywhere on the banner runs it. */
	action?: { label: string; onPress: () => void };
}
