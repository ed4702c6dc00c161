import { type RefObject, useState } from "react";
import { FormProvider } from "react-hook-form";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import {
	Banner,
	ButtonGroup,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Link,
	Text,
} from "@/tessaline";
import { CARD_NETWORK_ATM_LOCATOR } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import {
	ATMControls,
	type AtmWithdrawals,
	dailyAtmLimitOf,
} from "../../../../components/ATMControls";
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
	const format = useCurrencyFormat();
	const { handleUpdateCard } = useUpdateMoneyManagementCard();
	const { form, settle } = useOverlayForm<{ money: { atmWithdrawals: AtmWithdrawals } }>({
		money: {
			atmWithdrawals: {
				isEnabled: dailyAtmLimitAmount !== 0,
				atmLimit: dailyAtmLimitAmount ? String(dailyAtmLimitAmount) : "",
			},
		},
	});
	const [hasFailed, setHasFailed] = useState(false);
	const [save, isSaving] = useOneAtATime(() =>
		form.handleSubmit(async ({ money }) => {
			setHasFailed(false);
			try {
				await handleUpdateCard({ cardId, dailyAtmLimit: dailyAtmLimitOf(money.atmWithdrawals) });
			} catch {
				return setHasFailed(true);
			}
			settle();
			overlayRef.current?.close();
		})(),
	);
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.atmWithdrawalLimitTitle)}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			keyboardShouldPersistTaps
			isDraggable={false}
		>
			{hasFailed ? <Banner type="error">{formatMessage(messages.errorMessage)}</Banner> : null}
			<FormProvider {...form}>
				<Content>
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
								maxATMWithdrawalLimit: format(ATM_WITHDRAWAL_MAX_LIMIT),
							})}
						/>
					</Content>
					<ButtonGroup>
						<ButtonGroup.PrimaryAction
							label={formatMessage(messages.saveButtonLabel)}
							onPress={() => void save()}
							loading={isSaving}
						/>
					</ButtonGroup>
				</Content>
			</FormProvider>
		</ContentOverlay>
	);
}
