import type { ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Divider } from "@/tessaline";

interface LabeledAmountGroupProps {
	children?: ReactNode;
	/** The first amount of this group is the sum of those above. */
	hasTotal?: boolean;
	/** Nothing follows on the card. */
	isLast?: boolean;
}

export function LabeledAmountGroup({ children, hasTotal, isLast }: LabeledAmountGroupProps) {
	const styles = useStyles();
	return (
		<>
			{hasTotal ? (
				<View style={styles.divider}>
					<Divider size="largest" />
				</View>
			) : null}
			{children}
			{isLast ? <View style={styles.end} /> : null}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	divider: {
		paddingHorizontal: tokens["space-base"],
		paddingTop: tokens["space-small"],
		paddingBottom: tokens["space-slim"],
	},
	end: { height: tokens["space-slim"] },
}));
