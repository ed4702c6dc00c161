import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { Button, Content, Form, Heading, InputText } from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { DIGIT_COUNT, digitsField } from "../../digitsField";
import { messages } from "./messages";
import { TermsAndConditions } from "./TermsAndConditions";
import { useActivateCard } from "./useActivateCard";

interface Values {
	pin: string;
	confirmPin: string;
}

/** The PIN that the holder chooses. It leaves these two fields only encrypted. */
export function PINForm() {
	const { formatMessage } = useIntl();
	const activateCard = useActivateCard();
	return (
		<Form<Values>
			initialValues={{ pin: "", confirmPin: "" }}
			onBeforeSubmit={() => {
				if (isDeviceOnline()) return true;
				showUnavailableNetworkAlert(formatMessage);
				return false;
			}}
			onSubmit={({ pin }) => activateCard(pin)}
			onSubmitSuccess={() => undefined}
			renderStickySection={(submit, _label, isSubmitting) => (
				<Button
					label={formatMessage(messages.buttonLabel)}
					onPress={() => void submit()}
					loading={isSubmitting}
				/>
			)}
		>
			<Content>
				<Heading level="subtitle">{formatMessage(messages.heading)}</Heading>
				<PINInputs />
				<TermsAndConditions />
			</Content>
		</Form>
	);
}

/** Keeps phones and browsers from offering to save the PIN as a password. */
const notSavedAsPassword = {
	secureTextEntry: true,
	autoComplete: "one-time-code",
	textContentType: "oneTimeCode",
	importantForAutofill: "no",
} as const;

function PINInputs() {
	const { formatMessage } = useIntl();
	const { getValues, trigger } = useFormContext<Values>();
	const checkBasePinValidations = (pin = ""): string | undefined => {
		if (!pin) return formatMessage(messages.enter4Digits);
		if (!/^\d+$/.test(pin)) return formatMessage(messages.specialChar);
		return pin.length === DIGIT_COUNT ? undefined : formatMessage(messages.enter4Digits);
	};
	const checkPin = (pin?: string) => {
		// The confirmation may match now.
		if (pin?.length === DIGIT_COUNT && getValues("confirmPin")) void trigger("confirmPin");
		return checkBasePinValidations(pin);
	};
	const checkConfirmPin = (confirmPin?: string) => {
		const baseError = checkBasePinValidations(confirmPin);
		if (baseError) return baseError;
		return confirmPin === getValues("pin") ? undefined : formatMessage(messages.pinMismatch);
	};
	const pinInputProps = { ...digitsField, ...notSavedAsPassword };
	return (
		<Content spacing="none" childSpacing="none">
			<InputText
				{...pinInputProps}
				name="pin"
				placeholder={formatMessage(messages.enterPIN)}
				autoFocus
				validations={{ validate: checkPin }}
			/>
			<InputText
				{...pinInputProps}
				name="confirmPin"
				placeholder={formatMessage(messages.confirmPIN)}
				validations={{ validate: checkConfirmPin }}
			/>
		</Content>
	);
}
