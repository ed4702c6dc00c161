import { View } from "react-native";
import { PaymentIcon } from "@/components/PaymentIcon";
import { buildThemedStyles, Icon } from "@/tessaline";

/** The logo of a saved bank account or card on a small tile. */
export function PaymentMethodIcon({ bankName, brand }: { bankName?: string; brand?: string }) {
	const styles = useStyles();
	if (bankName)
		return (
			<View
				accessibilityRole="image"
				accessibilityLabel={bankName}
				style={[styles.tile, styles.bank]}
				testID="bank-icon"
			>
				<Icon name="bank" size="small" color="informative" />
			</View>
		);
	if (!brand) return null;
	return (
		<View style={styles.tile}>
			<View style={styles.mark}>
				<PaymentIcon brand={brand} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	tile: {
		width: 40,
		height: 24,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-small"],
		overflow: "hidden",
	},
	bank: { backgroundColor: tokens["color-informative--surface"] },
	mark: { transform: [{ scale: 0.78 }] },
}));
