import { Typography } from "../Typography";
import { tokens } from "../theme";
import type { ActionLabelProps } from "./types";

/** The text of an element that can be pressed. */
export const ActionLabel = ({
	children,
	variation = "interactive",
	type = "default",
	disabled = false,
	align = "center",
	onTextLayout,
}: ActionLabelProps) => (
	<Typography
		color={disabled ? "disabled" : variation}
		fontWeight={type === "cardTitle" ? "bold" : "semiBold"}
		lineHeight="tight"
		align={align}
		maxFontScaleSize={tokens["typography--fontSize-large"]}
		selectable={false}
		onTextLayout={onTextLayout}
	>
		{children}
	</Typography>
);
