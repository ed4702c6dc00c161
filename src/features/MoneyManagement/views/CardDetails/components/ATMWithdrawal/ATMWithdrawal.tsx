import { useRef } from "react";
import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { ActionItem, type ContentOverlayHandle } from "@/tessaline";
import { useFormatCurrencyString } from "../../../../formats";
import { ATMWithdrawalOverlay } from "./ATMWithdrawalOverlay";
import { messages } from "./messages";

interface ATMWithdrawalProps {
	/** 0 allows no cash; null means the processor's own limit. */
	dailyAtmLimitAmount?: number | null;
	canEditAtmLimit: boolean;
	cardId: string;
}

export function ATMWithdrawal({
	dailyAtmLimitAmount,
	canEditAtmLimit,
	cardId,
}: ATMWithdrawalProps) {
	const { formatMessage } = useIntl();
	const amount = useFormatCurrencyString(dailyAtmLimitAmount);
	const limitOverlayRef = useRef<ContentOverlayHandle>(null);
	const limitText = amount
		? `${amount} ${formatMessage(messages.atmWithdrawalLimitDisplayText)}`
		: formatMessage(messages.atmWithdrawalLimitDisplayTextDefault);
	const isDisabled = dailyAtmLimitAmount === 0;
	return (
		<>
			<ActionItem
				actionIconAlignment="center"
				onPress={canEditAtmLimit ? () => limitOverlayRef.current?.open() : undefined}
				testID="atmWithdrawalActionItem"
			>
				<TitledDetail
					title={formatMessage(messages.atmWithdrawalLimitTitle)}
					displayText={
						isDisabled ? formatMessage(messages.atmWithdrawalLimitDisplayTextDisabled) : limitText
					}
				/>
			</ActionItem>
			<ATMWithdrawalOverlay
				overlayRef={limitOverlayRef}
				cardId={cardId}
				dailyAtmLimitAmount={dailyAtmLimitAmount}
			/>
		</>
	);
}
