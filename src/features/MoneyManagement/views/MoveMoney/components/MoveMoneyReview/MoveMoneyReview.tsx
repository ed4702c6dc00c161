import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { haptics } from "@/platform/haptics";
import { Button, Content, Form, type FormHandle, InputText } from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { useMakeHandle2FAErrors } from "../../../../hooks/useMakeHandle2FAErrors";
import { MayHaveGoneThrough } from "../../../../hooks/useSendOnce";
import { moneyManagementEmitter } from "../../../../moneyManagementEmitter";
import { useMoveMoneyWizardNavigationOptions } from "../../StepFrame";
import type { Transfer, useTransfer } from "../../useTransfer";
import { EXPRESS_OPTION, useMoveMoneyWizard } from "../../wizard";
import { TransferDetails } from "../TransferDetails";
import { messages } from "./messages";

interface Values {
	description: string;
}

interface MoveMoneyReviewProps {
	transfer: ReturnType<typeof useTransfer>;
	setLoading: (isLoading: boolean) => void;
	expressFeePercentage: number;
}

/** The last look, and the button that moves the money: once, whatever becomes of the answer. */
export function MoveMoneyReview({
	transfer: { begin, sendOnce },
	setLoading,
	expressFeePercentage,
}: MoveMoneyReviewProps) {
	const { formatMessage } = useIntl();
	const wizard = useMoveMoneyWizard();
	const form = useRef<FormHandle<Values>>(null);
	const handle2FAErrors = useMakeHandle2FAErrors();
	useEffect(begin, [begin]);

	const keepDescription = () =>
		wizard.setFormData({ description: form.current?.getValues("description") });
	const showResults = () => {
		setLoading(false);
		wizard.goToStep(wizard.stepCount + 1);
	};
	const [send, isSending] = useOneAtATime(async () => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		setLoading(true);
		keepDescription();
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
			moneyManagementEmitter.emit("refreshMoneyHome", undefined);
			showResults();
		} catch (error) {
			// The service wants a code first; it comes back here with it.
			if (handle2FAErrors(error, () => void send())) return setLoading(false);
			haptics.error();
			const isUnsure = error instanceof MayHaveGoneThrough;
			wizard.setFormError({
				title: formatMessage(messages.errorTitle),
				message: formatMessage(isUnsure ? messages.mayHaveGoneThrough : messages.errorMessage),
				step: wizard.stepCount,
			});
			if (isUnsure) moneyManagementEmitter.emit("refreshMoneyHome", undefined);
			showResults();
		}
	});
	const goBack = () => {
		if (isSending) return;
		keepDescription();
		wizard.previousStep();
	};
	useMoveMoneyWizardNavigationOptions(goBack);
	useHardwareBackButton(goBack);
	return (
		<Form<Values>
			formRef={form}
			initialValues={{ description: wizard.formData.current.description ?? "" }}
			onSubmit={async () => undefined}
			onSubmitSuccess={() => undefined}
			renderStickySection={() => (
				<Button
					label={formatMessage(isSending ? messages.sendingButtonLabel : messages.sendButtonLabel)}
					onPress={() => void send()}
					loading={isSending}
				/>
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
