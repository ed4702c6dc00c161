import { memo } from "react";
import { type IntlShape, useIntl } from "react-intl";
import { View } from "react-native";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { buildThemedStyles, Heading, Text } from "@/tessaline";
import { CLIENT_STATUS, getStatusLabel } from "@/utils/getStatusLabel";
import { messages } from "./messages";

export const getClientHeaderProps = (
	{ name, isLead }: Pick<ClientRecord, "name" | "isLead">,
	formatMessage: IntlShape["formatMessage"],
) => ({
	title: name,
	status: isLead ? getStatusLabel(CLIENT_STATUS.LEAD, formatMessage) : undefined,
});

type ClientHeaderProps = Pick<ClientRecord, "name" | "isLead" | "balance">;

export const ClientHeader = memo(function ClientHeader({
	name,
	isLead,
	balance,
}: ClientHeaderProps) {
	const { formatMessage } = useIntl();
	const formatAmount = useCurrencyFormat();
	const styles = useStyles();
	return (
		<View accessibilityLabel={formatMessage(messages.clientHeaderComponentA11YLabel)}>
			<WorkObjectViewHeader {...getClientHeaderProps({ name, isLead }, formatMessage)}>
				{/* Nobody without the right to prices gets it. */}
				{typeof balance === "number" ? (
					<View accessible style={styles.balance}>
						<Text level="textSupporting" variation="subdued">
							{formatMessage(messages.balanceLabel)}
						</Text>
						<Heading level="heading">{formatAmount(balance)}</Heading>
					</View>
				) : null}
			</WorkObjectViewHeader>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	balance: { marginTop: -tokens["space-smaller"], marginBottom: tokens["space-smaller"] },
}));
