import { Children, createContext, Fragment, type ReactNode, useState } from "react";
import { View } from "react-native";
import { Divider } from "../Divider";
import { useStyles } from "./styles";
import type { ActionItemGroupProps } from "./types";

/** A row reports whether its text is beside an icon, at any depth inside other components. */
export const ReportIconContext = createContext<((hasIcon: boolean) => void) | undefined>(undefined);

/** Rows separated by lines, which are aligned with the rows' texts. */
export function ActionItemGroup({ children }: ActionItemGroupProps) {
	return Children.toArray(children).map((row, index) =>
		index > 0 ? (
			<RowBelowDivider key={index}>{row}</RowBelowDivider>
		) : (
			<Fragment key={index}>{row}</Fragment>
		),
	);
}

function RowBelowDivider({ children }: { children: ReactNode }) {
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
