import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, ScreenReaderGroup, Text } from "@/tessaline";
import type { SaleLine } from "../wizard";

/** What is sold, with its price. */
export function LineItemsList({ lineItems }: { lineItems: readonly SaleLine[] }) {
	const styles = useStyles();
	const formatCurrency = useCurrencyFormat();
	return (
		<ScreenReaderGroup>
			<View style={styles.list}>
				{lineItems.map(({ name, cost }, index) => (
					// Two lines may have the same name.
					<View key={index} style={styles.lineItem} accessible>
						<View style={styles.name}>
							<Text>{name}</Text>
						</View>
						<Text align="end">{formatCurrency(cost ?? 0)}</Text>
					</View>
				))}
			</View>
		</ScreenReaderGroup>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { gap: tokens["space-small"], marginBottom: tokens["space-base"] },
	lineItem: { flexDirection: "row", justifyContent: "space-between" },
	name: { flex: 1, paddingRight: tokens["space-small"] },
}));
