import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import {
	buildThemedStyles,
	Divider,
	ScreenReaderGroup,
	Text,
	Typography,
	useAnnounceChange,
	useReportScrolled,
} from "@/tessaline";
import { PosEvent, trackPosEvent } from "../../../utils/posEvents";
import { useAmountSize } from "../useAmountSize";
import { type ChosenTaxRate, type SaleLine, usePOSCheckoutWizard } from "../wizard";
import { CollectPaymentButtonWrapper } from "./CollectPaymentButtonWrapper";
import { CollectPaymentDemoButton } from "./CollectPaymentDemoButton";
import { messages } from "./messages";
import { OrderSummary } from "./OrderSummary";
import { usePosPaymentCalculation } from "./usePosPaymentCalculation";

interface Props {
	lineItems: readonly SaleLine[];
	defaultTaxRate?: ChosenTaxRate;
	isDemo: boolean;
}

/** What the client sees before paying: the total, and its parts. */
export function PaymentConfirmation({ lineItems, defaultTaxRate, isDemo }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const scrollProps = useReportScrolled();
	const { formData, setFormData, previousStep } = usePOSCheckoutWizard();
	useHardwareBackButton(previousStep);
	// Null if the seller has removed the tax; that holds until this sale ends.
	const [chosenTaxRate, setChosenTaxRate] = useState(formData.current.taxRate);
	const selectedTaxRate =
		chosenTaxRate === undefined ? defaultTaxRate : (chosenTaxRate ?? undefined);
	const amounts = usePosPaymentCalculation({ lineItems, selectedTaxRate });
	/** The amount due as the service reports it, if it differs. */
	const [totalFromService, setTotalFromService] = useState<number>();
	const total = totalFromService ?? amounts.total;
	useEffect(
		() =>
			trackPosEvent(
				isDemo ? PosEvent.ViewedDemoPaymentConfirmation : PosEvent.ViewedPaymentConfirmation,
			),
		[isDemo],
	);
	return (
		<BottomBarLayout
			barElement={
				isDemo ? (
					<CollectPaymentDemoButton />
				) : (
					<CollectPaymentButtonWrapper
						selectedTaxRate={selectedTaxRate}
						total={total}
						isNewTotal={totalFromService !== undefined}
						onNewTotal={setTotalFromService}
					/>
				)
			}
		>
			<ScrollView
				{...scrollProps}
				testID="payment-confirmation-view"
				contentContainerStyle={styles.content}
			>
				<Typography
					accessibilityRole="header"
					fontWeight="extraBold"
					size="jumbo"
					lineHeight="jumbo"
					color="heading"
					align="center"
				>
					{formatMessage(messages.heading)}
				</Typography>
				<TotalDisplay total={total} />
				<LineItemsList lineItems={lineItems} />
				<Divider />
				<OrderSummary
					{...amounts}
					total={total}
					selectedTaxRate={selectedTaxRate}
					onTaxRateChange={(taxRate) => {
						setFormData({ taxRate: taxRate ?? null });
						setChosenTaxRate(taxRate ?? null);
						setTotalFromService(undefined);
					}}
				/>
			</ScrollView>
		</BottomBarLayout>
	);
}

function TotalDisplay({ total }: { total: number }) {
	const styles = useStyles();
	const text = useCurrencyFormat()(total) ?? "";
	const size = useAmountSize(text);
	useAnnounceChange(text);
	return (
		<View style={styles.total}>
			<Typography
				fontFamily="display"
				fontWeight="extraBold"
				color="heading"
				align="center"
				allowFontScaling={false}
				UNSAFE_style={{ textStyle: size }}
			>
				{text}
			</Typography>
		</View>
	);
}

function LineItemsList({ lineItems }: { lineItems: readonly SaleLine[] }) {
	const styles = useStyles();
	const format = useCurrencyFormat();
	return (
		<ScreenReaderGroup>
			<View style={styles.lines}>
				{lineItems.map(({ name, cost }, index) => (
					// Two lines may have the same name.
					<View key={index} style={styles.line} accessible>
						<View style={styles.name}>
							<Text>{name}</Text>
						</View>
						<Text align="end">{format(cost ?? 0)}</Text>
					</View>
				))}
			</View>
		</ScreenReaderGroup>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], paddingTop: tokens["space-small"] },
	total: { marginVertical: tokens["space-larger"] },
	lines: { gap: tokens["space-small"], marginBottom: tokens["space-base"] },
	line: { flexDirection: "row", justifyContent: "space-between" },
	name: { flex: 1, paddingRight: tokens["space-small"] },
}));
