import type { ReactNode } from "react";
import type { ColorName, IconName, StatusType } from "@/tessaline";

type VerticalAlignment = "top" | "center" | "bottom";

interface Aligned {
	verticalAlignment?: VerticalAlignment;
}

export interface CheckboxColumn extends Aligned {
	/** The form field that holds the value. */
	checkboxName?: string;
	checkboxChecked?: boolean;
	checkboxOnChange?: (checked: boolean) => void;
	checkboxDisabled?: boolean;
}

export interface FirstColumn extends CheckboxColumn {
	iconName?: IconName;
	iconColor?: ColorName;
	imageUri?: string;
}

export interface LastColumn extends CheckboxColumn {
	statusLabel?: string;
	statusType?: StatusType;
	text?: string;
	dotVisible?: boolean;
	dotColor?: string;
	accessibilityLabel?: string;
	overrideJSX?: ReactNode;
}

interface ListItemContentData<Data = unknown> extends Aligned {
	data: Data;
	render(data: Data): ReactNode;
}

export interface ListItemProps {
	id: string;
	primaryText?: string;
	// biome-ignore lint/suspicious/noExplicitAny: each row has its own type of data
	content?: ListItemContentData<any>;
	firstColumn?: FirstColumn;
	lastColumn?: LastColumn;
	onPress?: () => void;
	isActive?: boolean;
	/** The row's name in monitoring. */
	observabilityLabel?: string;
	/** Renders the whole row. The item's other fields are ignored. */
	// biome-ignore lint/suspicious/noExplicitAny: as for `content`
	renderOverride?: { data: any; render(data: any): ReactNode };
	/** The item has margins, and so needs no dividers. */
	hasOwnMargins?: boolean;
}
