import { View } from "react-native";
import { PaymentIcon } from "@/components/PaymentIcon";
import { buildThemedStyles, useTessalineTheme } from "@/tessaline";

interface CardBrandRowProps {
	isUSAccount: boolean;
	/** Moves the row sideways, to align it with the texts above. */
	translateXMultiplier?: number;
}

const getBrands = (isUSAccount: boolean) => [
	"Visa Debit",
	"Visa",
	"MasterCard",
	"American Express",
	...(isUSAccount ? ["Discover"] : []),
	"Apple Pay",
	"Google Pay",
];

const DEFAULT_TRANSLATE_X_MULTIPLIER = -5.5;

/** The logos of the cards and wallets that clients can pay with. */
export function CardBrandRow({
	isUSAccount,
	translateXMultiplier = DEFAULT_TRANSLATE_X_MULTIPLIER,
}: CardBrandRowProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	// The row is scaled from its left edge, so the usual value needs no shift.
	const translateX =
		(translateXMultiplier - DEFAULT_TRANSLATE_X_MULTIPLIER) * tokens["space-small"];
	return (
		<View style={[styles.row, { transform: [{ translateX }, { scale: 0.75 }] }]}>
			{getBrands(isUSAccount).map((brand) => (
				<View key={brand} style={styles.brand}>
					<PaymentIcon brand={brand} />
				</View>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		flexWrap: "wrap",
		// Fills the available width after scaling.
		width: "133%",
		transformOrigin: "left",
		alignItems: "center",
		gap: tokens["space-small"],
		marginTop: tokens["space-slim"],
		marginBottom: tokens["space-small"],
	},
	brand: {
		alignItems: "center",
		overflow: "hidden",
		borderWidth: 1,
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-small"],
	},
}));
