import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import type { ParamsOf } from "@/navigation/routes";
import { device } from "@/platform/device";
import { Announced, Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { messages } from "./messages";
import { PaymentStatusIcon } from "./PaymentStatusIcon";
import { useIsSale } from "./usePaymentModalAction";

type Props = Pick<ParamsOf<"PaymentOutcome">, "paymentOutcomeMessage" | "isUnclear"> & {
	onBack: () => void;
};

/** Nothing was charged, or the outcome is unknown. The sale itself is kept. */
export function PaymentFailedView({ paymentOutcomeMessage, isUnclear, onBack }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isSale = useIsSale();
	// An unknown outcome must be read, or the seller charges again.
	const showsGivenReason = isUnclear || device.system() !== "ios";
	const givenReason = showsGivenReason ? paymentOutcomeMessage : undefined;
	const reason = givenReason || formatMessage(messages.paymentFailedText);
	return (
		<BottomBarLayout
			barElement={
				<Button
					label={formatMessage(isSale ? messages.backToPaymentMethodLabel : messages.tryAgainLabel)}
					onPress={onBack}
				/>
			}
		>
			<ScrollView contentContainerStyle={styles.content}>
				<PaymentStatusIcon isSuccess={false} isUnclear={isUnclear} />
				<Announced style={styles.texts}>
					<Heading level="title" align="center">
						{formatMessage(
							isUnclear ? messages.paymentIncompleteTitle : messages.paymentFailedHeading,
						)}
					</Heading>
					<Text align="center">{reason}</Text>
				</Announced>
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: {
		paddingHorizontal: tokens["space-base"],
		paddingTop: tokens["space-extravagant"],
		gap: tokens["space-large"],
	},
	texts: { gap: tokens["space-small"] },
}));
