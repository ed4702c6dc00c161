import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	ActivityIndicator,
	buildThemedStyles,
	Icon,
	InlineLabel,
	PressableRow,
	Typography,
} from "@/tessaline";
import { PaymentMethodIcon } from "../../components/PaymentMethodIcon";
import type { PaymentMethodOption } from "../../types";
import { messages } from "./messages";

interface MethodRowProps {
	option: PaymentMethodOption;
	onSelect: (option: PaymentMethodOption) => void;
	/** The row was pressed, and its screen opens in a moment. */
	isWaiting: boolean;
	isLast: boolean;
}

/** One payment method in the list. */
export function MethodRow({ option, onSelect, isWaiting, isLast }: MethodRowProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { icon, bankName, brand, defaultMethod, isExpired, getLabel } = option;
	const accessibilityLabel = [
		bankName ?? brand,
		getLabel(),
		defaultMethod && formatMessage(messages.defaultMethod),
		isExpired && formatMessage(messages.expired),
	]
		.filter(Boolean)
		.join(", ");
	return (
		<PressableRow
			onPress={() => onSelect(option)}
			accessibilityLabel={accessibilityLabel}
			accessibilityState={{ busy: isWaiting }}
			style={styles.row}
		>
			<View style={styles.icon}>
				{/* A saved method has a logo, all others have an icon. */}
				<PaymentMethodIcon bankName={bankName} brand={brand} />
				{icon ? <Icon name={icon} color="greyBlue" /> : null}
			</View>
			<View style={[styles.content, !isLast && styles.line]}>
				<View style={styles.label}>
					<Typography color="text" fontWeight="semiBold" selectable={false}>
						{getLabel()}
					</Typography>
					{defaultMethod ? (
						<InlineLabel size="smaller" transform="none" color="greyBlue">
							{formatMessage(messages.defaultMethod)}
						</InlineLabel>
					) : null}
					{isExpired ? (
						<InlineLabel size="smaller" transform="none" color="red">
							{formatMessage(messages.expired)}
						</InlineLabel>
					) : null}
				</View>
				{isWaiting ? <ActivityIndicator /> : <Icon name="arrowRight" color="interactive" />}
			</View>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
	},
	icon: { width: 40 },
	content: {
		flex: 1,
		flexDirection: "row",
		alignItems: "center",
		minHeight: 62,
		paddingVertical: tokens["space-small"],
		gap: tokens["space-small"],
	},
	line: {
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	label: {
		flex: 1,
		flexDirection: "row",
		flexWrap: "wrap",
		alignItems: "center",
		gap: tokens["space-slim"],
	},
}));
