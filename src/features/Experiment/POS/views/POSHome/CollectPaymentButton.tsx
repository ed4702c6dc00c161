import { useIntl } from "react-intl";
import { Pressable, View } from "react-native";
import { POS_EXPERIMENT_ROUTE, push } from "@/navigation/routes";
import { buildThemedStyles, Heading, Icon } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	/** Leads to the same steps, with a simulated payment. */
	isDemo?: boolean;
	disabled?: boolean;
}

/**
 * The tile on the point of sale's home that starts an empty sale. It takes no money itself, unlike the button of the
 * same name under a client's payment.
 */
export function CollectPaymentButton({ isDemo = false, disabled = false }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const label = formatMessage(isDemo && !disabled ? messages.tryDemo : messages.collectPayment);
	return (
		<View testID="collect-payment-button-experiment" style={styles.container}>
			<Pressable
				accessibilityRole="button"
				accessibilityLabel={label}
				accessibilityState={{ disabled }}
				disabled={disabled}
				onPress={() => push(POS_EXPERIMENT_ROUTE, { isDemo })}
				style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
			>
				<Icon name="contactlessPayment" size="large" color={disabled ? "disabled" : "green"} />
				<Heading level="subHeading" selectable={false}>
					{label}
				</Heading>
			</Pressable>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	container: {
		width: "100%",
		paddingTop: tokens["space-base"],
		paddingBottom: tokens["space-small"],
	},
	tile: {
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-small"],
		padding: tokens["space-largest"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-high"],
	},
	pressed: { opacity: tokens["opacity-pressed"] },
}));
