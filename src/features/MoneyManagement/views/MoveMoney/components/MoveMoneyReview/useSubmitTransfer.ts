import { useIntl } from "react-intl";
import { saveOutcomeOf } from "@/graphql/submit";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { haptics } from "@/platform/haptics";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { useMakeHandle2FAErrors } from "../../../../hooks/useMakeHandle2FAErrors";
import { useShowWizardResult } from "../../../../hooks/useShowWizardResult";
import { messages as wizardMessages } from "../../messages";
import { MoneyAlreadySentError, type Transfer, type useSendTransfer } from "../../useSendTransfer";
import { EXPRESS_OPTION, type TransferData, useMoveMoneyWizard } from "../../wizard";
import { messages } from "./messages";

interface TransferSubmission {
	sendOnce: ReturnType<typeof useSendTransfer>;
	setLoading: (isLoading: boolean) => void;
	/** Copies the description from its field to the wizard's data. */
	saveDescription: () => void;
}

/** Sends the money that the user has reviewed, and shows the result. */
export function useSubmitTransfer({ sendOnce, setLoading, saveDescription }: TransferSubmission) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const wizard = useMoveMoneyWizard();
	const handle2FAErrors = useMakeHandle2FAErrors();

	const showResult = useShowWizardResult(wizard, setLoading);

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

	const [submitTransfer, isSubmitting] = useOneAtATime(async () => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		setLoading(true);
		saveDescription();
		try {
			await sendOnce(toTransfer(wizard.formData.current));
			wizard.setFormError();
			haptics.success();
			showResult(formatMessage(wizardMessages.transferInitiated));
		} catch (error) {
			// If the service asks for a code first, the request is repeated afterwards.
			if (handle2FAErrors(error, () => void submitTransfer())) return setLoading(false);
			haptics.error();
			const failure = describeFailure(error);
			wizard.setFormError({ ...failure, step: wizard.stepCount });
			showResult(failure.message);
		}
	});
	return { submitTransfer, isSubmitting };
}

const toTransfer = (data: Partial<TransferData>): Transfer => ({
	input: {
		amount: Number(data.amount),
		description: data.description || undefined,
		destinationStripePaymentMethodId: data.stripePaymentMethodId ?? "",
		sameDayAch: data.achSubmission === EXPRESS_OPTION,
	},
	last4: data.last4,
});
