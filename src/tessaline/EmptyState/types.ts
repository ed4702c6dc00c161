import type { ButtonProps } from "../Button";
import type { IconName } from "../Icon";
import type { ColorName } from "../theme";

export interface EmptyStateProps {
	icon?: IconName;
	iconColor?: ColorName;
	title?: string;
	description?: string;
	primaryAction?: ButtonProps;
	secondaryAction?: ButtonProps;
}
