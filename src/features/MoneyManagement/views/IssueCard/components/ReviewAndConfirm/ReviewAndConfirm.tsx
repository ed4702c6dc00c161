import { useEffect } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { useFormattedDate } from "@/hooks/useAccountFormats";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { haptics } from "@/platform/haptics";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { dailyAtmLimitOf } from "../../../../components/ATMControls";
import type { ManagedAccountAddress } from "../../../../hooks/useBriskoPaymentsManagedAccountAddressQuery";
import type { NewCard } from "../../../../hooks/useCreateCardHolderAndIssueCard";
import { useMakeHandle2FAErrors } from "../../../../hooks/useMakeHandle2FAErrors";
import { MayHaveGoneThrough } from "../../../../hooks/useSendOnce";
import { moneyManagementEmitter } from "../../../../moneyManagementEmitter";
import { StepButtons } from "../../StepFrame";
import type { useIssueCard } from "../../useIssueCard";
import { useIssueCardNavigationOptions } from "../../useIssueCardNavigationOptions";
import { type CardData, useIssueCardWizard } from "../../wizard";
import { removeNonNumericCharacters } from "../CardHolderDetailsForm";
import { EnteredDetails } from "./EnteredDetails";
import { messages } from "./messages";

interface ReviewAndConfirmProps {
	issueCard: ReturnType<typeof useIssueCard>;
	billingAddress?: ManagedAccountAddress;
	fetchBillingAddress: () => Promise<ManagedAccountAddress | undefined>;
	setLoading: (isLoading: boolean) => void;
}

/** The last look, and the button that has the card made: once, whatever becomes of the answer. */
export function ReviewAndConfirm({
	issueCard: { begin, sendOnce },
	billingAddress,
	fetchBillingAddress,
	setLoading,
}: ReviewAndConfirmProps) {
	const { formatMessage } = useIntl();
	const formatDate = useFormattedDate();
	const wizard = useIssueCardWizard();
	const handle2FAErrors = useMakeHandle2FAErrors();
	useIssueCardNavigationOptions(formatMessage(messages.modalTitle));
	useEffect(begin, [begin]);

	// Every step before this one has seen to it that its fields are there.
	const data = wizard.formData.current as CardData;
	const showResult = () => {
		setLoading(false);
		wizard.goToStep(wizard.stepCount + 1);
	};
	const [send, isSending] = useOneAtATime(async () => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		setLoading(true);
		try {
			const address = billingAddress ?? (await fetchBillingAddress());
			await sendOnce(toNewCard(data, formatDate(data.dateOfBirth, "ISO8601"), address));
			wizard.setFormError();
			haptics.success();
			moneyManagementEmitter.emit("refreshMoneyHome", undefined);
			showResult();
		} catch (error) {
			// The service wants a code first; it comes back here with it.
			if (handle2FAErrors(error, () => void send())) return setLoading(false);
			haptics.error();
			const isUnsure = error instanceof MayHaveGoneThrough;
			if (isUnsure) moneyManagementEmitter.emit("refreshMoneyHome", undefined);
			wizard.setFormError({ isUnsure });
			showResult();
		}
	});
	return (
		<BottomBarLayout
			barElement={
				<StepButtons
					label={formatMessage(messages.saveButtonLabel)}
					onPress={() => void send()}
					loading={isSending}
					backLabel={formatMessage(messages.backButtonLabel)}
					onBack={wizard.previousStep}
				/>
			}
		>
			<ScrollView>
				<EnteredDetails data={data} billingAddress={billingAddress} />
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
