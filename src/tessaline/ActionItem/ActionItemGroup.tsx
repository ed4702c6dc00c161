import { Children, Fragment, isValidElement, type ReactNode } from "react";
import { View } from "react-native";
import { Divider } from "../Divider";
import { useStyles } from "./styles";
import type { ActionItemGroupProps, ActionItemProps } from "./types";

const hasIcon = (row: ReactNode) => isValidElement<ActionItemProps>(row) && Boolean(row.props.icon);

/** Rows with lines between them, which start where the rows' texts do. */
export function ActionItemGroup({ children }: ActionItemGroupProps) {
	const styles = useStyles();
	return Children.toArray(children).map((row, position) => (
		<Fragment key={position}>
			{position > 0 ? (
				<View style={[styles.divider, hasIcon(row) && styles.dividerBesideIcon]}>
					<Divider />
				</View>
			) : null}
			{row}
		</Fragment>
	));
}
