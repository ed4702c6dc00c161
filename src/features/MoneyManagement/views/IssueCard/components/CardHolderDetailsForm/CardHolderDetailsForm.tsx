import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { MONEY_MANAGEMENT_ROUTE, open } from "@/navigation/routes";
import { Form } from "@/tessaline";
import { useSetMoneyManagementStore } from "../../../../context";
import type { ManagedAccountAddress } from "../../../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import type { EligibleUser } from "../../../../hooks/useUsersEligibleForCardsQuery";
import { StepButtons, TypingReport } from "../../StepFrame";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { useIssueCardWizard } from "../../wizard";
import { CardHolderDetailsFormContent, type HolderValues } from "./CardHolderDetailsFormContent";
import { messages } from "./messages";

interface CardHolderDetailsFormProps {
	selectedUserId?: string;
	usersEligibleForCard?: readonly EligibleUser[];
	billingAddress?: ManagedAccountAddress;
	onTyped: () => void;
}

/** The card holder, by their legal name. */
export function CardHolderDetailsForm({
	selectedUserId,
	usersEligibleForCard,
	billingAddress,
	onTyped,
}: CardHolderDetailsFormProps) {
	const { formatMessage } = useIntl();
	const { formData, setFormData, nextStep } = useIssueCardWizard();
	const setStore = useSetMoneyManagementStore();
	const navigation = useNavigation();
	useIssueCardNavigationOptions(formatMessage(messages.modalTitle));

	const { teamMemberId = selectedUserId ?? "", ...held } = formData.current;
	const member = usersEligibleForCard?.find(({ id }) => id === teamMemberId);
	/**
	 * Whether the user has pressed "Back" to choose another card holder. Each attempt to leave resets this, since the
	 * user may have stayed after an earlier one.
	 */
	const choosesAgain = useRef(false);
	useEffect(() => {
		const stop = navigation.addListener("beforeRemove", () => {
			choosesAgain.current = false;
		});
		return () => {
			stop();
			if (choosesAgain.current) setStore((state) => ({ ...state, isCardIssuingDeepLink: true }));
		};
	}, [navigation, setStore]);
	const chooseSomebodyElse = () => {
		open(MONEY_MANAGEMENT_ROUTE, {});
		choosesAgain.current = true;
	};
	return (
		<Form<HolderValues>
			initialValues={{
				teamMemberId,
				firstName: held.firstName ?? "",
				lastName: held.lastName ?? "",
				nameOnCard: held.nameOnCard,
				dateOfBirth: held.dateOfBirth,
				phoneNumber: held.phoneNumber ?? member?.phone?.raw ?? "",
			}}
			onSubmit={async ({ dateOfBirth, nameOnCard, ...values }) => {
				choosesAgain.current = false;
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
					onBack={chooseSomebodyElse}
				/>
			)}
		>
			<TypingReport onTyped={onTyped} />
			<CardHolderDetailsFormContent
				usersEligibleForCard={usersEligibleForCard}
				billingAddress={billingAddress}
			/>
		</Form>
	);
}
