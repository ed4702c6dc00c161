/*
 * Collects the limits and the shipping address of the new card as one step of the wizard. The
 * wizard's form data outlives the step: it supplies the initial values, and both buttons write the
 * form's values back to it before the step changes. Continuing goes through the form's submit,
 * while going back stores the values as they are.
 */
import { useRef } from "react";
import { useIntl } from "react-intl";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import { Form, type FormHandle } from "@/tessaline";
import type { AtmWithdrawals } from "../../../../components/ATMControls";
import {
	mapUSAStatesToChangeAddressFormUSAStates,
	UNITED_STATES,
} from "../../../../components/ShippingAddress";
import {
	ATM_WITHDRAWAL_AMOUNT_DEFAULT_FOR_TEAM_MEMBER,
	ATM_WITHDRAWAL_MAX_LIMIT,
} from "../../../../constants";
import { FirstEditReport } from "../../FirstEditReport";
import { StepButtons } from "../../StepButtons";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { type CardData, type ShippingValues, useIssueCardWizard } from "../../wizard";
import { FormContent } from "./FormContent";
import { messages } from "./messages";

/**
 * The `money` level is part of the field names used in FormContent, such as
 * "money.spendingLimit.amount", so both must change together.
 */
interface CardValues {
	money: {
		shipping: ShippingValues;
		spendingLimit: CardData["spendingLimit"];
		blockedSpendingCategoryKeys: string[];
		atmWithdrawals: AtmWithdrawals;
	};
}

/**
 * Entered values win over the defaults. The first step resets `atmWithdrawals` to undefined when
 * another holder is selected, and the defaults here then depend on the new holder: enabled with
 * the maximum for the owner's own card, otherwise disabled with the team member amount.
 */
const createDefaultValues = (enteredData: Partial<CardData>, isOwnersCard: boolean): CardValues => {
	// The province is taken out because the form needs it in another representation. Without an
	// address, both parts are empty.
	const { province, ...shipping } = enteredData.shippingAddress ?? {};
	const atmLimit = isOwnersCard
		? ATM_WITHDRAWAL_MAX_LIMIT
		: ATM_WITHDRAWAL_AMOUNT_DEFAULT_FOR_TEAM_MEMBER;
	return {
		money: {
			shipping: {
				street1: "",
				street2: "",
				city: "",
				postalCode: "",
				country: UNITED_STATES,
				...shipping,
				province: mapUSAStatesToChangeAddressFormUSAStates(province) ?? "",
			},
			spendingLimit: enteredData.spendingLimit ?? { amount: "1000", interval: "DAILY" },
			blockedSpendingCategoryKeys: enteredData.blockedSpendingCategoryKeys ?? [],
			atmWithdrawals: enteredData.atmWithdrawals ?? {
				isEnabled: isOwnersCard,
				atmLimit: String(atmLimit),
			},
		},
	};
};

const toCardData = ({ money }: CardValues): Partial<CardData> => ({
	shippingAddress: money.shipping,
	spendingLimit: money.spendingLimit,
	blockedSpendingCategoryKeys: money.blockedSpendingCategoryKeys,
	atmWithdrawals: money.atmWithdrawals,
});

/** The card's limits, and where it is sent. */
export function CardDetailsForm({ onFirstEdit }: { onFirstEdit: () => void }) {
	const { formatMessage } = useIntl();
	const { formData, setFormData, nextStep, previousStep } = useIssueCardWizard();
	const formRef = useRef<FormHandle<CardValues>>(null);
	const userId = useEncodedUserId();
	const { accountOwner } = useUserContext().user;
	// True only if the signed-in user owns the account and is also the chosen holder. An owner who
	// issues a card to somebody else gets the team member defaults.
	const isOwnersCard = Boolean(accountOwner) && formData.current.teamMemberId === userId;
	useIssueCardNavigationOptions(formatMessage(messages.modalTitle));
	const goBack = () => {
		// Reads the values without submitting, so that incomplete input is kept too.
		if (formRef.current) setFormData(toCardData(formRef.current.getValues()));
		previousStep();
	};
	return (
		<Form<CardValues>
			formRef={formRef}
			initialValues={createDefaultValues(formData.current, isOwnersCard)}
			onSubmit={async (values) => setFormData(toCardData(values))}
			onSubmitSuccess={nextStep}
			renderStickySection={(submit) => (
				<StepButtons
					label={formatMessage(messages.saveButtonLabel)}
					onPress={() => void submit()}
					backLabel={formatMessage(messages.backButtonLabel)}
					onBack={goBack}
				/>
			)}
		>
			<FirstEditReport onFirstEdit={onFirstEdit} />
			<FormContent />
		</Form>
	);
}
