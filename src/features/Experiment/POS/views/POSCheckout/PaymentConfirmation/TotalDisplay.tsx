import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Typography, useAnnounceChange } from "@/tessaline";
import { useAmountSize } from "../useAmountSize";

/** The total in large figures. */
export function TotalDisplay({ total }: { total: number }) {
	const styles = useStyles();
	const formatCurrency = useCurrencyFormat();
	const formattedTotal = formatCurrency(total) ?? "";
	const textSize = useAmountSize(formattedTotal);
	useAnnounceChange(formattedTotal);
	return (
		<View style={styles.total}>
			<Typography
				fontFamily="display"
				fontWeight="extraBold"
				color="heading"
				align="center"
				allowFontScaling={false}
				UNSAFE_style={{ textStyle: textSize }}
			>
				{formattedTotal}
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	total: { marginVertical: tokens["space-larger"] },
}));
