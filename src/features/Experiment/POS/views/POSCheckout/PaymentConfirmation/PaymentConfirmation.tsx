import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { buildThemedStyles, Divider, Typography, useReportScrolled } from "@/tessaline";
import { PosEvent, trackPosEvent } from "../../../utils/posEvents";
import { type ChosenTaxRate, type SaleLine, usePOSCheckoutWizard } from "../wizard";
import { CollectPaymentButtonWrapper } from "./CollectPaymentButtonWrapper";
import { CollectPaymentDemoButton } from "./CollectPaymentDemoButton";
import { LineItemsList } from "./LineItemsList";
import { messages } from "./messages";
import { OrderSummary } from "./OrderSummary";
import { TotalDisplay } from "./TotalDisplay";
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
	// Null if the seller has removed the tax: until this sale ends, it doesn't get the default rate again.
	const [chosenTaxRate, setChosenTaxRate] = useState(formData.current.taxRate);
	const selectedTaxRate =
		chosenTaxRate === undefined ? defaultTaxRate : (chosenTaxRate ?? undefined);
	const amounts = usePosPaymentCalculation({ lineItems, selectedTaxRate });
	/** The amount due as the service reports it, if it differs. */
	const [totalFromService, setTotalFromService] = useState<number>();
	const total = totalFromService ?? amounts.total;
	const changeTaxRate = (taxRate?: ChosenTaxRate) => {
		setFormData({ taxRate: taxRate ?? null });
		setChosenTaxRate(taxRate ?? null);
		setTotalFromService(undefined);
	};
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
					onTaxRateChange={changeTaxRate}
				/>
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], paddingTop: tokens["space-small"] },
}));
