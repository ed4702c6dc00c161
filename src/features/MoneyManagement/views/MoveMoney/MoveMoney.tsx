import { useState } from "react";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import type { MoneyAccount } from "../../hooks/useFetchLatestMoneyManagementAccount";
import { MoveMoneyForm } from "./components/MoveMoneyForm";
import { MoveMoneyInitialState } from "./components/MoveMoneyInitialState";
import { MoveMoneyReview } from "./components/MoveMoneyReview";
import { MoveMoneySelectACHSubmissionType } from "./components/MoveMoneySelectACHSubmissionType";
import { Results } from "./components/Results";
import { MoveMoneyWizardStepWrapper } from "./MoveMoneyWizardStepWrapper";
import { useSendTransfer } from "./useSendTransfer";
import { DEFAULT_EXPRESS_TRANSFER_FEE_PERCENTAGE, MoveMoneyFormWizard } from "./wizard";

interface MoveMoneyProps {
	moneyManagementAccount: MoneyAccount | undefined;
}

export function MoveMoney({ moneyManagementAccount: account }: MoveMoneyProps) {
	const [isBusy, setIsBusy] = useState(false);
	// Checking whether the money was sent takes up to half a minute, and continues if the user leaves.
	const isChecking = useIsChecking();
	useConfirmBeforeBack({ alwaysPreventBack: isBusy && !isChecking, shouldShowAlert: false });
	// Above the steps, since it remembers the attempts of this screen. In the review, it would forget them when the user goes
	// back a step, and the next press would report a transfer of this screen as sent earlier.
	const sendOnce = useSendTransfer();
	const expressFeePercentage =
		account?.sameDayTransferFee ?? DEFAULT_EXPRESS_TRANSFER_FEE_PERCENTAGE;
	return (
		<MoveMoneyFormWizard
			stepWrapper={<MoveMoneyWizardStepWrapper />}
			resultsComponent={<Results expressFeePercentage={expressFeePercentage} />}
		>
			<MoveMoneyInitialState setLoading={setIsBusy} />
			<MoveMoneySelectACHSubmissionType expressFeePercentage={expressFeePercentage} />
			<MoveMoneyForm
				availableBalance={account?.availableBalance}
				dailyStandardAchLimit={account?.dailyStandardAchLimitAvailable}
				dailyExpressAchLimit={account?.dailySameDayAchLimitAvailable}
				expressFeePercentage={expressFeePercentage}
			/>
			<MoveMoneyReview
				sendOnce={sendOnce}
				setLoading={setIsBusy}
				expressFeePercentage={expressFeePercentage}
			/>
		</MoveMoneyFormWizard>
	);
}
