/*
 * Collects the holder's personal details as the first step of the wizard. Values that were entered
 * before come back from the wizard's form data, and submitting stores them there before the next
 * step opens. The back button doesn't go to an earlier step but leaves for the choice of another
 * holder.
 */
import { useIntl } from "react-intl";
import { Form } from "@/tessaline";
import type { ManagedAccountAddress } from "../../../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import type { EligibleUser } from "../../../../hooks/useUsersEligibleForCardsQuery";
import { FirstEditReport } from "../../FirstEditReport";
import { StepButtons } from "../../StepButtons";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { useIssueCardWizard } from "../../wizard";
import { CardHolderDetailsFormContent, type HolderValues } from "./CardHolderDetailsFormContent";
import { messages } from "./messages";
import { useChooseOtherHolder } from "./useChooseOtherHolder";

interface CardHolderDetailsFormProps {
	selectedUserId?: string;
	usersEligibleForCard?: readonly EligibleUser[];
	billingAddress?: ManagedAccountAddress;
	onFirstEdit: () => void;
}

/** The card holder, by their legal name. */
export function CardHolderDetailsForm({
	selectedUserId,
	usersEligibleForCard,
	billingAddress,
	onFirstEdit,
}: CardHolderDetailsFormProps) {
	const { formatMessage } = useIntl();
	const { formData, setFormData, nextStep } = useIssueCardWizard();
	useIssueCardNavigationOptions(formatMessage(messages.modalTitle));

	const enteredData = formData.current;
	// A holder chosen in this form wins over the one from the route. If the screen was opened for
	// A and B was then selected and submitted, returning to this step shows B.
	const teamMemberId = enteredData.teamMemberId ?? selectedUserId ?? "";
	// Undefined while the team is loading. The phone number then starts empty, and the form's
	// content fills it in later.
	const teamMember = usersEligibleForCard?.find(({ id }) => id === teamMemberId);
	const { chooseOtherHolder, keepHolder } = useChooseOtherHolder();
	return (
		<Form<HolderValues>
			initialValues={{
				teamMemberId,
				firstName: enteredData.firstName ?? "",
				lastName: enteredData.lastName ?? "",
				nameOnCard: enteredData.nameOnCard,
				dateOfBirth: enteredData.dateOfBirth,
				phoneNumber: enteredData.phoneNumber ?? teamMember?.phone?.raw ?? "",
			}}
			onSubmit={async ({ dateOfBirth, nameOnCard, ...values }) => {
				// An earlier press on the back button may have left its mark although the user
				// stayed. Without this, closing the screen later would still ask for the list of
				// holders.
				keepHolder();
				// An empty name on the card and a cleared date are both stored as undefined, so
				// later steps have one form of "not given".
				setFormData({
					...values,
					nameOnCard: nameOnCard || undefined,
					dateOfBirth: dateOfBirth ?? undefined,
				});
			}}
			onSubmitSuccess={nextStep}
			renderStickySection={(submit) => (
				<StepButtons
					label={formatMessage(messages.saveButtonLabel)}
					onPress={() => void submit()}
					backLabel={formatMessage(messages.backButtonLabel)}
					onBack={chooseOtherHolder}
				/>
			)}
		>
			<FirstEditReport onFirstEdit={onFirstEdit} />
			<CardHolderDetailsFormContent
				usersEligibleForCard={usersEligibleForCard}
				billingAddress={billingAddress}
			/>
		</Form>
	);
}
