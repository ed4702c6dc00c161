import type { IconName, InlineLabelColor } from "@/tessaline";

/** One entry of the menu; one with only `loading` is a placeholder. */
export interface MenuItem {
	label?: string;
	icon?: IconName;
	onPress?: () => void;
	/** Whether this user gets it. */
	visible?: boolean;
	isDestructive?: boolean;
	disabled?: boolean;
	loading?: boolean;
	inlineLabelText?: string;
	inlineLabelColour?: InlineLabelColor;
	logout?: boolean;
}

export const placeholders: MenuItem[] = Array.from({ length: 4 }, () => ({ loading: true }));
