import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import {
	buildThemedStyles,
	Chip,
	type ContentOverlayHandle,
	Disclosure,
	Divider,
	Heading,
	Icon,
	InputPressable,
	Text,
} from "@/tessaline";
import { TIP_RATES, type TipRate, type useTipState } from "../../utils/tips";
import { CustomTipOverlay } from "./CustomTipOverlay";
import { messages } from "./messages";

interface TipsContainerProps extends ReturnType<typeof useTipState> {
	subtotal: number;
	/** Starts folded for a saved card, which is charged on this screen, so that the amounts stay visible. */
	isInitiallyFolded: boolean;
	recordClickedTipsOnMobileCardHeaderEvent: () => void;
	recordSelectedTipRateEvent: (rate: string) => void;
}

/** Lets the payer add a tip. */
export function TipsContainer({
	subtotal,
	isInitiallyFolded,
	selectedTipRate,
	customTipAmount,
	handleTipRateChange,
	handleCustomTipAmountChange,
	recordClickedTipsOnMobileCardHeaderEvent,
	recordSelectedTipRateEvent,
}: TipsContainerProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const [isOpen, setIsOpen] = useState(!isInitiallyFolded);
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const selectRate = (rate: TipRate) => {
		// A second tap on the chosen rate removes the tip.
		const newRate = rate === selectedTipRate ? undefined : rate;
		if (newRate) recordSelectedTipRateEvent(newRate);
		if (newRate === "Custom") overlayRef.current?.open();
		handleTipRateChange(newRate);
	};
	return (
		<View style={styles.band}>
			<Disclosure
				open={isOpen}
				onToggle={() => {
					recordClickedTipsOnMobileCardHeaderEvent();
					setIsOpen(!isOpen);
				}}
				header={
					<View style={styles.header}>
						<Icon name="star" color="interactive" />
						<Heading level="subHeading">{formatMessage(messages.sayThanksWithTip)}</Heading>
					</View>
				}
				content={
					<View style={styles.content}>
						<Text level="textSupporting">{formatMessage(messages.tipDescription)}</Text>
						<Divider />
						<View style={styles.chips} accessibilityRole="radiogroup">
							{TIP_RATES.map((rate) => (
								<Chip
									key={rate}
									label={rate === "Custom" ? formatMessage(messages.customTipLabel) : rate}
									isActive={rate === selectedTipRate}
									inactiveBackgroundColor="surface"
									onPress={() => selectRate(rate)}
								/>
							))}
						</View>
						{selectedTipRate === "Custom" && customTipAmount ? (
							<InputPressable
								placeholder={formatMessage(messages.customTip)}
								value={formatCurrency(customTipAmount)}
								onPress={() => overlayRef.current?.open()}
							/>
						) : null}
					</View>
				}
			/>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.tipBasedOnSubtotal)}
			</Text>
			<CustomTipOverlay
				overlayRef={overlayRef}
				maxTipAmount={subtotal}
				onSubmitCustomTipAmount={handleCustomTipAmountChange}
				onClose={(isSaved) => {
					if (!isSaved && !customTipAmount) handleTipRateChange(undefined);
				}}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		gap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
	},
	header: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
	content: { gap: tokens["space-slim"], paddingBottom: tokens["space-small"] },
	chips: {
		flexDirection: "row",
		flexWrap: "wrap",
		// Offsets the chips' own margins.
		marginHorizontal: -tokens["space-smaller"],
		marginTop: -tokens["space-small"],
	},
}));
