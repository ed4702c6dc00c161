import { useRef } from "react";
import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import {
	Button,
	buildThemedStyles,
	Content,
	Form,
	type FormHandle,
	InlineLabel,
	InputCurrency,
} from "@/tessaline";
import { calculateFeeAmount, type TransferLimits } from "../../amounts";
import { useMoveMoneyWizardNavigationOptions } from "../../useMoveMoneyWizardNavigationOptions";
import { EXPRESS_OPTION, useMoveMoneyWizard } from "../../wizard";
import { messages } from "./messages";
import { useACHAmount } from "./useACHAmount";

interface Values {
	amount: string;
}

export function MoveMoneyForm(limits: TransferLimits) {
	const { formatMessage } = useIntl();
	const { formData, setFormData, nextStep, previousStep } = useMoveMoneyWizard();
	const formRef = useRef<FormHandle<Values>>(null);
	const speed = formData.current.achSubmission;
	const { inputAmountValidator, getAmountAssistiveText } = useACHAmount(limits, speed);
	const goBack = () => {
		setFormData({ amount: formRef.current?.getValues("amount") });
		previousStep();
	};
	useMoveMoneyWizardNavigationOptions(goBack);
	useHardwareBackButton(goBack);
	return (
		<Form<Values>
			formRef={formRef}
			initialValues={{ amount: String(formData.current.amount ?? "") }}
			onSubmit={async ({ amount }) => setFormData({ amount })}
			onSubmitSuccess={nextStep}
			renderStickySection={(submit) => (
				<Button label={formatMessage(messages.continueButtonLabel)} onPress={() => void submit()} />
			)}
		>
			<Content childSpacing="small">
				<InputCurrency
					name="amount"
					placeholder={formatMessage(messages.amountPlaceholder)}
					assistiveText={getAmountAssistiveText()}
					autoFocus
					clearable="always"
					keyboard="decimal-pad"
					maxDecimalPlaces={2}
					validations={{
						required: formatMessage(messages.requiredAmount),
						validate: inputAmountValidator,
					}}
				/>
				{speed === EXPRESS_OPTION ? (
					<DisplayExpressFee expressFeePercentage={limits.expressFeePercentage} />
				) : null}
			</Content>
		</Form>
	);
}

/** Updates while the amount is typed. */
function DisplayExpressFee({ expressFeePercentage }: { expressFeePercentage: number }) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const styles = useStyles();
	const amount = Number(useWatch<Values>({ name: "amount" }));
	const fee = amount
		? formatCurrency(calculateFeeAmount(amount, expressFeePercentage))
		: `${expressFeePercentage}%`;
	return (
		<View style={styles.fee}>
			<InlineLabel size="small" transform="none">
				{`+ ${fee} ${formatMessage(messages.expressTransferFeeLabel)}`}
			</InlineLabel>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ fee: { alignItems: "flex-start" } }));
