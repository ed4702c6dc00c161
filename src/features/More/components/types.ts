import type { IconName, InlineLabelColor } from "@/tessaline";

/** One entry of the menu; one with only `loading` is a placeholder. */
export interface MenuItem {
	label?: string;
	icon?: IconName;
	onPress?: () => void;
	/** Whether this user may use it. True if absent. */
	visible?: boolean;
	isDestructive?: boolean;
	disabled?: boolean;
	loading?: boolean;
	inlineLabelText?: string;
	inlineLabelColour?: InlineLabelColor;
	/** Only for the entry that signs the user out. */
	logout?: boolean;
}

export const placeholderItems: MenuItem[] = Array.from({ length: 4 }, () => ({ loading: true }));
