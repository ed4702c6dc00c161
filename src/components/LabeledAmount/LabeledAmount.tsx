import { useIntl } from "react-intl";
import { View } from "react-native";
import { BriskoPaymentTransactionStatus as Status } from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import {
	buildThemedStyles,
	Content,
	PressableRow,
	type SpaceName,
	StatusLabel,
	Text,
	type TextEmphasis,
} from "@/tessaline";
import { messages } from "./messages";

interface LabeledAmountProps {
	label?: string;
	amount?: number | null;
	description?: string;
	onPress?: () => void;
	/** The status of a payment. */
	status?: Status;
	emphasis?: TextEmphasis;
	/** The margins of the row. By default, it is aligned with the other amounts of a bill. */
	spacing?: SpaceName;
	/** False if a press only shows the amount. */
	editable?: boolean;
	hideAmount?: boolean;
	/** False while the amount is unknown. */
	isAmountKnown?: boolean;
	hasRefunds?: boolean;
}

/** The labels for payments that didn't simply succeed. */
const statusLabels = {
	[Status.PENDING]: { text: messages.statusPending, type: "warning" },
	[Status.IN_DISPUTE]: { text: messages.statusInDispute, type: "warning" },
	[Status.DISPUTED]: { text: messages.statusDisputed, type: "critical" },
	[Status.FAILED]: { text: messages.statusFailed, type: "critical" },
} as const;

const hasStatusLabel = (status: Status | undefined): status is keyof typeof statusLabels =>
	status !== undefined && status in statusLabels;

const isStruckThrough = (status: Status | undefined, hasRefunds: boolean) =>
	status === Status.DISPUTED ||
	status === Status.FAILED ||
	(status === Status.IN_DISPUTE && hasRefunds);

/** A label on the left, with its amount on the right. */
export function LabeledAmount({
	label,
	amount,
	description,
	onPress,
	status,
	emphasis,
	editable = true,
	spacing,
	hideAmount = false,
	isAmountKnown = true,
	hasRefunds = false,
}: LabeledAmountProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const formattedAmount = isAmountKnown ? formatCurrency(amount ?? 0) : "–";
	const isInteractive = Boolean(onPress) && editable;
	const statusLabel = hasStatusLabel(status) ? statusLabels[status] : undefined;
	const statusText = statusLabel ? formatMessage(statusLabel.text) : "";
	const content = (
		<View style={styles.row}>
			<View style={styles.texts}>
				<View style={styles.label}>
					<Text emphasis={emphasis}>{label}</Text>
					{statusLabel ? (
						<View style={styles.status}>
							<StatusLabel text={statusText} status={statusLabel.type} alignment="start" />
						</View>
					) : null}
				</View>
				{description ? <Text level="textSupporting">{description}</Text> : null}
			</View>
			{hideAmount ? null : (
				<View style={styles.amount}>
					<Text
						align="end"
						variation={isInteractive ? "interactive" : "base"}
						emphasis={emphasis || isInteractive ? "strong" : undefined}
						strikeThrough={isStruckThrough(status, hasRefunds)}
					>
						{formattedAmount}
					</Text>
				</View>
			)}
		</View>
	);
	const row = spacing ? (
		<Content spacing={spacing}>{content}</Content>
	) : (
		<View style={onPress ? styles.pressableRow : styles.plainRow}>{content}</View>
	);
	if (!onPress) return row;
	return (
		<PressableRow
			onPress={onPress}
			accessibilityLabel={[label, statusText, description, !hideAmount && formattedAmount]
				.filter(Boolean)
				.join(", ")}
		>
			{row}
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	/** Amounts that are added up are close together; one that can be pressed needs a larger touch area. */
	plainRow: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-smaller"] },
	pressableRow: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-smaller"] + tokens["space-smaller"] + tokens["space-smallest"],
	},
	row: { flexDirection: "row", columnGap: tokens["space-slim"] },
	texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
	label: { flexDirection: "row", flexWrap: "wrap", columnGap: tokens["space-small"] },
	status: { marginTop: tokens["space-minuscule"] },
	amount: { justifyContent: "center" },
}));
