import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { saveOutcomeOf } from "@/graphql/submit";
import { useFormattedDate } from "@/hooks/useAccountFormats";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { haptics } from "@/platform/haptics";
import { showToast } from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { dailyAtmLimitOf } from "../../../../components/ATMControls";
import type { ManagedAccountAddress } from "../../../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import type { NewCard } from "../../../../hooks/useCreateCardHolderAndIssueCard";
import { useMakeHandle2FAErrors } from "../../../../hooks/useMakeHandle2FAErrors";
import { moneyManagementEmitter } from "../../../../moneyManagementEmitter";
import { StepButtons } from "../../StepButtons";
import { CardAlreadyIssuedError, type useIssueCard } from "../../useIssueCard";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { type CardData, type CardFailure, useIssueCardWizard } from "../../wizard";
import { removeNonNumericCharacters } from "../CardHolderDetailsForm";
import { outcomeMessages as outcomes } from "../Result";
import { EnteredDetails } from "./EnteredDetails";
import { messages } from "./messages";

interface ReviewAndConfirmProps {
	issueOnce: ReturnType<typeof useIssueCard>;
	billingAddress?: ManagedAccountAddress;
	fetchBillingAddress: () => Promise<ManagedAccountAddress | undefined>;
	setLoading: (isLoading: boolean) => void;
}

/** The review, and the button that issues the card: exactly once, even if the response gets lost. */
export function ReviewAndConfirm({
	issueOnce,
	billingAddress,
	fetchBillingAddress,
	setLoading,
}: ReviewAndConfirmProps) {
	const { formatMessage } = useIntl();
	const formatDate = useFormattedDate();
	const wizard = useIssueCardWizard();
	const handle2FAErrors = useMakeHandle2FAErrors();
	useIssueCardNavigationOptions(formatMessage(messages.modalTitle));
	const isMounted = useIsMounted();

	// The earlier steps have made sure that all fields are set.
	const cardData = wizard.formData.current as CardData;
	/** Shows the outcome, in a toast if the user has left meanwhile. */
	const showOutcome = (outcome: string, failure?: CardFailure) => {
		moneyManagementEmitter.emit("refreshMoneyHome", undefined);
		wizard.setFormError(failure);
		if (!isMounted()) return showToast({ message: outcome, bottomTabsVisible: true });
		setLoading(false);
		wizard.goToStep(wizard.stepCount + 1);
	};
	const describeFailure = (error: unknown): CardFailure => {
		if (error instanceof CardAlreadyIssuedError)
			return {
				title: formatMessage(outcomes.earlierTitle, { cardHolderFirstName: error.firstName }),
				message: formatMessage(outcomes.earlierMessage),
			};
		if (saveOutcomeOf(error) === "unconfirmed")
			return {
				title: formatMessage(outcomes.mayHaveBeenAdded),
				message: formatMessage(outcomes.lookFirst),
			};
		return { title: formatMessage(outcomes.errorTitle) };
	};
	const [issueCard, isIssuing] = useOneAtATime(async () => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		setLoading(true);
		try {
			const address = billingAddress ?? (await fetchBillingAddress());
			await issueOnce(toNewCard(cardData, formatDate(cardData.dateOfBirth, "ISO8601"), address));
			haptics.success();
			showOutcome(
				formatMessage(outcomes.successTitle, { cardHolderFirstName: cardData.firstName }),
			);
		} catch (error) {
			// If the service asks for a code first, the request is repeated afterwards.
			if (handle2FAErrors(error, () => void issueCard())) return setLoading(false);
			haptics.error();
			const failure = describeFailure(error);
			showOutcome(failure.title, failure);
		}
	});
	return (
		<BottomBarLayout
			barElement={
				<>
					{isIssuing ? <UnconfirmedRequestNotice /> : null}
					<StepButtons
						label={formatMessage(messages.saveButtonLabel)}
						onPress={() => void issueCard()}
						loading={isIssuing}
						backLabel={formatMessage(messages.backButtonLabel)}
						onBack={wizard.previousStep}
					/>
				</>
			}
		>
			<ScrollView>
				<EnteredDetails data={cardData} billingAddress={billingAddress} />
			</ScrollView>
		</BottomBarLayout>
	);
}

function toNewCard(
	data: CardData,
	dateOfBirth: string,
	billingAddress: ManagedAccountAddress | undefined,
): NewCard {
	const { street1, street2, city, province, postalCode, country } = data.shippingAddress;
	return {
		userId: data.teamMemberId,
		legalFirstName: data.firstName,
		legalLastName: data.lastName,
		nameOnCard: data.nameOnCard,
		dateOfBirth,
		phoneNumber: removeNonNumericCharacters(data.phoneNumber),
		billingAddress: billingAddress && {
			street: billingAddress.street,
			city: billingAddress.city,
			province: billingAddress.province,
			postalCode: billingAddress.postalCode,
			country: billingAddress.country,
		},
		shippingAddress: {
			street1,
			street2: street2 || undefined,
			city,
			province,
			postalCode,
			country,
		},
		spendingLimits: [
			{ amount: Number(data.spendingLimit.amount), interval: data.spendingLimit.interval },
		],
		blockedSpendingCategories: data.blockedSpendingCategoryKeys,
		dailyAtmLimit: dailyAtmLimitOf(data.atmWithdrawals),
	};
}
