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
	isKnown?: boolean;
	hasRefunds?: boolean;
}

/** The labels for payments that didn't simply succeed. */
const pills = {
	[Status.PENDING]: [messages.statusPending, "warning"],
	[Status.IN_DISPUTE]: [messages.statusInDispute, "warning"],
	[Status.DISPUTED]: [messages.statusDisputed, "critical"],
	[Status.FAILED]: [messages.statusFailed, "critical"],
} as const;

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
	isKnown = true,
	hasRefunds = false,
}: LabeledAmountProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const formatted = isKnown ? formatCurrency(amount ?? 0) : "–";
	const isInteractive = Boolean(onPress) && editable;
	const [pill, tone] = pills[status as keyof typeof pills] ?? [];
	const content = (
		<View style={styles.row}>
			<View style={styles.words}>
				<View style={styles.label}>
					<Text emphasis={emphasis}>{label}</Text>
					{pill ? (
						<View style={styles.pill}>
							<StatusLabel text={formatMessage(pill)} status={tone} alignment="start" />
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
						{formatted}
					</Text>
				</View>
			)}
		</View>
	);
	const row = spacing ? (
		<Content spacing={spacing}>{content}</Content>
	) : (
		<View style={onPress ? styles.target : styles.line}>{content}</View>
	);
	if (!onPress) return row;
	return (
		<PressableRow
			onPress={onPress}
			accessibilityLabel={[
				label,
				pill && formatMessage(pill),
				description,
				!hideAmount && formatted,
			]
				.filter(Boolean)
				.join(", ")}
		>
			{row}
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	/** Amounts that are added up are close together; one that can be pressed needs a larger touch area. */
	line: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-smaller"] },
	target: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-smaller"] + tokens["space-smaller"] + tokens["space-smallest"],
	},
	row: { flexDirection: "row", columnGap: tokens["space-slim"] },
	words: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
	label: { flexDirection: "row", flexWrap: "wrap", columnGap: tokens["space-small"] },
	pill: { marginTop: tokens["space-minuscule"] },
	amount: { justifyContent: "center" },
}));
