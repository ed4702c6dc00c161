import { useRef } from "react";
import { useIntl } from "react-intl";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { saveOutcomeOf } from "@/graphql/submit";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { haptics } from "@/platform/haptics";
import { Button, Content, Form, type FormHandle, InputText, showToast } from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { useMakeHandle2FAErrors } from "../../../../hooks/useMakeHandle2FAErrors";
import { moneyManagementEmitter } from "../../../../moneyManagementEmitter";
import { messages as wizardMessages } from "../../messages";
import { useMoveMoneyWizardNavigationOptions } from "../../useMoveMoneyWizardNavigationOptions";
import { MoneyAlreadySentError, type Transfer, type useSendTransfer } from "../../useSendTransfer";
import { EXPRESS_OPTION, useMoveMoneyWizard } from "../../wizard";
import { TransferDetails } from "../TransferDetails";
import { messages } from "./messages";

interface Values {
	description: string;
}

interface MoveMoneyReviewProps {
	sendOnce: ReturnType<typeof useSendTransfer>;
	setLoading: (isLoading: boolean) => void;
	expressFeePercentage: number;
}

/** The review, and the button that sends the money: exactly once, even if the response gets lost. */
export function MoveMoneyReview({
	sendOnce,
	setLoading,
	expressFeePercentage,
}: MoveMoneyReviewProps) {
	const { formatMessage } = useIntl();
	const wizard = useMoveMoneyWizard();
	const formRef = useRef<FormHandle<Values>>(null);
	const handle2FAErrors = useMakeHandle2FAErrors();
	const formatCurrency = useCurrencyFormat();
	const isMounted = useIsMounted();

	const saveDescription = () =>
		wizard.setFormData({ description: formRef.current?.getValues("description") });
	/** Shows the outcome, in a toast if the user has left meanwhile. */
	const showOutcome = (outcome: string) => {
		moneyManagementEmitter.emit("refreshMoneyHome", undefined);
		if (!isMounted()) return showToast({ message: outcome, bottomTabsVisible: true });
		setLoading(false);
		wizard.goToStep(wizard.stepCount + 1);
	};
	const describeFailure = (error: unknown) => {
		if (error instanceof MoneyAlreadySentError) {
			const amount = formatCurrency(error.amount);
			return {
				title: formatMessage(messages.earlierTitle),
				message: formatMessage(messages.earlierMessage, { amount }),
				isSentBefore: true,
			};
		}
		const isUnconfirmed = saveOutcomeOf(error) === "unconfirmed";
		return {
			title: formatMessage(messages.errorTitle),
			message: formatMessage(isUnconfirmed ? messages.mayHaveGoneThrough : messages.errorMessage),
		};
	};
	const [sendTransfer, isSending] = useOneAtATime(async () => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		setLoading(true);
		saveDescription();
		const { amount, description, stripePaymentMethodId, achSubmission, last4 } =
			wizard.formData.current;
		const transfer: Transfer = {
			input: {
				amount: Number(amount),
				description: description || undefined,
				destinationStripePaymentMethodId: stripePaymentMethodId ?? "",
				sameDayAch: achSubmission === EXPRESS_OPTION,
			},
			last4,
		};
		try {
			await sendOnce(transfer);
			wizard.setFormError();
			haptics.success();
			showOutcome(formatMessage(wizardMessages.transferInitiated));
		} catch (error) {
			// If the service asks for a code first, the request is repeated afterwards.
			if (handle2FAErrors(error, () => void sendTransfer())) return setLoading(false);
			haptics.error();
			const failure = describeFailure(error);
			wizard.setFormError({ ...failure, step: wizard.stepCount });
			showOutcome(failure.message);
		}
	});
	const goBack = () => {
		if (isSending) return;
		saveDescription();
		wizard.previousStep();
	};
	useMoveMoneyWizardNavigationOptions(goBack);
	useHardwareBackButton(goBack);
	return (
		<Form<Values>
			formRef={formRef}
			initialValues={{ description: wizard.formData.current.description ?? "" }}
			onSubmit={async () => undefined}
			onSubmitSuccess={() => undefined}
			renderStickySection={() => (
				<>
					{isSending ? <UnconfirmedRequestNotice /> : null}
					<Button
						label={formatMessage(
							isSending ? messages.sendingButtonLabel : messages.sendButtonLabel,
						)}
						onPress={() => void sendTransfer()}
						loading={isSending}
					/>
				</>
			)}
		>
			<TransferDetails expressFeePercentage={expressFeePercentage} />
			<Content>
				<InputText
					name="description"
					placeholder={formatMessage(messages.descriptionPlaceholder)}
					clearable="always"
					disabled={isSending}
				/>
			</Content>
		</Form>
	);
}
