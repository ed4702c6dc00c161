import { useCallback, useState } from "react";
import { useIsChecking } from "@/utils/sentOnce";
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
	/** The business's own, as the card processor knows it. */
	billingAddress?: ManagedAccountAddress;
	/** For a line so slow that it isn't there when it is needed. */
	fetchBillingAddress: () => Promise<ManagedAccountAddress | undefined>;
}

/** A card for somebody of the team: who, what for, and a last look. */
export function IssueCard({
	selectedUserId,
	usersEligibleForCard,
	billingAddress,
	fetchBillingAddress,
}: IssueCardProps) {
	const [hasTyped, setHasTyped] = useState(false);
	const [isBusy, setLoading] = useState(false);
	const onTyped = useCallback(() => setHasTyped(true), []);
	const issueOnce = useIssueCard();
	const isChecking = useIsChecking();
	return (
		<IssueCardFormWizard
			stepWrapper={
				<StepFrame
					// It goes on without the person, and may take half a minute.
					hasTyped={hasTyped && !(isBusy && isChecking)}
					isBusy={isBusy && !isChecking}
				/>
			}
			resultsComponent={<Result />}
		>
			<CardHolderDetailsForm
				selectedUserId={selectedUserId}
				usersEligibleForCard={usersEligibleForCard}
				billingAddress={billingAddress}
				onTyped={onTyped}
			/>
			<CardDetailsForm onTyped={onTyped} />
			<ReviewAndConfirm
				issueOnce={issueOnce}
				billingAddress={billingAddress}
				fetchBillingAddress={fetchBillingAddress}
				setLoading={setLoading}
			/>
		</IssueCardFormWizard>
	);
}
