import { useCallback, useState } from "react";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import type { ManagedAccountAddress } from "../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import type { EligibleUser } from "../../hooks/useUsersEligibleForCardsQuery";
import { CardDetailsForm } from "./components/CardDetailsForm";
import { CardHolderDetailsForm } from "./components/CardHolderDetailsForm";
import { Result } from "./components/Result";
import { ReviewAndConfirm } from "./components/ReviewAndConfirm";
import { StepFrame } from "./StepFrame";
import { useIssueCard } from "./useIssueCard";
import { IssueCardFormWizard } from "./wizard";

interface IssueCardProps {
	selectedUserId?: string;
	usersEligibleForCard?: readonly EligibleUser[];
	/** The business's own address, as the card processor has it. */
	billingAddress?: ManagedAccountAddress;
	/** For connections so slow that the address isn't loaded when it is needed. */
	fetchBillingAddress: () => Promise<ManagedAccountAddress | undefined>;
}

/** Issues a card to a team member: the holder, the limits, a review. */
export function IssueCard({
	selectedUserId,
	usersEligibleForCard,
	billingAddress,
	fetchBillingAddress,
}: IssueCardProps) {
	const [hasEdits, setHasEdits] = useState(false);
	const [isBusy, setIsBusy] = useState(false);
	const onFirstEdit = useCallback(() => setHasEdits(true), []);
	// Above the steps, since it remembers the attempts of this screen. In the review, it would forget them when the user goes
	// back a step, and the next press would report a card of this screen as issued earlier.
	const issueOnce = useIssueCard();
	const isChecking = useIsChecking();
	// The check for a lost response takes up to half a minute, and continues if the user leaves.
	const canLeaveDuringCheck = isBusy && isChecking;
	return (
		<IssueCardFormWizard
			stepWrapper={
				<StepFrame
					hasEdits={hasEdits && !canLeaveDuringCheck}
					isBusy={isBusy && !canLeaveDuringCheck}
				/>
			}
			resultsComponent={<Result />}
		>
			<CardHolderDetailsForm
				selectedUserId={selectedUserId}
				usersEligibleForCard={usersEligibleForCard}
				billingAddress={billingAddress}
				onFirstEdit={onFirstEdit}
			/>
			<CardDetailsForm onFirstEdit={onFirstEdit} />
			<ReviewAndConfirm
				issueOnce={issueOnce}
				billingAddress={billingAddress}
				fetchBillingAddress={fetchBillingAddress}
				setLoading={setIsBusy}
			/>
		</IssueCardFormWizard>
	);
}
