import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, InlineLabel, ScreenReaderGroup, Typography } from "@/tessaline";
import { PaymentMethodIcon } from "../../components/PaymentMethodIcon";
import type { PaymentMethodOption } from "../../types";
import { messages } from "./messages";

/** The saved card or account that is charged. */
export function VaultedPaymentActionItem({ method }: { method: PaymentMethodOption }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<ScreenReaderGroup>
			<View style={styles.method} accessible>
				<PaymentMethodIcon bankName={method.bankName} brand={method.brand} />
				<Typography color="text" fontWeight="semiBold">
					{method.getLabel()}
				</Typography>
				{method.defaultMethod ? (
					<InlineLabel size="smaller" transform="none" color="greyBlue">
						{formatMessage(messages.defaultPaymentMethodLabel)}
					</InlineLabel>
				) : null}
			</View>
		</ScreenReaderGroup>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	method: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
}));
