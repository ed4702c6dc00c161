import { View } from "react-native";
import { buildThemedStyles, ScreenReaderGroup, Text } from "@/tessaline";

interface SummaryRowProps {
	label: string;
	value?: string;
	/** The sum of the rows above. */
	isTotal?: boolean;
}

export function SummaryRow({ label, value, isTotal = false }: SummaryRowProps) {
	const styles = useStyles();
	const emphasis = isTotal ? "strong" : undefined;
	return (
		<ScreenReaderGroup>
			<View style={styles.row} accessible>
				<View style={styles.label}>
					<Text emphasis={emphasis}>{label}</Text>
				</View>
				<Text emphasis={emphasis} align="end">
					{value}
				</Text>
			</View>
		</ScreenReaderGroup>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", gap: tokens["space-slim"] },
	label: { flex: 1 },
}));
