import { View } from "react-native";
import { buildThemedStyles, InlineLabel } from "@/tessaline";

const trendStyles = {
	positive: { color: "green", indicator: "↑\u00a0" },
	neutral: { color: "greyBlue", indicator: "" },
	negative: { color: "red", indicator: "↓\u00a0" },
} as const;

// Formatted the same in every language.
const percentFormat = new Intl.NumberFormat("en", { style: "percent", maximumFractionDigits: 0 });

/** The change against the period before, in whole percent. */
export function TrendLabel({ value }: { value: number }) {
	const styles = useStyles();
	const { color, indicator } =
		trendStyles[value === 0 ? "neutral" : value > 0 ? "positive" : "negative"];
	return (
		<View style={styles.column}>
			<InlineLabel color={color} size="small" transform="none" alignment="end">
				{`${indicator}${percentFormat.format(Math.abs(value) / 100)}`}
			</InlineLabel>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ column: { minWidth: 66 } }));
