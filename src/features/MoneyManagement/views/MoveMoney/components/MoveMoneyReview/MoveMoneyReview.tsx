import { useRef } from "react";
import { useIntl } from "react-intl";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { Button, Content, Form, type FormHandle, InputText } from "@/tessaline";
import { useMoveMoneyWizardNavigationOptions } from "../../useMoveMoneyWizardNavigationOptions";
import type { useSendTransfer } from "../../useSendTransfer";
import { useMoveMoneyWizard } from "../../wizard";
import { TransferDetails } from "../TransferDetails";
import { messages } from "./messages";
import { useSubmitTransfer } from "./useSubmitTransfer";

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
	const { formData, setFormData, previousStep } = useMoveMoneyWizard();
	const formRef = useRef<FormHandle<Values>>(null);
	const saveDescription = () =>
		setFormData({ description: formRef.current?.getValues("description") });
	const { submitTransfer, isSubmitting } = useSubmitTransfer({
		sendOnce,
		setLoading,
		saveDescription,
	});
	const goBack = () => {
		if (isSubmitting) return;
		saveDescription();
		previousStep();
	};
	useMoveMoneyWizardNavigationOptions(goBack);
	useHardwareBackButton(goBack);
	return (
		<Form<Values>
			formRef={formRef}
			initialValues={{ description: formData.current.description ?? "" }}
			// The form only holds the description and is never submitted: the button below reads it, and sends the transfer.
			onSubmit={async () => undefined}
			onSubmitSuccess={() => undefined}
			renderStickySection={() => (
				<>
					{isSubmitting ? <UnconfirmedRequestNotice /> : null}
					<Button
						label={formatMessage(
							isSubmitting ? messages.sendingButtonLabel : messages.sendButtonLabel,
						)}
						onPress={() => void submitTransfer()}
						loading={isSubmitting}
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
					disabled={isSubmitting}
				/>
			</Content>
		</Form>
	);
}
