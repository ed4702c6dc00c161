import type { ReactNode } from "react";
import { View } from "react-native";
import { Button, buildThemedStyles, Heading } from "@/tessaline";

interface HomeSectionProps {
	title: string;
	/** The label of the button that opens all of it. */
	viewAllLabel: string;
	onViewAll: () => void;
	children: ReactNode;
}

/** A section of Home that shows the first entries, and leads to the rest. */
export function HomeSection({ title, viewAllLabel, onViewAll, children }: HomeSectionProps) {
	const styles = useStyles();
	return (
		<View style={styles.band}>
			<View style={styles.heading}>
				<View style={styles.title}>
					<Heading>{title}</Heading>
				</View>
				<Button
					label={viewAllLabel}
					size="small"
					type="tertiary"
					fullWidth={false}
					onPress={onViewAll}
				/>
			</View>
			{children}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		minHeight: 5 * tokens["space-base"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	heading: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
	title: { flex: 1 },
}));
