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
			totalLimit: toAmount(limits?.singleTransactionLimit),
			testID: "singleTransactionLimit",
			hasDivider: true,
		},
		{
			text: messages.twentyFourHourLimit,
			totalLimit: toAmount(limits?.twentyFourHourTransactionLimit),
			currentUsage: usage ? toAmount(usage.last24Hours) : undefined,
			testID: "twentyFourHourTransactionUsage",
			hasDivider: true,
		},
		{
			text: messages.weekLimit,
			totalLimit: toAmount(limits?.weekTransactionLimit),
			currentUsage: usage ? toAmount(usage.last7Days) : undefined,
			testID: "weekTransactionUsage",
			hasDivider: monthLimit !== 0,
		},
		{
			text: messages.thirtyDayLimit,
			totalLimit: monthLimit,
			currentUsage: usage ? toAmount(usage.last30Days) : undefined,
			testID: "thirtyDayTransactionUsage",
			hasDivider: false,
		},
	];
	return (
		<View style={styles.rows}>
			{rows.map(({ hasDivider, ...row }) =>
				row.totalLimit === 0 ? null : (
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
	totalLimit: number;
	/** Undefined if there is no usage to show. */
	currentUsage?: number;
	testID: string;
}

function LimitRow({ text, totalLimit, currentUsage, testID }: LimitRowProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const formatWholeAmount = useCurrencyFormat(false);
	return (
		<View testID={testID} style={styles.row}>
			<Text>{formatMessage(text, { amount: formatWholeAmount(totalLimit) })}</Text>
			{currentUsage === undefined ? null : (
				<LimitsUsageProgressBar currentUsage={currentUsage} totalLimit={totalLimit} />
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	rows: { paddingBottom: tokens["space-base"], gap: tokens["space-base"] },
	row: { gap: tokens["space-small"] },
}));
