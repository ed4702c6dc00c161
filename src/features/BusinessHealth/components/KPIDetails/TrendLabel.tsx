import { View } from "react-native";
import { buildThemedStyles, InlineLabel } from "@/tessaline";

const increase = { color: "green", arrow: "↑\u00a0" } as const;
const noChange = { color: "greyBlue", arrow: "" } as const;
const decrease = { color: "red", arrow: "↓\u00a0" } as const;

function getTrend(percentChange: number) {
	if (percentChange > 0) return increase;
	return percentChange < 0 ? decrease : noChange;
}

// Formatted the same in every language.
const percentFormat = new Intl.NumberFormat("en", { style: "percent", maximumFractionDigits: 0 });

/** The change against the period before, in whole percent. */
export function TrendLabel({ value }: { value: number }) {
	const styles = useStyles();
	const { color, arrow } = getTrend(value);
	const percentage = percentFormat.format(Math.abs(value) / 100);
	return (
		<View style={styles.column}>
			<InlineLabel color={color} size="small" transform="none" alignment="end">
				{`${arrow}${percentage}`}
			</InlineLabel>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ column: { minWidth: 66 } }));
