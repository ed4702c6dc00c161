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

const toUnits = (cents: number | null | undefined) => (cents ?? 0) / 100;

/** The business's transaction limits, and how much of them is used. */
export function LimitsAndUsage({ usage, limits }: Props) {
	const styles = useStyles();
	const month = toUnits(limits?.monthTransactionLimit);
	const rows: {
		text: MessageDescriptor;
		limit: number;
		used?: number;
		testID: string;
		hasDivider: boolean;
	}[] = [
		{
			text: messages.singleTransactionLimit,
			limit: toUnits(limits?.singleTransactionLimit),
			testID: "singleTransactionLimit",
			hasDivider: true,
		},
		{
			text: messages.twentyFourHourLimit,
			limit: toUnits(limits?.twentyFourHourTransactionLimit),
			used: usage ? toUnits(usage.last24Hours) : undefined,
			testID: "twentyFourHourTransactionUsage",
			hasDivider: true,
		},
		{
			text: messages.weekLimit,
			limit: toUnits(limits?.weekTransactionLimit),
			used: usage ? toUnits(usage.last7Days) : undefined,
			testID: "weekTransactionUsage",
			hasDivider: month !== 0,
		},
		{
			text: messages.thirtyDayLimit,
			limit: month,
			used: usage ? toUnits(usage.last30Days) : undefined,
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
	used?: number;
	testID: string;
}

function LimitRow({ text, limit, used, testID }: LimitRowProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const formatWhole = useCurrencyFormat(false);
	return (
		<View testID={testID} style={styles.row}>
			<Text>{formatMessage(text, { amount: formatWhole(limit) })}</Text>
			{used === undefined ? null : (
				<LimitsUsageProgressBar currentUsage={used} totalLimit={limit} />
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	rows: { paddingBottom: tokens["space-base"], gap: tokens["space-base"] },
	row: { gap: tokens["space-small"] },
}));
