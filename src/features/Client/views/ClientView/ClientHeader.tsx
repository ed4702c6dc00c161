import { memo } from "react";
import { type IntlShape, useIntl } from "react-intl";
import { View } from "react-native";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { Button, buildThemedStyles, Heading, ScreenReaderGroup, Text } from "@/tessaline";
import { CLIENT_STATUS, getStatusLabel } from "@/utils/getStatusLabel";
import { messages } from "./messages";

export const getClientHeaderProps = (
	{ name, isLead }: Pick<ClientRecord, "name" | "isLead">,
	formatMessage: IntlShape["formatMessage"],
) => ({
	title: name,
	status: isLead ? getStatusLabel(CLIENT_STATUS.LEAD, formatMessage) : undefined,
});

interface ClientHeaderProps extends Pick<ClientRecord, "name" | "isLead" | "balance"> {
	/** Only for users who may create work. */
	onCreate?: () => void;
}

export const ClientHeader = memo(function ClientHeader({
	name,
	isLead,
	balance,
	onCreate,
}: ClientHeaderProps) {
	const { formatMessage } = useIntl();
	const formatAmount = useCurrencyFormat();
	const styles = useStyles();
	// Absent without the right to see prices.
	const hasBalance = typeof balance === "number";
	return (
		<View
			accessibilityLabel={formatMessage(messages.clientHeaderComponentA11YLabel)}
			importantForAccessibility="no"
		>
			<WorkObjectViewHeader {...getClientHeaderProps({ name, isLead }, formatMessage)}>
				{hasBalance || onCreate ? (
					<View style={styles.row}>
						{hasBalance ? (
							<ScreenReaderGroup>
								<View accessible style={styles.balance}>
									<Text level="textSupporting" variation="subdued">
										{formatMessage(messages.balanceLabel)}
									</Text>
									<Heading level="heading">{formatAmount(balance)}</Heading>
								</View>
							</ScreenReaderGroup>
						) : null}
						{onCreate ? (
							<Button
								label={formatMessage(messages.createButton)}
								size="small"
								fullWidth={false}
								onPress={onCreate}
							/>
						) : null}
					</View>
				) : null}
			</WorkObjectViewHeader>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		columnGap: tokens["space-base"],
		marginTop: -tokens["space-smaller"],
		marginBottom: tokens["space-smaller"],
	},
	balance: { flexShrink: 1 },
}));
