import type { ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Text } from "@/tessaline";
import { KPIDetails, type KPIDetailsProps } from "./KPIDetails";

interface Props extends KPIDetailsProps {
	label: string;
	/** Shown below the label. */
	supportingText?: ReactNode;
}

/** A figure with its name before it. */
export function KPIRow({ label, supportingText, ...details }: Props) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<View style={styles.label}>
				<Text
					emphasis={supportingText ? "strong" : undefined}
					variation={supportingText ? undefined : "subdued"}
				>
					{label}
				</Text>
				{supportingText}
			</View>
			<KPIDetails {...details} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingVertical: tokens["space-slim"],
	},
	label: { flex: 1, gap: tokens["space-smallest"] },
}));
