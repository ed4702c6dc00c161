import { Fragment } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Divider, Text } from "@/tessaline";
import { LimitsUsageProgressBar } from "./LimitsUsageProgressBar";
import { messages } from "./messages";

/** In cents, like the usage. */
export interface Limits {
	singleTransactionLimit?: number | null;
	twentyFourHourTransactionLimit?: number | null;
	weekTransactionLimit?: number | null;
	monthTransactionLimit?: number | null;
}
export interface Usage {
	last24Hours?: number | null;
	last7Days?: number | null;
	last30Days?: number | null;
}

interface Props {
	/** Known to admins only. */
	usage: Usage | null | undefined;
	limits: Limits | null | undefined;
}

const toAmount = (cents: number | null | undefined) => (cents ?? 0) / 100;

/** The business's transaction limits, and how much of them is used. */
export function LimitsAndUsage({ usage, limits }: Props) {
	const styles = useStyles();
	const monthLimit = toAmount(limits?.monthTransactionLimit);
	const rows: (LimitRowProps & { hasDivider: boolean })[] = [
		{
			text: messages.singleTransactionLimit,
			limit: toAmount(limits?.singleTransactionLimit),
			testID: "singleTransactionLimit",
			hasDivider: true,
		},
		{
			text: messages.twentyFourHourLimit,
			limit: toAmount(limits?.twentyFourHourTransactionLimit),
			usedAmount: usage ? toAmount(usage.last24Hours) : undefined,
			testID: "twentyFourHourTransactionUsage",
			hasDivider: true,
		},
		{
			text: messages.weekLimit,
			limit: toAmount(limits?.weekTransactionLimit),
			usedAmount: usage ? toAmount(usage.last7Days) : undefined,
			testID: "weekTransactionUsage",
			hasDivider: monthLimit !== 0,
		},
		{
			text: messages.thirtyDayLimit,
			limit: monthLimit,
			usedAmount: usage ? toAmount(usage.last30Days) : undefined,
			testID: "thirtyDayTransactionUsage",
			hasDivider: false,
		},
	];
	return (
		<View style={styles.rows}>
			{rows.map(({ hasDivider, ...row }) =>
				row.limit === 0 ? null : (
					<Fragment key={row.testID}>
						<LimitRow {...row} />
						{hasDivider ? <Divider /> : null}
					</Fragment>
				),
			)}
		</View>
	);
}

interface LimitRowProps {
	text: MessageDescriptor;
	limit: number;
	/** Undefined if there is no usage to show. */
	usedAmount?: number;
	testID: string;
}

function LimitRow({ text, limit, usedAmount, testID }: LimitRowProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const formatWholeAmount = useCurrencyFormat(false);
	return (
		<View testID={testID} style={styles.row}>
			<Text>{formatMessage(text, { amount: formatWholeAmount(limit) })}</Text>
			{usedAmount === undefined ? null : (
				<LimitsUsageProgressBar currentUsage={usedAmount} totalLimit={limit} />
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	rows: { paddingBottom: tokens["space-base"], gap: tokens["space-base"] },
	row: { gap: tokens["space-small"] },
}));
