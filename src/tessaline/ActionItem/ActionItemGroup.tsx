import { Children, createContext, Fragment, type ReactNode, useState } from "react";
import { View } from "react-native";
import { Divider } from "../Divider";
import { useStyles } from "./styles";
import type { ActionItemGroupProps } from "./types";

/** A row says whether its text stands beside an icon, however deep inside other components it is. */
export const ReportIconContext = createContext<((hasIcon: boolean) => void) | undefined>(undefined);

/** Rows with lines between them, which start where the rows' texts do. */
export function ActionItemGroup({ children }: ActionItemGroupProps) {
	return Children.toArray(children).map((row, position) =>
		position > 0 ? (
			<RowUnderLine key={position}>{row}</RowUnderLine>
		) : (
			<Fragment key={position}>{row}</Fragment>
		),
	);
}

function RowUnderLine({ children }: { children: ReactNode }) {
	const styles = useStyles();
	const [hasIcon, setHasIcon] = useState(false);
	return (
		<ReportIconContext value={setHasIcon}>
			<View style={[styles.divider, hasIcon && styles.dividerBesideIcon]}>
				<Divider />
			</View>
			{children}
		</ReportIconContext>
	);
}
