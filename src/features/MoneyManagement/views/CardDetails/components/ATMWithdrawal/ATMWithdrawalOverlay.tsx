import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { Content, type ContentOverlayHandle, Link, Text } from "@/tessaline";
import { CARD_NETWORK_ATM_LOCATOR } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import {
	ATMControls,
	type AtmWithdrawals,
	dailyAtmLimitOf,
} from "../../../../components/ATMControls";
import { EditOverlay } from "../../../../components/EditOverlay";
import { ATM_WITHDRAWAL_MAX_LIMIT } from "../../../../constants";
import { useUpdateMoneyManagementCard } from "../../useChangeCard";
import { useOverlayForm } from "../../useOverlayForm";
import { messages } from "./messages";

interface ATMWithdrawalOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	cardId: string;
	dailyAtmLimitAmount?: number | null;
}

export function ATMWithdrawalOverlay({
	overlayRef,
	cardId,
	dailyAtmLimitAmount,
}: ATMWithdrawalOverlayProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { handleUpdateCard } = useUpdateMoneyManagementCard();
	const { form, setCurrentAsDefaults } = useOverlayForm<{
		money: { atmWithdrawals: AtmWithdrawals };
	}>({
		money: {
			atmWithdrawals: {
				isEnabled: dailyAtmLimitAmount !== 0,
				atmLimit: dailyAtmLimitAmount ? String(dailyAtmLimitAmount) : "",
			},
		},
	});
	return (
		<EditOverlay
			overlayRef={overlayRef}
			title={formatMessage(messages.atmWithdrawalLimitTitle)}
			form={form}
			onSave={async ({ money }) => {
				await handleUpdateCard({ cardId, dailyAtmLimit: dailyAtmLimitOf(money.atmWithdrawals) });
				setCurrentAsDefaults();
			}}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			errorMessage={formatMessage(messages.errorMessage)}
		>
			<Text>
				{formatMessage(messages.withdrawalVisaATM)}
				<Link
					testID="brisko-money-find-atm"
					onPress={() => void openExternalUrl({ url: CARD_NETWORK_ATM_LOCATOR })}
				>
					{formatMessage(messages.findATM)}
				</Link>
			</Text>
			<Content spacing="none" childSpacing="small">
				<ATMControls
					supportText={formatMessage(messages.supportText, {
						maxATMWithdrawalLimit: formatCurrency(ATM_WITHDRAWAL_MAX_LIMIT),
					})}
				/>
			</Content>
		</EditOverlay>
	);
}
