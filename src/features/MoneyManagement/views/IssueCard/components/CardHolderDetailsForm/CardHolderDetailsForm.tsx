import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { MONEY_MANAGEMENT_ROUTE, open } from "@/navigation/routes";
import { Form } from "@/tessaline";
import { useSetMoneyManagementStore } from "../../../../context";
import type { ManagedAccountAddress } from "../../../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import type { EligibleUser } from "../../../../hooks/useUsersEligibleForCardsQuery";
import { FirstEditReport } from "../../FirstEditReport";
import { StepButtons } from "../../StepButtons";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { useIssueCardWizard } from "../../wizard";
import { CardHolderDetailsFormContent, type HolderValues } from "./CardHolderDetailsFormContent";
import { messages } from "./messages";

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
	const setStore = useSetMoneyManagementStore();
	const navigation = useNavigation();
	useIssueCardNavigationOptions(formatMessage(messages.modalTitle));

	const enteredData = formData.current;
	const teamMemberId = enteredData.teamMemberId ?? selectedUserId ?? "";
	const teamMember = usersEligibleForCard?.find(({ id }) => id === teamMemberId);
	/**
	 * Whether the user has pressed "Back" to choose another card holder. Each attempt to leave resets this, since the
	 * user may have stayed after an earlier one.
	 */
	const isChoosingOtherHolderRef = useRef(false);
	useEffect(() => {
		const stopListening = navigation.addListener("beforeRemove", () => {
			isChoosingOtherHolderRef.current = false;
		});
		return () => {
			stopListening();
			if (isChoosingOtherHolderRef.current)
				setStore((state) => ({ ...state, isCardIssuingDeepLink: true }));
		};
	}, [navigation, setStore]);
	const chooseOtherHolder = () => {
		open(MONEY_MANAGEMENT_ROUTE, {});
		// Set only now, since leaving the screen has just reset it.
		isChoosingOtherHolderRef.current = true;
	};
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
				isChoosingOtherHolderRef.current = false;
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
