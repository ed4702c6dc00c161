/*
 * Shows the holder's fields and keeps them consistent with the selected team member. A selection
 * passes through `selectTeamMember`, which decides whether typed details survive, and also drops
 * the cash limit from the wizard's data. The stored phone number is filled in separately, because
 * the team may arrive late. The billing address is only displayed and isn't part of the form's
 * values.
 */
import { useEffect } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { TitledDetail } from "@/components/TitledDetail";
import { Masked } from "@/platform/screenSharing";
import { ActionItem, Content, Divider, InputDate } from "@/tessaline";
import { NameInputs } from "../../../../components/NameInputs";
import { formatPlace } from "../../../../formats";
import type { ManagedAccountAddress } from "../../../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import type { EligibleUser } from "../../../../hooks/useUsersEligibleForCardsQuery";
import { useIssueCardWizard } from "../../wizard";
import { messages } from "./messages";
import {
	checkBasicValidPhoneNumber,
	formatPhoneNumber,
	removeNonNumericCharacters,
} from "./phoneNumbers";
import { TeamMemberSelector } from "./TeamMemberSelector";

/**
 * `dateOfBirth` is null after a change of the holder and undefined if it was never entered.
 */
export interface HolderValues {
	teamMemberId: string;
	firstName: string;
	lastName: string;
	nameOnCard?: string;
	dateOfBirth?: Date | null;
	phoneNumber: string;
}

interface CardHolderDetailsFormContentProps {
	usersEligibleForCard?: readonly EligibleUser[];
	billingAddress?: ManagedAccountAddress;
}

export function CardHolderDetailsFormContent({
	usersEligibleForCard,
	billingAddress,
}: CardHolderDetailsFormContentProps) {
	const { formatMessage } = useIntl();
	const { getValues, setValue, reset } = useFormContext<HolderValues>();
	const { setFormData } = useIssueCardWizard();
	// Watched, not just read, since a new selection must render again: it determines the stored
	// phone number and is the key of NameInputs, which is mounted anew for each holder.
	const teamMemberId = useWatch<HolderValues, "teamMemberId">({ name: "teamMemberId" });

	// On a slow connection, the team loads after the user has begun to type.
	const storedPhone = usersEligibleForCard?.find(({ id }) => id === teamMemberId)?.phone?.raw;
	// Fills an empty field only, so a typed number is kept. The effect doesn't depend on the
	// field's value, so a user who clears the number doesn't get it back at once.
	useEffect(() => {
		if (storedPhone && !getValues("phoneNumber")) setValue("phoneNumber", storedPhone);
	}, [storedPhone, getValues, setValue]);

	/** Clears the personal details and the cash limit, which were meant for the previous team member. */
	const selectTeamMember = ({ id, phone }: EligibleUser) => {
		// Selecting the same person again changes nothing, so the typed details stay.
		const previousId = getValues("teamMemberId");
		if (id === previousId) return;
		// With undefined, the next step calculates the default for the new holder. This also runs
		// for the first selection.
		setFormData({ atmWithdrawals: undefined });
		// Details that were typed before anybody was selected stay.
		if (!previousId) return setValue("teamMemberId", id, { shouldValidate: true });
		// The phone number is replaced even if the new holder has none stored, as the former one
		// belongs to somebody else.
		const newHolderValues = {
			teamMemberId: id,
			firstName: "",
			lastName: "",
			nameOnCard: undefined,
			// For undefined, the field would show the former date again.
			dateOfBirth: null,
			phoneNumber: phone?.raw ?? "",
		};
		// Keeping the original defaults makes the form count as edited. Otherwise the new values
		// would become the defaults, and `isDirty` would be false after the switch.
		reset(newHolderValues, { keepDefaultValues: true });
	};
	// The address is optional, and the text below stays empty while there is no street.
	const { street, city, province, postalCode } = billingAddress ?? {};
	return (
		<>
			<TeamMemberSelector
				name="teamMemberId"
				usersEligibleForCard={usersEligibleForCard}
				onSelect={selectTeamMember}
			/>
			<Divider />
			<Content childSpacing="none">
				<NameInputs
					key={teamMemberId}
					setNameOnCard={(name) => setValue("nameOnCard", name)}
					getFirstName={() => getValues("firstName")}
					getLastName={() => getValues("lastName")}
				/>
				<Masked>
					<InputDate
						name="dateOfBirth"
						placeholder={formatMessage(messages.dateOfBirthPlaceholder)}
						maxDate={new Date()}
						validations={{ required: formatMessage(messages.dobRequiredField) }}
					/>
				</Masked>
				<InputPhoneNumber
					name="phoneNumber"
					placeholder={formatMessage(messages.phoneNumberPlaceholder)}
					clearable="always"
					transform={{ input: formatPhoneNumber, output: removeNonNumericCharacters }}
					validations={{
						// Tells a missing number from a wrong one by counting digits: "()" has
						// none and is reported as missing, "555-1234" has 7 and is invalid, "1 555
						// 123 4567" has 11 and passes.
						validate: (phone?: string) => {
							if (!removeNonNumericCharacters(phone))
								return formatMessage(messages.phoneNumberRequiredField);
							const isValid = checkBasicValidPhoneNumber(phone);
							return isValid || formatMessage(messages.phoneNumberInvalidField);
						},
					}}
				/>
			</Content>
			<ActionItem>
				<TitledDetail
					title={formatMessage(messages.billingAddressTitle)}
					displayText={street ? `${street}\n${formatPlace(city, province, postalCode)}` : ""}
				/>
			</ActionItem>
		</>
	);
}
